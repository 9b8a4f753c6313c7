import { useState } from 'react';
import { useRegistration } from './visitor';
import { VisitorStep } from './VisitorStep';
import { Spacer } from '@/presentation/components/basics/Spacer';
import { TypeToSearchList } from '@/presentation/components/inputs/TypeToSearchList';
import { useSubmit } from '@/presentation/hooks/useSubmit';
import { useAnyNavigation } from '@/presentation/screens/flow/useFlowNavigator';
import { readBirthday } from '@/domain/birthdayFields';
import { TravellerService } from '@/services/api/travellerService';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { addTravellersOnAccount } from '@/state/slices/travellers';
import { useTexts } from '@/state/translation';

const pages = {
  citizenship: { step: 3, title: 'text:citizenship:country:question' },
  residence: { step: 4, title: 'text:residency:country:question' },
} as const;

type Country = { name: string; code: string };

const noCountries: Country[] = [];

const useCountries = () =>
  useAppSelector(({ products, provider }) => {
    const id = products.productSelected?.providerId;
    return (id && provider.provider?.[id]?.data?.extra?.countries) || noCountries;
  });

/** Asks for a country by its name; only one of the list lets the customer go on. */
const CountryPage = ({
  about,
  onContinue,
}: {
  about: keyof typeof pages;
  onContinue: (country: Country) => void;
}) => {
  const { strings } = useTexts();
  const { visitor, keep } = useRegistration();
  const countries = useCountries();
  const [search, setSearch] = useState(visitor[about]);
  const [isTyping, setTyping] = useState(false);
  const chosen = countries.find(({ name }) => name === search);
  const { step, title } = pages[about];
  return (
    <VisitorStep
      step={step}
      title={strings(title, false, { firstName: visitor.firstName })}
      isComplete={Boolean(chosen)}
      onContinue={() => {
        if (!chosen) return;
        keep({ [about]: chosen.name });
        onContinue(chosen);
      }}
      list={{ hasFullHeight: isTyping }}
    >
      <Spacer height={10} />
      <TypeToSearchList
        inputData={search}
        dataSource={countries.map(({ name }) => name)}
        onUpdate={setSearch}
        hideTextCantFind
        showKeyboard={setTyping}
      />
    </VisitorStep>
  );
};

export const CitizenshipScreen = () => {
  const navigation = useAnyNavigation();
  return (
    <CountryPage about="citizenship" onContinue={() => navigation.navigate('residence-screen')} />
  );
};

export const ResidenceScreen = () => {
  const dispatch = useAppDispatch();
  const { visitor, callbackRegisterForeigne } = useRegistration();
  const countries = useCountries();
  const register = useSubmit(async (residence: Country) => {
    const person = await TravellerService.register({
      first_name: visitor.firstName,
      last_name: visitor.lastName,
      relationship: 'OTHER',
      birthday: readBirthday(visitor.birthday).date,
      citizenship: countries.find(({ name }) => name === visitor.citizenship)?.code,
      residence: residence.code,
      email: '',
    });
    dispatch(addTravellersOnAccount(person));
    await callbackRegisterForeigne();
  });
  return <CountryPage about="residence" onContinue={register} />;
};
