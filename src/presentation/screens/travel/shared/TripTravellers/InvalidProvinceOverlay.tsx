/*
 * Shows a card with an attention icon, a title, an explanation and a single OK button. It changes
 * no travellers itself: OK only calls `closeOverlay`, so clearing the choice is up to the caller.
 */
import { AppButton } from '@/presentation/components/buttons/AppButton';
import { AppText } from '@/presentation/components/basics/AppText';
import { Icon } from '@/presentation/components/basics/Icon';
import { PopOutCard } from '@/presentation/components/overlays/PopOutCard';
import { PopupFrame } from '@/presentation/components/overlays/PopupFrame';
import { ScreenTitle } from '@/presentation/components/basics/ScreenTitle';
import { Spacer } from '@/presentation/components/basics/Spacer';
import { colors } from '@/presentation/theme';
import { useTexts } from '@/state/translation';

/** People from several provinces can't share a policy: the choice begins again. */
export const InvalidProvinceOverlay = ({ closeOverlay }: { closeOverlay: () => void }) => {
  const { strings } = useTexts();
  // The frame is given no close handler, which leaves the OK button as the one place here that
  // calls `closeOverlay`. The role `alert` marks the explanation as urgent for screen readers.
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
        <AppButton text={strings('button:ok')} onClick={closeOverlay} />
      </PopOutCard>
    </PopupFrame>
  );
};
