import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { BirthdayScreen } from './BirthdayScreen';
import { CitizenshipScreen, ResidenceScreen } from './CountryScreens';
import { NameScreen } from './NameScreen';
import { ForeignerContextProvider } from './visitor';
import { StackInWindow } from '@/presentation/navigation/StackInWindow';

const Stack = createNativeStackNavigator();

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
    <Stack.Navigator
      screenOptions={{ headerShown: false }}
      layout={(stack) => <StackInWindow {...stack} />}
    >
      <Stack.Screen name="name-screen" component={NameScreen} />
      <Stack.Screen name="birthday-screen" component={BirthdayScreen} />
      <Stack.Screen name="citizenship-screen" component={CitizenshipScreen} />
      <Stack.Screen name="residence-screen" component={ResidenceScreen} />
    </Stack.Navigator>
  </ForeignerContextProvider>
);
