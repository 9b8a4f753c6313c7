import { Text } from 'react-native';
import type { Pdf, PdfViewerProps } from './types';

/** Shows the address in place of the document; a press makes it fail to load. */
export const pdf = {
  Viewer: ({ source, title, onError }: PdfViewerProps) => (
    <Text accessibilityLabel={title} onPress={onError}>
      {source?.uri}
    </Text>
  ),
  clearCache: jest.fn(async () => {}),
} satisfies Pdf;
