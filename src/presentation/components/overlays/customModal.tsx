import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import {
  createContext,
  useEffect,
  useState,
  type ContextType,
  type ReactElement,
  type ReactNode,
} from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { Covered } from './Covered';
import { TapShield } from './TapShield';
import { SpokenPlace } from '@/presentation/components/basics/SpokenPlace';
import { backPriority, useSystemBack } from '@/presentation/hooks/systemBack';
import { colors } from '@/presentation/theme';

export type PopupOptions = {
  /** Called when system back or a tap beside the popup has closed it. */
  onDismiss?: () => void;
};

type Popup = PopupOptions & {
  /** The `usePopup()` call that opened it. */
  owner: string;
  content: ReactElement;
  /** Those of the opening screen, so that `useNavigation` and `useRoute` mean the same inside the popup. */
  navigation: ContextType<typeof NavigationContext>;
  route: ContextType<typeof NavigationRouteContext>;
};

type PopupHost = { show: (popup: Popup) => void; hide: (owner: string) => void };

/** The nearest host. Screens reach it through `usePopup`. */
export const PopupHostContext = createContext<PopupHost>({
  show: () => {
    throw new Error('A popup needs a CustomModalProvider above it.');
  },
  hide: () => undefined,
});

/** Tells a popup that its host has dimmed the screen already. */
export const DimmedContext = createContext(false);

const styles = StyleSheet.create({
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: colors.black, opacity: 0.4 },
  content: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
});

type LayerProps = { popup: Popup; host: PopupHost; isTopmost: boolean; dismiss: () => void };

const Layer = ({ popup, host, isTopmost, dismiss }: LayerProps) => {
  const { owner, content, navigation, route } = popup;
  useEffect(
    () => navigation?.addListener('blur', () => host.hide(owner)),
    [navigation, host, owner],
  );
  return (
    <View collapsable={false} accessibilityViewIsModal={isTopmost} style={StyleSheet.absoluteFill}>
      <Covered when={!isTopmost}>
        <Pressable accessible={false} tabIndex={-1} onPress={dismiss} style={styles.backdrop} />
        <View style={styles.content}>
          <NavigationContext value={navigation}>
            <NavigationRouteContext value={route}>
              <DimmedContext value>
                <SpokenPlace>{content}</SpokenPlace>
              </DimmedContext>
            </NavigationRouteContext>
          </NavigationContext>
        </View>
      </Covered>
    </View>
  );
};

/**
 * Renders the popups that `usePopup` opens, over its children. The app's root has one, and so has every
 * `FullScreenModal`. Popups are plain views, not native modals: iOS can hang when one modal opens while another closes.
 */
export const CustomModalProvider = ({ children }: { children?: ReactNode }) => {
  const [popups, setPopups] = useState<readonly (Popup & { key: number })[]>([]);
  // Created once, so that opening a popup re-renders nothing but the host.
  const [host] = useState<PopupHost>(() => {
    let openings = 0;
    const without = (owner: string, open: typeof popups) =>
      open.some((popup) => popup.owner === owner)
        ? open.filter((popup) => popup.owner !== owner)
        : open;
    return {
      show: (popup) => {
        openings += 1;
        const opened = { ...popup, key: openings };
        setPopups((open) => [...without(popup.owner, open), opened]);
      },
      hide: (owner) => setPopups((open) => without(owner, open)),
    };
  });

  const topmost = popups.at(-1);
  const dismiss = () => {
    if (!topmost) return;
    host.hide(topmost.owner);
    topmost.onDismiss?.();
  };
  useSystemBack(backPriority.popup, topmost && dismiss);

  return (
    <PopupHostContext value={host}>
      <DimmedContext value={false}>
        <Covered when={Boolean(topmost)}>{children}</Covered>
      </DimmedContext>
      {popups.map((popup) => (
        <Layer
          key={popup.key}
          popup={popup}
          host={host}
          isTopmost={popup === topmost}
          dismiss={dismiss}
        />
      ))}
      {/* A new one for each popup that opens or closes. */}
      <TapShield key={topmost?.key ?? 0} />
    </PopupHostContext>
  );
};
