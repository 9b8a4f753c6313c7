import type { ReactNode } from 'react';
import { useSubmitAndClose } from './useSubmitAndClose';
import { AppText } from '@/presentation/components/basics/AppText';
import { ScreenTitle } from '@/presentation/components/basics/ScreenTitle';
import { Spacer } from '@/presentation/components/basics/Spacer';
import { ScreenLayout } from '@/presentation/components/layouts/ScreenLayout';
import { PopupCard } from '@/presentation/components/overlays/PopupCard';
import { usePopup } from '@/presentation/hooks/usePopup';
import { colors } from '@/presentation/theme';
import { useTexts } from '@/state/translation';

type DeleteModalProps = { firstName: string; onDelete: () => void; onClose: () => void };

const DeleteModal = ({ firstName, onDelete, onClose }: DeleteModalProps) => {
  const { strings } = useTexts();
  return (
    <PopupCard
      title={strings('travellers:p:delete_title', false, { firstName })}
      body={strings('travellers:p:delete_traveller_confirmation', false, {
        firstName,
        lastName: '',
        // The missing last name leaves its space.
      }).replace('  ', ' ')}
      buttons={[{ text: strings('button:delete'), onClick: onDelete }]}
      onClose={onClose}
    />
  );
};

type EditorLayoutProps = {
  /** Of the family member or pet, as currently typed. */
  firstName: string;
  canSave: boolean;
  onSave: () => Promise<void>;
  /** Called once the customer has confirmed. */
  onDelete: () => Promise<void>;
  onClose: () => void;
  children: ReactNode;
};

/** The screen around the fields of a family member or pet. It closes after saving or deleting. */
export const EditorLayout = ({
  firstName,
  canSave,
  onSave,
  onDelete,
  onClose,
  children,
}: EditorLayoutProps) => {
  const { strings } = useTexts();
  const popup = usePopup();
  const save = useSubmitAndClose(onSave, onClose);
  const remove = useSubmitAndClose(onDelete, onClose);

  const askToDelete = () =>
    popup.open(
      <DeleteModal
        firstName={firstName}
        onDelete={() => {
          popup.close();
          remove();
        }}
        onClose={popup.close}
      />,
    );

  return (
    <ScreenLayout
      hasLogo
      contentScrolls
      keyboardAvoid
      hasContentAnimated
      navigationIconNameLeft="trash"
      navigationOnPressIconLeft={askToDelete}
      onPressCloseButton={onClose}
      fixedButtonText={strings('profile:button:save')}
      fixedButtonAction={save}
      fixedButtonDisabled={!canSave}
    >
      <Spacer height={10} />
      <ScreenTitle>{strings('travel:p:edit_traveller', false, { firstName })}</ScreenTitle>
      <Spacer height={43} />
      {children}
      <AppText fontSize={12} lineHeight={20} color={colors.greyDark}>
        {strings('travel:p:edit_traveller_agreement_1')}
      </AppText>
    </ScreenLayout>
  );
};
