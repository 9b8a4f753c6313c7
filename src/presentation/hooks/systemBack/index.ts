import { createContext, use, useEffect, useEffectEvent } from 'react';
import { useBackKey } from './useBackKey';
import { claimBack } from '@/presentation/hooks/backPresses';

/** Who gets system back first. A stack's priority is its nesting depth, so it comes after `screen`. */
export const backPriority = {
  loading: 300,
  /** Also for a form over a flow. */
  popup: 200,
  screen: 100,
  askToLeave: -1,
  closeFlow: -2,
};

/** The handlers of system back in one window, or outside all modals. */
export const createBackHandlers = () => {
  const handlers = new Set<{ priority: number; run: () => void }>();
  return {
    add: (priority: number, run: () => void) => {
      const handler = { priority, run };
      handlers.add(handler);
      return () => void handlers.delete(handler);
    },
    /** Runs the handler with the highest priority, the newest among equals. Returns false if there is none. */
    goBack: () => {
      // `AppOverlays` has the first handler until the next press counts.
      claimBack();
      const first = [...handlers].sort((one, other) => one.priority - other.priority).at(-1);
      first?.run();
      return first !== undefined;
    },
  };
};

const outsideModals = createBackHandlers();

/** Every `Window` provides its own handlers, and runs them from `onRequestClose`. */
export const BackHandlersContext = createContext(outsideModals);

/**
 * Handles system back (Android's button, Escape in a browser) while `onBack` is given. This is for stacks and overlays;
 * screens use `useBackAction`.
 */
export const useSystemBack = (priority: number, onBack: (() => void) | undefined) => {
  const handlers = use(BackHandlersContext);
  const isActive = onBack !== undefined;
  const run = useEffectEvent(() => onBack?.());
  useEffect(
    () => (isActive ? handlers.add(priority, () => run()) : undefined),
    [handlers, priority, isActive],
  );
  useBackKey(isActive && handlers === outsideModals, handlers.goBack);
};
