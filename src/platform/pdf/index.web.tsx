import { useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';
import type { Pdf, PdfViewerProps } from './types';

const Viewer = ({ source, title, onError, style }: PdfViewerProps) => {
  const address = source?.uri;
  const reportError = useEffectEvent(() => onError?.());
  useEffect(() => {
    if (!address) return;
    // A frame doesn't say that its page could not be fetched. Another host's replies hide their status.
    fetch(address, { mode: 'no-cors' })
      .then(({ ok, type }) => ok || type === 'opaque' || reportError())
      .catch(reportError);
  }, [address]);

  return (
    <View style={[{ flex: 1 }, style]}>
      {!address ? null : navigator.pdfViewerEnabled ? (
        <iframe src={address} title={title} style={{ flex: 1, border: 0 }} />
      ) : (
        <a href={address} target="_blank" rel="noreferrer">
          {title}
        </a>
      )}
    </View>
  );
};

export const pdf: Pdf = { Viewer, clearCache: async () => {} };
