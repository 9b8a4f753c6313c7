import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { createContext, use } from 'react';
import type { MyFamilyProps } from '@/domain/travellers/familyMember';

/** In the order in which they are asked. */
export type FamilyRoutes = {
  familyMemberName: undefined;
  familyMemberRelationship: undefined;
  familyMemberBirthday: undefined;
  'edit-address-screen': undefined;
  familyMemberEmailPhoneNumber: undefined;
  familyMemberConfirm: undefined;
};

export type FamilyStepProps<Route extends keyof FamilyRoutes = keyof FamilyRoutes> =
  NativeStackScreenProps<FamilyRoutes, Route>;

type Wizard = {
  limits: MyFamilyProps;
  /** Closes the modal. What was entered is forgotten once it has slid away. */
  close: () => void;
  callbackHandler?: (close: () => void) => Promise<void>;
};

export const WizardContext = createContext<Wizard | null>(null);

export const useWizard = () => {
  const wizard = use(WizardContext);
  if (!wizard) throw new Error('Steps of the family wizard live inside it.');
  return wizard;
};
