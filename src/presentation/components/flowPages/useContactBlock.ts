import type { StopBlock } from './StopPage';
import type { TranslationKey } from '@/config/texts';
import { useCloseFlow } from '@/presentation/hooks/useCloseFlow';
import { useFlowNavigation } from '@/presentation/hooks/useFlowNavigation';
import type { TabRoutes } from '@/presentation/navigation/routes';
import { useTexts } from '@/state/translation';

/** The last block of most stop pages: its link closes the flow and opens the contact tab. */
export const useContactBlock = (title: TranslationKey = 'life:bind_stop:p:title_3'): StopBlock => {
  const { strings } = useTexts();
  const closeFlow = useCloseFlow();
  const { goTo } = useFlowNavigation<TabRoutes>();
  const onPress = () => {
    closeFlow();
    goTo('tab-contact');
  };
  return {
    title: strings(title),
    text: strings('life:bind_stop:p:text_3'),
    link: { label: strings('button:contact_now'), onPress },
  };
};
