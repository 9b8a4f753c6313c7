import type { ReactNode } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import {
  ClassicNavBar,
  type ClassicNavBarProps,
} from '@/presentation/components/layouts/classic/ClassicNavBar';
import { SafeAreaScreen } from '@/presentation/components/layouts/classic/SafeAreaScreen';
import { ScrollBody } from '@/presentation/components/layouts/classic/ScrollBody';
import { ShadowCard } from '@/presentation/components/layouts/DockedPanel';
import { Spacer } from '@/presentation/components/basics/Spacer';
import { moderateScale } from '@/presentation/theme';
import { baseMargin } from '@/presentation/theme/device';

type AnswersPageProps = Pick<ClassicNavBarProps, 'onBack' | 'onClose'> & {
  background?: string;
  buttons: ReactNode;
  children: ReactNode;
};

/** Scrolling content above a docked card with the buttons that answer or confirm it. */
export const AnswersPage = ({
  onBack,
  onClose,
  background = 'white',
  children,
  buttons,
}: AnswersPageProps) => {
  const { bottom } = useSafeAreaInsets();
  const margin = moderateScale(baseMargin);
  return (
    <SafeAreaScreen style={{ backgroundColor: background }}>
      <ClassicNavBar onBack={onBack} onClose={onClose} />
      <ScrollBody sideMargin={margin}>
        <Spacer height={20} />
        {children}
        <Spacer height={30} />
      </ScrollBody>
      <ShadowCard
        columnFlex
        style={{ position: 'relative' }}
        contentStyle={{ marginBottom: Math.max(margin, bottom + moderateScale(10)) }}
      >
        {buttons}
      </ShadowCard>
    </SafeAreaScreen>
  );
};
