import { View } from 'react-native';
import Document from 'react-native-pdf';
import type { PdfViewerProps } from './types';

export const Viewer = ({ source, title, onError, style }: PdfViewerProps) => (
  <View accessibilityLabel={title} style={[{ flex: 1 }, style]}>
    {source?.uri ? (
      <Document
        source={source}
        // The kit would otherwise take a document from any server that pretends to be ours.
        trustAllCerts={false}
        onError={() => onError?.()}
        style={{ flex: 1 }}
      />
    ) : null}
  </View>
);
