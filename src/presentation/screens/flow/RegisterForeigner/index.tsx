import { BirthdayScreen } from './BirthdayScreen';
import { CitizenshipScreen, ResidenceScreen } from './CountryScreens';
import { NameScreen } from './NameScreen';
import { ForeignerContextProvider } from './visitor';
import { createFlowStack } from '@/presentation/navigation/createFlowStack';

type VisitorRoutes = Record<
  'name-screen' | 'birthday-screen' | 'citizenship-screen' | 'residence-screen',
  undefined
>;

const Stack = createFlowStack<VisitorRoutes>({
  'name-screen': () => NameScreen,
  'birthday-screen': () => BirthdayScreen,
  'citizenship-screen': () => CitizenshipScreen,
  'residence-screen': () => ResidenceScreen,
});

type RegisterForeignerStackProps = {
  onCloseModal: () => void;
  callbackRegisterForeigne: () => Promise<void>;
};

/** Puts somebody on the account who visits Canada: their name, birthday and countries. */
export const RegisterForeignerStack = ({
  onCloseModal,
  callbackRegisterForeigne,
}: RegisterForeignerStackProps) => (
  <ForeignerContextProvider
    closeModal={onCloseModal}
    callbackRegisterForeigne={callbackRegisterForeigne}
  >
    <Stack />
  </ForeignerContextProvider>
);
