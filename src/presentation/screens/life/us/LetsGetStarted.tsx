import { useFlowNavigation } from '@/presentation/hooks/useFlowNavigation';
import { useSubmit } from '@/presentation/hooks/useSubmit';
import type { LifeUSRoutes } from '@/presentation/navigation/lifeUSRoutes';
import { IntroPage, Rocket } from '@/presentation/screens/life/shared/IntroPage';
import { loadUSQuestionnaires } from '@/services/life/usQuestionnaires';

/** Introduces the term-life application, and loads its questions. */
export const LetsGetStarted = () => {
  const { goTo } = useFlowNavigation<LifeUSRoutes>();
  const begin = useSubmit(async () => {
    if (await loadUSQuestionnaires(['info', 'health2'], ['signature1'])) goTo('HealthInfo');
  });
  return (
    <IntroPage
      hasLogo
      title="life:letsgetstared:p:title"
      text="life:letsgetstared:p:description"
      button="life:button:begin"
      onPress={begin}
    >
      <Rocket />
    </IntroPage>
  );
};
