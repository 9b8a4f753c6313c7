import type { ReactNode } from 'react';
import { useWindowBack } from '@/presentation/hooks/windowBack';

type StackInWindowProps = {
  state: { index: number; routes: { name: string }[] };
  navigation: { goBack: () => void };
  /** Pages that nobody may go back from: there, back closes the window. */
  lastPages?: readonly string[];
  children: ReactNode;
};

/** The layout of a stack inside a `FullScreenModal`: the phone's back button goes through its pages. */
export const StackInWindow = ({
  state,
  navigation,
  lastPages = [],
  children,
}: StackInWindowProps) => {
  useWindowBack(() => {
    const page = state.routes[state.index]?.name ?? '';
    if (state.index === 0 || lastPages.includes(page)) return false;
    navigation.goBack();
    return true;
  });
  return children;
};
