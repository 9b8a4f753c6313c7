import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Explanation, ModalHeader, ModalTitle } from './styles';
import { AppButton } from '@/presentation/components/buttons/AppButton';
import { AppText } from '@/presentation/components/basics/AppText';
import { Icon } from '@/presentation/components/basics/Icon';
import { InlineLink } from '@/presentation/components/basics/InlineLink';
import { PopOutCard } from '@/presentation/components/overlays/PopOutCard';
import { PopupFrame } from '@/presentation/components/overlays/PopupFrame';
import { Spacer } from '@/presentation/components/basics/Spacer';
import { colors } from '@/presentation/theme';
import { useTexts } from '@/state/translation';

type WhySignUpModalProps = { onContinue: () => void; onPrivacyActive: () => void };

export const WhySignUpModal = ({ onContinue, onPrivacyActive }: WhySignUpModalProps) => {
  const { strings } = useTexts();
  const { top, bottom } = useSafeAreaInsets();
  return (
    <PopupFrame baseOnly>
      <View style={{ flexShrink: 1, marginTop: top, marginBottom: bottom }}>
        <PopOutCard>
          <ModalHeader>
            <Icon name="effortlesssnap" width={45} height={45} resizeMode="contain" />
          </ModalHeader>
          <ModalTitle>
            <AppText role="heading" fontSize={20} mediumWeight color={colors.black}>
              {strings('signup:modal:p:why_signup_title')}
            </AppText>
          </ModalTitle>
          <Spacer height={25} />
          <Explanation tabIndex={0}>
            <AppText fontSize={14} lineHeight={20}>
              {strings('signup:modal:p:why_signup_text_1')}{' '}
              <InlineLink color={colors.rose} onPress={onPrivacyActive}>
                {strings('signup:modal:p:why_signup_text_privacy')}
              </InlineLink>
            </AppText>
            <Spacer height={15} />
            <AppText fontSize={14} lineHeight={20}>
              {strings('signup:modal:p:why_signup_text_2')}
            </AppText>
          </Explanation>
          <Spacer height={15} />
          <AppButton text={strings('button:got_it')} onClick={onContinue} />
        </PopOutCard>
      </View>
    </PopupFrame>
  );
};
