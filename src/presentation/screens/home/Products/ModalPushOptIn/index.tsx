import { Header, Illustration, Text } from './styles';
import { AnimatedButton } from '@/presentation/components/buttons/AnimatedButton';
import { Icon } from '@/presentation/components/basics/Icon';
import { PopOutCard } from '@/presentation/components/overlays/PopOutCard';
import { PopupFrame } from '@/presentation/components/overlays/PopupFrame';
import { RoundCloseButton } from '@/presentation/components/buttons/RoundCloseButton';
import { Spacer } from '@/presentation/components/basics/Spacer';
import { colors } from '@/presentation/theme';
import { isIOS } from '@/presentation/theme/device';
import { useTexts } from '@/state/translation';

type ModalPushOptInProps = { onClose: () => void; onContinue: () => void };

/** Explains the permissions before the system asks for them. On iOS, declining happens in the system's dialog. */
export const ModalPushOptIn = ({ onClose, onContinue }: ModalPushOptInProps) => {
  const { strings } = useTexts();
  return (
    <PopupFrame baseOnly>
      <PopOutCard>
        <Header>
          <Illustration>
            <Icon name="pushoptin" width={36} height={36} resizeMode="contain" />
          </Illustration>
          <Text role="heading" fontSize={22} mediumWeight>
            {strings('home_push:modal:p:title')}
          </Text>
          <Spacer height={10} />
          <Text fontSize={14} lineHeight={20} mediumWeight>
            {strings('home_push:modal:p:sub_title')}
          </Text>
          <Spacer height={10} />
          <Text fontSize={14} lineHeight={20}>
            {strings('home_push:modal:p:text')}
          </Text>
        </Header>
        <Spacer height={15} />
        <AnimatedButton
          text={strings(isIOS ? 'button:got_it' : 'home_push:modal:button:enable_push')}
          onClick={onContinue}
        />
        {!isIOS && (
          <>
            <Spacer height={8} />
            <AnimatedButton variant text={strings('button:no_thanks')} onClick={onClose} />
            <RoundCloseButton color={colors.grey} onPress={onClose} />
          </>
        )}
      </PopOutCard>
    </PopupFrame>
  );
};
