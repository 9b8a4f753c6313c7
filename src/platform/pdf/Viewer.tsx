import { View } from 'react-native';
import Document from 'react-native-pdf';
import type { PdfViewerProps } from './types';

/**
 * Addresses whose file couldn't be shown. The kit caches whatever comes with status 200, such as a maintenance page, and
 * would try that again, so they are downloaded anew.
 */
const unreadable = new Set<string>();

export const Viewer = ({ source, title, onError, style }: PdfViewerProps) => (
  <View accessibilityLabel={title} style={[{ flex: 1 }, style]}>
    {source?.uri ? (
      <Document
        source={{ ...source, cache: source.cache && !unreadable.has(source.uri) }}
        // The kit would otherwise take a document from any server that pretends to be ours.
        trustAllCerts={false}
        onLoadComplete={() => unreadable.delete(source.uri)}
        onError={() => {
          unreadable.add(source.uri);
          onError?.();
        }}
        style={{ flex: 1 }}
      />
    ) : null}
  </View>
);
