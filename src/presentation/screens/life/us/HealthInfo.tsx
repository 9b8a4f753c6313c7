import { DataSecureNote } from './DataSecureNote';
import { AppText } from '@/presentation/components/basics/AppText';
import { LineHorizontal } from '@/presentation/components/basics/LineHorizontal';
import { useFlowNavigation } from '@/presentation/hooks/useFlowNavigation';
import type { LifeUSRoutes } from '@/presentation/navigation/lifeUSRoutes';
import { IntroPage } from '@/presentation/screens/life/shared/IntroPage';
import { colors } from '@/presentation/theme';
import { useTexts } from '@/state/translation';

/** The customer's authorization for the insurer to collect health information. */
export const HealthInfo = () => {
  const { strings } = useTexts();
  const { goTo } = useFlowNavigation<LifeUSRoutes>();
  return (
    <IntroPage
      title="life:healthinfo:p:title"
      text="life:healthinfo:p:description"
      button="button:confirm"
      onPress={() => goTo('Occupation')}
    >
      <LineHorizontal />
      <AppText role="heading" fontSize={14} lineHeight={20} mediumWeight>
        {strings('life:healthinfo:authorization:title')}
      </AppText>
      <AppText fontSize={12} lineHeight={18} color={colors.greyMidDarkMedium}>
        {strings('life:healthinfo:authorization:description')}
      </AppText>
      <LineHorizontal />
      <DataSecureNote />
    </IntroPage>
  );
};
