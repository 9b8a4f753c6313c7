import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import { use, useEffect, useId, type ReactElement } from 'react';
import { Keyboard } from 'react-native';
import { useIsMounted } from './useIsInFront';
import {
  PopupHostContext,
  type PopupOptions,
} from '@/presentation/components/overlays/customModal';

/**
 * Opens a popup over the whole screen, in a flow, in the tabs or signed out:
 *
 *     const popup = usePopup();
 *     popup.open(<PopupCard title={title} body={body} onClose={popup.close} />);
 *
 * Each `usePopup()` holds one popup, so opening again replaces it. Popups of different `usePopup()` calls stack, which
 * is how a popup opens another above itself. System back closes the topmost. A popup also closes when its screen loses
 * focus or the component that opened it unmounts. For half a second after one opens or closes, taps are ignored.
 *
 * The element keeps the props it was opened with: whatever changes while it shows, it reads from the store or keeps in
 * its own state.
 */
export const usePopup = () => {
  const host = use(PopupHostContext);
  const navigation = use(NavigationContext);
  const route = use(NavigationRouteContext);
  const owner = useId();
  const isMounted = useIsMounted();
  useEffect(() => () => host.hide(owner), [host, owner]);

  return {
    open: (content: ReactElement, options?: PopupOptions) => {
      // A late reply opens nothing over the next screen.
      if (!isMounted()) return;
      // A field below the popup would go on taking the typing.
      Keyboard.dismiss();
      host.show({ ...options, owner, content, navigation, route });
    },
    close: () => host.hide(owner),
  };
};
