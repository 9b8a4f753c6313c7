import { useState } from 'react';
import { PetChoiceStep, PetFormStep } from './PetStep';
import type { PetStepProps } from './petFlow';
import { useBreedSearch } from './useBreedSearch';
import type { ImageName } from '@/presentation/assets/images';
import { Image } from '@/presentation/components/basics/Image';
import { Spacer } from '@/presentation/components/basics/Spacer';
import { SubtitleText } from '@/presentation/components/basics/SubtitleText';
import { DateOfBirthFields } from '@/presentation/components/inputs/DateOfBirthFields';
import { LabeledTextInput } from '@/presentation/components/inputs/LabeledTextInput';
import { useCloseFlow } from '@/presentation/hooks/useCloseFlow';
import { useSubmit } from '@/presentation/hooks/useSubmit';
import { moderateScale } from '@/presentation/theme';
import { ageInMonths } from '@/domain/ages';
import {
  fieldsOfBirthday,
  isFilled,
  readBirthday,
  withLeadingZeros,
} from '@/domain/birthdayFields';
import { isAddablePetAge, shownPetAge, toNewPet, type PetDraft } from '@/domain/pets';
import { PetService } from '@/services/api/petService';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import {
  insertPetsOnAccount,
  updateNewPetBirthday,
  updateNewPetBreed,
  updateNewPetIsService,
  updateNewPetMeutered,
  updateNewPetName,
  updateNewPetSex,
  updateNewPetType,
} from '@/state/slices/pet';
import { showSuccess } from '@/state/toast';
import { useTexts } from '@/state/translation';

const useNewPet = () => useAppSelector((state) => state.pet.newPet);

const useYesNo = (onAnswer: (isYes: boolean) => unknown) => {
  const { strings } = useTexts();
  return [
    { label: strings('yes'), onPress: () => onAnswer(true) },
    { label: strings('no'), onPress: () => onAnswer(false) },
  ];
};

const Illustration = ({ name }: { name: ImageName }) => (
  <Image
    name={name}
    width={175}
    height={175}
    resizeMode="contain"
    style={{ alignSelf: 'center', marginTop: moderateScale(30) }}
  />
);

export const MyPetName = ({ navigation }: PetStepProps<'myPetName'>) => {
  const { strings } = useTexts();
  const dispatch = useAppDispatch();
  const { name } = useNewPet();
  return (
    <PetFormStep
      title="us:pet_insurance:add_pet:p:pet_name_question"
      isComplete={name.length > 2}
      onContinue={() => navigation.navigate('myPetType')}
    >
      <Spacer height={43} />
      <LabeledTextInput
        label={strings('us:pet_insurance:add_pet:p:pet_name', true)}
        text={name}
        maxLength={50}
        isUnfinished={name.length < 3}
        errorMessage={strings('us:pet_insurance:add_pet:p:pet_name_short')}
        onUpdate={(text) => dispatch(updateNewPetName(text))}
      />
    </PetFormStep>
  );
};

export const MyPetType = ({ navigation }: PetStepProps<'myPetType'>) => {
  const { strings } = useTexts();
  const dispatch = useAppDispatch();
  const answer = (petType: PetDraft['petType']) => {
    dispatch(updateNewPetType(petType));
    navigation.navigate('myPetSex');
  };
  return (
    <PetChoiceStep
      title="us:pet_insurance:add_pet:p:cat_or_dog"
      answers={[
        {
          label: strings('us:pet_insurance:add_pet:p:cat'),
          picture: 'catbutton',
          onPress: () => answer('CAT'),
        },
        {
          label: strings('us:pet_insurance:add_pet:p:dog'),
          picture: 'dogbutton',
          onPress: () => answer('DOG'),
        },
      ]}
    />
  );
};

export const MyPetSex = ({ navigation }: PetStepProps<'myPetSex'>) => {
  const { strings } = useTexts();
  const dispatch = useAppDispatch();
  const answer = (sex: PetDraft['sex']) => {
    dispatch(updateNewPetSex(sex));
    navigation.navigate('myPetBirthday');
  };
  return (
    <PetChoiceStep
      title="us:pet_insurance:add_pet:p:boy_or_girl"
      answers={[
        {
          label: strings('us:pet_insurance:add_pet:p:girl'),
          picture: 'femalebutton',
          onPress: () => answer('F'),
        },
        {
          label: strings('us:pet_insurance:add_pet:p:boy'),
          picture: 'malebutton',
          onPress: () => answer('M'),
        },
      ]}
    />
  );
};

