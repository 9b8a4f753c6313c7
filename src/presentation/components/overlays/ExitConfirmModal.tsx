import { PopOutCard } from './PopOutCard';
import { PopupFrame } from './PopupFrame';
import { AppButton } from '@/presentation/components/buttons/AppButton';
import { AppText } from '@/presentation/components/basics/AppText';
import { RoundCloseButton } from '@/presentation/components/buttons/RoundCloseButton';
import { Spacer } from '@/presentation/components/basics/Spacer';
import { LegacyColors } from '@/presentation/theme/legacyColors';
import { useTexts } from '@/state/translation';

type ExitConfirmModalProps = {
  /** Leaves the flow. */
  onClose?: () => void;
  /** Stays in it. */
  onCancel?: () => void;
  /** A question of its own needs both; otherwise the customer is asked whether to leave the quote. */
  title?: string;
  description?: string;
  textButtonCancel?: string;
  textButtonClose?: string;
};

export const ExitConfirmModal = ({
  onClose,
  onCancel,
  title,
  description,
  textButtonCancel,
  textButtonClose,
}: ExitConfirmModalProps) => {
  const { strings } = useTexts();
  return (
    <PopupFrame baseOnly>
      <PopOutCard>
        {title && description ? (
          <>
            <AppText role="heading" fontSize={23} lineHeight={32} mediumWeight>
              {title}
            </AppText>
            <Spacer height={15} />
            <AppText fontSize={14} lineHeight={20} textAlign="left" color={LegacyColors.greyMedium}>
              {description}
            </AppText>
            <Spacer height={15} />
            <AppButton text={textButtonCancel} onClick={onCancel} />
            <Spacer height={10} />
            <AppButton variant="light" text={textButtonClose} onClick={onClose} />
          </>
        ) : (
          <>
            <Spacer height={15} />
            <AppText role="heading" fontSize={16} textAlign="center">
              {strings('select_travellers:modal:p:title')}
            </AppText>
            <Spacer height={15} />
            <AppButton text={strings('yes')} onClick={onClose} />
            <Spacer height={10} />
            <AppButton variant="light" text={strings('no')} onClick={onCancel} />
          </>
        )}
        <RoundCloseButton onPress={onCancel} />
      </PopOutCard>
    </PopupFrame>
  );
};
