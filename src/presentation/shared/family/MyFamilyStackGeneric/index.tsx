import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { FamilyMemberAddress } from './FamilyMemberAddress';
import { FamilyMemberBirthday } from './FamilyMemberBirthday';
import { FamilyMemberConfirm } from './FamilyMemberConfirm';
import { FamilyMemberEmailPhoneNumber } from './FamilyMemberEmailPhoneNumber';
import { FamilyMemberName } from './FamilyMemberName';
import { FamilyMemberRelationship } from './FamilyMemberRelationship';
import { WizardContext, type FamilyRoutes } from './wizard';
import { StackInWindow } from '@/presentation/navigation/StackInWindow';
import type { MyFamilyProps } from '@/domain/travellers/familyMember';
import { useAppDispatch } from '@/state/hooks';
import { resetTravellersInput } from '@/state/slices/travellers';

const Stack = createNativeStackNavigator<FamilyRoutes>();

type MyFamilyStackGenericProps = {
  /** Hides the window around it. */
  closeModalHandler: () => void;
  myFamilyProps: MyFamilyProps;
  /** Called once the person is saved: shows them to the customer, then calls what it is given. */
  callbackHandler?: (close: () => void) => Promise<void>;
};

/** Puts somebody on the account, in five steps and a page to check them. */
export const MyFamilyStackGeneric = ({
  closeModalHandler,
  myFamilyProps,
  callbackHandler,
}: MyFamilyStackGenericProps) => {
  const dispatch = useAppDispatch();
  const close = () => {
    closeModalHandler();
    dispatch(resetTravellersInput());
  };
  return (
    <WizardContext value={{ limits: myFamilyProps, close, callbackHandler }}>
      <Stack.Navigator
        screenOptions={{ headerShown: false }}
        layout={(stack) => <StackInWindow {...stack} />}
      >
        <Stack.Screen name="familyMemberName" component={FamilyMemberName} />
        <Stack.Screen name="familyMemberRelationship" component={FamilyMemberRelationship} />
        <Stack.Screen name="familyMemberBirthday" component={FamilyMemberBirthday} />
        <Stack.Screen name="edit-address-screen" component={FamilyMemberAddress} />
        <Stack.Screen
          name="familyMemberEmailPhoneNumber"
          component={FamilyMemberEmailPhoneNumber}
        />
        <Stack.Screen name="familyMemberConfirm" component={FamilyMemberConfirm} />
      </Stack.Navigator>
    </WizardContext>
  );
};
