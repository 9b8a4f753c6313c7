import { AppButton } from '../../../components/AppButton';
import { AppText } from '../../../components/AppText';
import { Icon } from '../../../components/Icon';
import { PopOutCard } from '../../../components/PopOutCard';
import { PopupFrame } from '../../../components/PopupFrame';
import { ScreenTitle } from '../../../components/ScreenTitle';
import { Spacer } from '../../../components/Spacer';
import { colors } from '../../../theme';
import { useTexts } from '@/state/translation';

/** People from several provinces can't share a policy: the choice begins again. */
export const InvalidProvinceOverlay = ({ closeOverlay }: { closeOverlay: () => void }) => {
  const { strings } = useTexts();
  return (
    <PopupFrame baseOnly>
      <PopOutCard>
        <Icon
          name="attentionteal"
          color={colors.persianRose}
          width={50}
          height={50}
          resizeMode="contain"
          style={{ alignSelf: 'center' }}
        />
        <Spacer height={15} />
        <ScreenTitle style={{ textAlign: 'center' }}>
          {strings('traveller:p:title_invalid_province')}
        </ScreenTitle>
        <Spacer height={10} />
        <AppText fontSize={14} lineHeight={20} role="alert">
          {strings('traveller:p:text_invalid_province')}
        </AppText>
        <Spacer height={20} />
        <AppButton text="OK" onClick={closeOverlay} />
      </PopOutCard>
    </PopupFrame>
  );
};
