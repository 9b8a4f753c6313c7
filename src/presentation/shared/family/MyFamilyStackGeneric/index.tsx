import { FamilyMemberAddress } from './FamilyMemberAddress';
import { FamilyMemberBirthday } from './FamilyMemberBirthday';
import { FamilyMemberConfirm } from './FamilyMemberConfirm';
import { FamilyMemberEmailPhoneNumber } from './FamilyMemberEmailPhoneNumber';
import { FamilyMemberName } from './FamilyMemberName';
import { FamilyMemberRelationship } from './FamilyMemberRelationship';
import { WizardContext, type FamilyRoutes } from './wizard';
import { createFlowStack } from '@/presentation/navigation/createFlowStack';
import type { MyFamilyProps } from '@/domain/travellers/familyMember';

const Stack = createFlowStack<FamilyRoutes>({
  familyMemberName: () => FamilyMemberName,
  familyMemberRelationship: () => FamilyMemberRelationship,
  familyMemberBirthday: () => FamilyMemberBirthday,
  'edit-address-screen': () => FamilyMemberAddress,
  familyMemberEmailPhoneNumber: () => FamilyMemberEmailPhoneNumber,
  familyMemberConfirm: () => FamilyMemberConfirm,
});

type MyFamilyStackGenericProps = {
  /** Hides the modal around the wizard. */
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
}: MyFamilyStackGenericProps) => (
  <WizardContext value={{ limits: myFamilyProps, close: closeModalHandler, callbackHandler }}>
    <Stack />
  </WizardContext>
);
