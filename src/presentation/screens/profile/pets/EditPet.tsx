import { useState } from 'react';
import { BreedModal } from './BreedModal';
import { ChoiceModal } from './ChoiceModal';
import { InputClickable } from '@/presentation/components/inputs/InputClickable';
import { LabeledTextInput } from '@/presentation/components/inputs/LabeledTextInput';
import { BirthdayEntryModal } from '@/presentation/components/overlays/BirthdayEntryModal';
import { usePopup } from '@/presentation/hooks/usePopup';
import { EditorLayout } from '@/presentation/screens/profile/parts/EditorLayout';
import { dismissKeyboard } from '@/presentation/theme/device';
import { formatDay } from '@/domain/dates';
import { oldestEditablePetAge, type Pet } from '@/domain/pets';
import { changePet } from '@/services/account/profile';
import { PetService } from '@/services/api/petService';
import { useAppDispatch } from '@/state/hooks';
import { deletePetsOnAccount, updatePet } from '@/state/slices/pet';
import { showSuccess } from '@/state/toast';
import { useTexts } from '@/state/translation';

const yesNo = [
  { value: true, text: 'yes' },
  { value: false, text: 'no' },
] as const;

/** The details that are picked in a popup. The second option also stands for a missing value. */
const choices = {
  gender: {
    label: 'us:pet_insurance:edit:p:gender',
    title: 'us:pet_insurance:p:gender',
    options: [
      { value: 'M', text: 'p:male' },
      { value: 'F', text: 'p:female' },
    ],
  },
  is_neutered: {
    label: 'us:pet_insurance:edit:p:neutered',
    title: 'us:pet_insurance:p:neutered',
    options: yesNo,
  },
  is_medical_service_pet: {
    label: 'us:pet_insurance:edit:p:service_pet',
    title: 'us:pet_insurance:p:service_pet',
    options: yesNo,
  },
} as const;

const speciesNames = {
  CAT: 'us:pet_insurance:add_pet:p:cat',
  DOG: 'us:pet_insurance:add_pet:p:dog',
} as const;

type EditPetProps = { myPetSelected: Pet; closeModalHandler: () => void };

/** Edits a pet, or deletes it. */
export const EditPet = ({ myPetSelected, closeModalHandler }: EditPetProps) => {
  const { strings } = useTexts();
  const dispatch = useAppDispatch();
  const popup = usePopup();
  const { id = 0 } = myPetSelected;
  const [newName, setNewName] = useState<string>();
  const [edits, setEdits] = useState<Partial<Pet['pet']>>({});
  const edited = (record: Pet): Pet => ({
    ...record,
    name: newName ?? record.name,
    pet: { ...record.pet, ...edits },
  });
  const { name, pet } = edited(myPetSelected);
  const [isEditingBreed, setEditingBreed] = useState(false);
  const change = (fields: Partial<Pet['pet']>) => setEdits((before) => ({ ...before, ...fields }));

  const save = async () => {
    dispatch(updatePet(await changePet(id, edited)));
    showSuccess(strings('us:pet_insurance:edit:p:success_update'));
  };
  const remove = async () => {
    await PetService.delete(id);
    dispatch(deletePetsOnAccount(id));
  };

  const choiceRow = (field: keyof typeof choices) => {
    const { label, title, options } = choices[field];
    const chosen = options[pet[field] === options[0].value ? 0 : 1];
    const edit = () =>
      popup.open(
        <ChoiceModal
          title={title}
          options={options}
          initial={chosen.value}
          onChoose={(value) => change({ [field]: value })}
          onClose={popup.close}
        />,
      );
    return (
      <InputClickable label={strings(label, true)} text={strings(chosen.text)} onPress={edit} />
    );
  };

  const tooOld = strings('us:pet_insurance:edit:p:too_old', false, { age: oldestEditablePetAge });
  const editBirthday = () =>
    popup.open(
      <BirthdayEntryModal
        title="birthday"
        marksZeroMonth
        birthday={pet.birthday}
        errorsOf={(age) => (age > oldestEditablePetAge ? [tooOld] : [])}
        onConfirm={(birthday) => {
          change({ birthday });
          popup.close();
        }}
        onClose={popup.close}
      />,
    );

  return (
    <>
      <EditorLayout
        firstName={name}
        canSave={name !== ''}
        onSave={save}
        onDelete={remove}
        onClose={closeModalHandler}
      >
        <LabeledTextInput
          label={strings('us:pet_insurance:add_pet:p:pet_name', true)}
          text={name}
          onUpdate={setNewName}
        />
        <InputClickable
          hiddenIcon
          label={strings('us:pet_insurance:edit:p:species', true)}
          text={strings(speciesNames[pet.species])}
        />
        {choiceRow('gender')}
        <InputClickable
          label={strings('us:pet_insurance:edit:p:breed', true)}
          text={pet.breed}
          onPress={() => void dismissKeyboard().then(() => setEditingBreed(true))}
        />
        {choiceRow('is_neutered')}
        {choiceRow('is_medical_service_pet')}
        <InputClickable
          label={strings('profile:p:birthday', true)}
          text={pet.birthday && formatDay(pet.birthday, 'MMMM')}
          onPress={editBirthday}
        />
      </EditorLayout>
      <BreedModal
        visible={isEditingBreed}
        name={name}
        breed={pet.breed}
        petType={pet.species}
        updateBreed={(breed) => change({ breed })}
        closeModal={() => setEditingBreed(false)}
      />
    </>
  );
};
