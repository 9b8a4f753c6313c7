import { StopPage } from '@/presentation/components/flowPages/StopPage';
import { useContactBlock } from '@/presentation/components/flowPages/useContactBlock';
import { useCloseFlow } from '@/presentation/hooks/useCloseFlow';
import { useSelectedGroup } from '@/presentation/screens/flow/useConfiguredScreen';
import { useTexts } from '@/state/translation';

/** The insurer's answers rule this product out. The only ways on are out and to an agent. */
export const BindingStopScreen = () => {
  const { strings, i18n } = useTexts();
  const { title, description } = useSelectedGroup()?.screen?.binding_stop ?? {};
  const closeFlow = useCloseFlow();
  const contact = useContactBlock();
  return (
    <StopPage
      layout="screen"
      blocks={[{ title: i18n(title), text: i18n(description) }, contact]}
      button={{ label: strings('button:got_it'), onPress: closeFlow }}
      onClose={closeFlow}
    />
  );
};