const ageUnits = {
  month: 'p:month',
  months: 'us:pet_insurance:p:months',
  year: 'p:year',
  years: 'p:years',
} as const;

export const MyPetBirthday = ({ navigation }: PetStepProps<'myPetBirthday'>) => {
  const { strings } = useTexts();
  const dispatch = useAppDispatch();
  const { name: petName } = useNewPet();
  const userName = useAppSelector((state) => state.user.firstName);
  const maxAge = useAppSelector((state) => state.pet.petSettings.extra?.max_pet_age);
  const [fields, setFields] = useState(() => fieldsOfBirthday(''));

  const { date } = readBirthday(fields);
  const months = ageInMonths(date);
  const isTyped = isFilled(withLeadingZeros(fields));
  const { count, unit } = isTyped ? shownPetAge(months) : ({ count: 0, unit: 'months' } as const);
  const isAddable = isAddablePetAge(months, maxAge);

  return (
    <PetFormStep
      title="us:pet_insurance:add_pet:p:birth_date"
      isComplete={isAddable}
      onContinue={() => {
        dispatch(updateNewPetBirthday(date));
        navigation.navigate('myBreed');
      }}
    >
      <Spacer height={15} />
      <SubtitleText>{strings('us:pet_insurance:add_pet:p:birth_date_text')}</SubtitleText>
      <Spacer height={30} />
      <DateOfBirthFields
        marksZeroMonth
        hasErrorIcon
        value={fields}
        onChange={setFields}
        onBlur={() => setFields(withLeadingZeros)}
        age={count}
        ageUnit={strings(ageUnits[unit], true)}
        errors={[
          date !== '' &&
            !isAddable &&
            strings('us:pet_insurance:add_pet:p:birth_date_warning', false, { userName, petName }),
        ]}
      />
    </PetFormStep>
  );
};

export const MyBreed = ({ navigation }: PetStepProps<'myBreed'>) => {
  const dispatch = useAppDispatch();
  const { petType, breed } = useNewPet();
  const { search, ...question } = useBreedSearch(petType, breed, (text) =>
    dispatch(updateNewPetBreed(text)),
  );
  return (
    <PetFormStep
      {...question}
      list={{ hasFullHeight: false }}
      onContinue={() => navigation.navigate('myPetNeutered')}
    >
      {search}
    </PetFormStep>
  );
};

export const MyPetNeutered = ({ navigation }: PetStepProps<'myPetNeutered'>) => {
  const { strings } = useTexts();
  const dispatch = useAppDispatch();
  const answers = useYesNo((isNeutered) => {
    dispatch(updateNewPetMeutered(isNeutered));
    navigation.navigate('myPetServiceAnimal');
  });
  return (
    <PetChoiceStep title="us:pet_insurance:add_pet:p:neutered" answers={answers}>
      <Spacer height={15} />
      <SubtitleText>{strings('us:pet_insurance:add_pet:p:neutered_text')}</SubtitleText>
      <Illustration name="neutered" />
    </PetChoiceStep>
  );
};

/** The last step: either answer saves the pet. */
export const MyPetServiceAnimal = () => {
  const { strings } = useTexts();
  const dispatch = useAppDispatch();
  const close = useCloseFlow();
  const newPet = useNewPet();
  const save = useSubmit(async (isService: boolean) => {
    dispatch(updateNewPetIsService(isService));
    dispatch(insertPetsOnAccount(await PetService.insert(toNewPet({ ...newPet, isService }))));
    showSuccess(strings('us:pet_insurance:edit:p:success_update'));
    close();
  });
  const answers = useYesNo(save);
  return (
    <PetChoiceStep title="us:pet_insurance:p:service_animal" answers={answers}>
      <Illustration name="medicalserviceanimal" />
    </PetChoiceStep>
  );
};
