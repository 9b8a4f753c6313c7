import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import type { WebPageProps, WebView } from './types';

const Page = ({ ref, address, onLoadStart, onLoadEnd, onNavigate }: WebPageProps) => {
  const [visit, setVisit] = useState(1);
  const isFollowing = useRef(false);
  // An iframe hides another site's history, so going back reloads the first page.
  useImperativeHandle(ref, () => ({ goBack: () => setVisit(visit + 1) }));

  const begin = useEffectEvent(() => onLoadStart?.());
  useEffect(() => {
    isFollowing.current = false;
    begin();
  }, [address, visit]);

  return (
    <iframe
      key={visit}
      src={address}
      title={address}
      style={{ flex: 1, border: 0 }}
      onLoad={() => {
        onNavigate?.(isFollowing.current ? '' : address);
        isFollowing.current = true;
        onLoadEnd?.();
      }}
    />
  );
};

export const webView: WebView = { Page };
