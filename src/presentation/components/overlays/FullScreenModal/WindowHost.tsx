import { NavigationContext } from '@react-navigation/native';
import { createContext, use, useEffect, useEffectEvent, useState, type ReactNode } from 'react';
import { Animated, StyleSheet } from 'react-native';
import type { WindowProps } from './types';
import { glide, useAnimatedValue } from '@/presentation/components/basics/motion';
import { SpokenPlace } from '@/presentation/components/basics/SpokenPlace';
import { Covered } from '@/presentation/components/overlays/Covered';
import { TapShield } from '@/presentation/components/overlays/TapShield';
import { backPriority, useSystemBack } from '@/presentation/hooks/systemBack';
import { IsUnderFormContext, useBackAction } from '@/presentation/hooks/useBackAction';
import { isIOS } from '@/presentation/theme/device';
import { appWindow } from '@/presentation/theme/window';

type Layer = Omit<WindowProps, 'visible'> & { key: string; isLeaving?: boolean };

type Host = {
  /** Opens a layer, or gives it new props. */
  show: (layer: Layer) => void;
  close: (key: string) => void;
};

/** The nearest host; none outside the app's modals. */
export const WindowHostContext = createContext<Host | undefined>(undefined);

const stay = () => undefined;

/** Without it, a swipe from the edge would take away the page below, and what lies over it too. */
const SwipeGuard = () => {
  useBackAction(stay);
  return null;
};

const LayerView = ({
  animationType,
  onRequestClose,
  children,
  isLeaving = false,
  onGone,
}: Omit<Layer, 'key'> & { onGone: () => void }) => {
  const below = animationType === 'slide' ? appWindow.height : 0;
  const top = useAnimatedValue(below);
  const end = useEffectEvent(onGone);
  useEffect(() => {
    const slide = glide(top, isLeaving ? below : 0, below ? undefined : 0);
    slide.start(() => isLeaving && end());
  }, [top, below, isLeaving]);
  useSystemBack(backPriority.popup, isLeaving ? undefined : onRequestClose);
  const isOnPage = use(NavigationContext) !== undefined;
  return (
    <Animated.View
      collapsable={false}
      accessibilityViewIsModal={!isLeaving}
      style={[
        StyleSheet.absoluteFill,
        { pointerEvents: isLeaving ? 'none' : 'auto', transform: [{ translateY: top }] },
      ]}
    >
      {isIOS && isOnPage && !isLeaving && <SwipeGuard />}
      <SpokenPlace isOpen={!isLeaving}>{children}</SpokenPlace>
    </Animated.View>
  );
};

/** Draws the windows that open from inside its children over them. */
export const WindowHost = ({ children }: { children: ReactNode }) => {
  const [layers, setLayers] = useState<readonly Layer[]>([]);
  const [closings, setClosings] = useState(0);
  // Created once, so that opening a window renders nothing but the host again.
  const [host] = useState<Host>(() => ({
    show: (shown) =>
      setLayers((open) =>
        open.some(({ key }) => key === shown.key)
          ? open.map((layer) => (layer.key === shown.key ? shown : layer))
          : [...open, shown],
      ),
    close: (key) => {
      setLayers((open) =>
        open.map((layer) => (layer.key === key ? { ...layer, isLeaving: true } : layer)),
      );
      setClosings((count) => count + 1);
    },
  }));
  const isCovered = layers.some(({ isLeaving }) => !isLeaving);
  return (
    <WindowHostContext value={host}>
      <IsUnderFormContext value={isCovered}>
        <Covered when={isCovered}>{children}</Covered>
      </IsUnderFormContext>
      {layers.map(({ key, ...layer }) => (
        <LayerView
          key={key}
          {...layer}
          onGone={() => setLayers((open) => open.filter((other) => other.key !== key))}
        />
      ))}
      {closings > 0 && <TapShield key={closings} />}
    </WindowHostContext>
  );
};
