import { useImperativeHandle, useRef } from 'react';
import { WebView } from 'react-native-webview';
import type { WebPageProps } from './types';

export const Page = ({
  ref,
  address,
  script,
  onLoadStart,
  onLoadEnd,
  onNavigate,
}: WebPageProps) => {
  const view = useRef<WebView>(null);
  useImperativeHandle(ref, () => ({ goBack: () => view.current?.goBack() }));
  return (
    <WebView
      ref={view}
      source={{ uri: address }}
      injectedJavaScript={script}
      onLoadStart={onLoadStart}
      onLoadEnd={onLoadEnd}
      onNavigationStateChange={({ url }) => onNavigate?.(url)}
    />
  );
};
