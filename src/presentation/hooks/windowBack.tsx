import { createContext, use, useEffect, useEffectEvent } from 'react';

/** Tells whether there was anything to go back from. */
export type StepBack = () => boolean;

/** The ways back inside one window, the latest last. `FullScreenModal` tries them before it closes. */
export const WindowBackContext = createContext<StepBack[]>([]);

/** A phone's back button reaches only the window on top: whatever has pages inside it must hear of it from there. */
export const useWindowBack = (stepBack: StepBack) => {
  const steps = use(WindowBackContext);
  const step = useEffectEvent(stepBack);
  useEffect(() => {
    const own = () => step();
    steps.push(own);
    return () => {
      steps.splice(steps.indexOf(own), 1);
    };
  }, [steps]);
};
