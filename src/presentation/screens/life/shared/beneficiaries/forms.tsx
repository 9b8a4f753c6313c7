import { useState, type ReactNode } from 'react';
import { DeleteBeneficiaryModal, RelationshipPickerModal } from './popups';
import type { TranslationKey } from '@/config/texts';
import { validateEmail } from '@/domain/emails';
import { guid } from '@/domain/identifiers';
import { withoutBeneficiary } from '@/domain/life/beneficiaries';
import { IconRegistry } from '@/presentation/assets/icons';
import { Html } from '@/presentation/components/basics/Html';
import { IconTextButton } from '@/presentation/components/buttons/IconTextButton';
import { Inset } from '@/presentation/components/flowPages/CoveragePage/styles';
import { EmailField } from '@/presentation/components/inputs/EmailField';
import { InputClickable } from '@/presentation/components/inputs/InputClickable';
import { LabeledTextInput } from '@/presentation/components/inputs/LabeledTextInput';
import { ClassicScreenLayout } from '@/presentation/components/layouts/classic/ClassicScreenLayout';
import type { Country } from '@/presentation/screens/life/shared/termLife';
import { usePopup } from '@/presentation/hooks/usePopup';
import { useSubmit } from '@/presentation/hooks/useSubmit';
import { colors, moderateScale } from '@/presentation/theme';
import { deleteBeneficiary } from '@/services/life/beneficiaries';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import {
  addBeneficiariesToPolicy,
  resetNewBeneficiary,
  updateBeneficiariesList,
  updateBeneficiaryEmail,
  updateBeneficiaryFullname,
  updateBeneficiaryRelationship,
} from '@/state/slices/newPolicy';
import { useTexts } from '@/state/translation';

const useForm = () => useAppSelector((state) => state.newPolicy.life.newBeneficiary);

type ModalProps = { country: Country; closeModalHandler: () => void };

type BeneficiaryFormProps = ModalProps & {
  title: TranslationKey;
  relationship: string;
  relationshipPlaceholder?: string;
  onRelationship: (relationship: string) => void;
  button: TranslationKey;
  isDisabled?: boolean;
  onSubmit: () => void;
  children?: ReactNode;
};

const BeneficiaryForm = ({ country, relationship, ...props }: BeneficiaryFormProps) => {
  const { strings } = useTexts();
  const dispatch = useAppDispatch();
  const popup = usePopup();
  const { fullName, email } = useForm();
  const pickRelationship = () =>
    popup.open(
      <RelationshipPickerModal
        country={country}
        selectedRelationship={relationship}
        closeAction={popup.close}
        confirmAction={(chosen) => {
          popup.close();
          props.onRelationship(chosen);
        }}
      />,
    );
  return (
    <ClassicScreenLayout
      navStyle="close"
      navCloseAction={props.closeModalHandler}
      headerType="heading"
      headerTitle={strings(props.title)}
      contentScrolls
      keyboardAvoid
      fixedButtonText={strings(props.button)}
      fixedButtonDisabled={props.isDisabled}
      fixedButtonAction={props.onSubmit}
    >
      <Inset style={{ gap: 0 }}>
        <LabeledTextInput
          label={strings('beneficiaries:edit:p:fullname', true)}
          text={fullName}
          autoCapitalize="words"
          hasValidation
          validationTest={Boolean}
          onUpdate={(text) => text !== ' ' && dispatch(updateBeneficiaryFullname(text))}
        />
        <InputClickable
          label={strings('beneficiaries:edit:p:relationship', true)}
          text={relationship || (props.relationshipPlaceholder ?? '')}
          icon={IconRegistry.wedgeright}
          iconStyle={{ width: moderateScale(8), height: moderateScale(14) }}
          onPress={pickRelationship}
        />
        <EmailField
          label={strings('beneficiaries:edit:p:email', true)}
          text={email}
          onUpdate={(text) => dispatch(updateBeneficiaryEmail(text))}
        />
        <Html
          text={strings('beneficiaries:edit:p:note')}
          lineHeight={18}
          color={colors.purpleGrey}
          textAlign="center"
        />
        {props.children}
      </Inset>
    </ClassicScreenLayout>
  );
};

/** The form for a new beneficiary. Closing it keeps the typed name and e-mail for the next time. */
export const AddBeneficiaryModal = (props: ModalProps) => {
  const { strings } = useTexts();
  const dispatch = useAppDispatch();
  const { fullName: name, email } = useForm();
  const [relationship, setRelationship] = useState('');
  const add = () => {
    dispatch(
      addBeneficiariesToPolicy({ appId: guid(), name, email, relationship, isSelected: true }),
    );
    dispatch(resetNewBeneficiary());
    props.closeModalHandler();
  };
  return (
    <BeneficiaryForm
      {...props}
      title="beneficiaries:add:p:title"
      relationship={relationship}
      relationshipPlaceholder={strings('beneficiaries:edit:p:select_relationship')}
      onRelationship={setRelationship}
      button="beneficiaries:button:add_beneficiary"
      isDisabled={!(name && relationship && validateEmail(email))}
      onSubmit={add}
    />
  );
};

/** The form for the beneficiary in `newBeneficiary`, who then goes to the end of the list and needs a new share. */
export const EditBeneficiaryModal = (props: ModalProps) => {
  const { strings } = useTexts();
  const dispatch = useAppDispatch();
  const popup = usePopup();
  const list = useAppSelector((state) => state.newPolicy.life.beneficiaries);
  const { fullName: name, id, appId = '', email, relationship, isSelected = false } = useForm();

  const confirm = () => {
    const edited = { id, appId, name, email, relationship, isSelected };
    dispatch(updateBeneficiariesList([...withoutBeneficiary(list, appId), edited]));
    props.closeModalHandler();
  };
  const remove = useSubmit(async () => {
    if (await deleteBeneficiary(appId)) props.closeModalHandler();
  });
  const askToDelete = () =>
    popup.open(
      <DeleteBeneficiaryModal
        closeAction={popup.close}
        confirmAction={() => {
          popup.close();
          void remove();
        }}
      />,
    );
  return (
    <BeneficiaryForm
      {...props}
      title="beneficiaries:edit:p:title"
      relationship={relationship}
      onRelationship={(chosen) => dispatch(updateBeneficiaryRelationship(chosen))}
      button="beneficiaries:edit:button:confirm"
      onSubmit={confirm}
    >
      <IconTextButton
        icon={IconRegistry.trashsm}
        color={colors.purpleGrey}
        textColor={colors.purpleGrey}
        text={strings('beneficiaries:edit:link:delete')}
        style={{ alignSelf: 'center', minHeight: 44, marginTop: moderateScale(15) }}
        onClick={askToDelete}
      />
    </BeneficiaryForm>
  );
};
