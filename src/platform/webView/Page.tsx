import { useImperativeHandle, useRef } from 'react';
import { Platform } from 'react-native';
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
      // An iPhone keeps a page's cookies apart from the app's, where a sign-out doesn't reach them.
      incognito={Platform.OS === 'ios'}
      onLoadStart={({ nativeEvent }) => {
        // Android also reports a jump within a loaded page as a start, and no end follows that.
        if (nativeEvent.loading || Platform.OS !== 'android') onLoadStart?.();
      }}
      onLoadEnd={onLoadEnd}
      onNavigationStateChange={({ url }) => onNavigate?.(url)}
    />
  );
};
