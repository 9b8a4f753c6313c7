import { useImperativeHandle } from 'react';
import { Text } from 'react-native';
import type { WebPageProps, WebView } from './types';

export const goBack = jest.fn();

/** Shows the address in place of the page; a press tells that the page was gone to and has loaded. */
export const webView = {
  Page: ({ ref, address, onLoadEnd, onNavigate }: WebPageProps) => {
    useImperativeHandle(ref, () => ({ goBack }));
    return (
      <Text
        onPress={() => {
          onNavigate?.(address);
          onLoadEnd?.();
        }}
      >
        {address}
      </Text>
    );
  },
} satisfies WebView;
