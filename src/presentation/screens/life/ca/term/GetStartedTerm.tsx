import { useFlowNavigation } from '@/presentation/hooks/useFlowNavigation';
import { useSubmit } from '@/presentation/hooks/useSubmit';
import type { LifeCARoutes } from '@/presentation/navigation/lifeCARoutes';
import { IntroPage, Rocket } from '@/presentation/screens/life/shared/IntroPage';
import { loadTermQuestions } from '@/services/life/canadianTerm';

/** Introduces the health questions of Canadian term life, and loads them. */
export const GetStartedTerm = () => {
  const { goTo } = useFlowNavigation<LifeCARoutes>();
  const begin = useSubmit(async () => {
    if (await loadTermQuestions()) goTo('TermQ1');
  });
  return (
    <IntroPage
      hasLogo
      title="ca:termlife_insurance:get_started:p:title"
      text="ca:termlife_insurance:get_started:p:text"
      button="button:get_started"
      onPress={begin}
    >
      <Rocket />
    </IntroPage>
  );
};
