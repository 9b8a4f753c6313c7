import styled from 'styled-components/native';
import { BodyText } from '@/presentation/screens/entry/texts';
import { AppButton } from '@/presentation/components/buttons/AppButton';
import { AppText } from '@/presentation/components/basics/AppText';
import { PopupFrame } from '@/presentation/components/overlays/PopupFrame';
import { Spacer } from '@/presentation/components/basics/Spacer';
import { colors, moderateScale } from '@/presentation/theme';
import { useTexts } from '@/state/translation';

const CardHeader = styled.View`
  align-items: center;
  justify-content: center;
  padding: ${moderateScale(15)}px;
  border-top-left-radius: ${moderateScale(6)}px;
  border-top-right-radius: ${moderateScale(6)}px;
  background-color: ${({ theme }) => theme.colors.greyXDark};
`;

const Wrapper = styled.View`
  padding: ${moderateScale(15)}px;
`;

export const PasswordResetNotice = ({ closeModal }: { closeModal: () => void }) => {
  const { strings } = useTexts();
  return (
    <PopupFrame modalWrapsContent>
      <CardHeader>
        <AppText role="heading" fontSize={16} mediumWeight textAlign="center" color={colors.white}>
          {strings('profile:p:password_reset_title')}
        </AppText>
      </CardHeader>
      <Wrapper>
        <Spacer height={10} />
        <BodyText>{strings('profile:p:password_reset_text')}</BodyText>
        <Spacer height={5} />
        <AppButton text={strings('button:got_it')} onClick={closeModal} />
      </Wrapper>
    </PopupFrame>
  );
};
