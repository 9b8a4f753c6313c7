import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export type PdfViewerProps = {
  /** Nothing, or an empty address, shows an empty area. With `cache` the phone keeps a copy. */
  source?: { uri: string; cache: boolean };
  /** What a screen reader calls the document. */
  title: string;
  onError?(): void;
  style?: StyleProp<ViewStyle>;
};

export interface Pdf {
  /** Fills its container. */
  readonly Viewer: (props: PdfViewerProps) => ReactNode;
  /** Deletes the files that the viewer has downloaded. Never rejects. */
  clearCache(): Promise<void>;
}
