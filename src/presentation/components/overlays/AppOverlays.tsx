import {
  createContext,
  use,
  useEffect,
  useState,
  useSyncExternalStore,
  type ReactNode,
} from 'react';
import { Covered } from './Covered';
import { LoadingModal } from './LoadingModal';
import { TapShield } from './TapShield';
import { Toast } from './Toast';
import { useIsGoingBack } from '@/presentation/hooks/backPresses';
import { backPriority, useSystemBack } from '@/presentation/hooks/systemBack';
import { useTakesLong } from '@/presentation/hooks/useTakesLong';
import { leaveLoadingStep } from '@/services/http/loadingStep';
import { useAppSelector } from '@/state/hooks';

/**
 * System back does nothing while the app waits for the server, unless the customer can leave what loads, and for a moment
 * after each press.
 */
const stay = () => undefined;

type AppWindow = { depth: number };

/** How many windows lie below. */
const Depth = createContext(0);

/** The app's windows: the root and every modal over it, the topmost last. */
let windows: readonly AppWindow[] = [];
const listeners = new Set<() => void>();
const change = (next: readonly AppWindow[]) => {
  windows = next;
  listeners.forEach((listener) => listener());
};
const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => listeners.delete(listener);
};

/**
 * What one window shows, below the loading overlay and the toast. A modal covers the overlays of the windows below it, so
 * each window has its own, and only the topmost draws them.
 */
export const AppOverlays = ({ children }: { children?: ReactNode }) => {
  const isLoading = useAppSelector((state) => state.ui.isLoading);
  const onlyReads = useAppSelector((state) => state.ui.loadingStep === 'reads');
  const leave = useTakesLong(isLoading) && onlyReads ? leaveLoadingStep : undefined;
  const isGoingBack = useIsGoingBack();
  useSystemBack(backPriority.loading, isLoading || isGoingBack ? (leave ?? stay) : undefined);
  const depth = use(Depth);
  const [own] = useState<AppWindow>(() => ({ depth }));
  useEffect(() => {
    change([...windows, own].sort((one, other) => one.depth - other.depth));
    return () => change(windows.filter((other) => other !== own));
  }, [own]);
  const isTopmost = useSyncExternalStore(subscribe, () => windows.at(-1) === own);
  return (
    <Depth value={depth + 1}>
      {children && <Covered when={isLoading}>{children}</Covered>}
      {isTopmost && (
        <>
          {/* A new one when a modal has closed. */}
          <TapShield />
          <LoadingModal onLeave={leave} />
          <Toast />
        </>
      )}
    </Depth>
  );
};
