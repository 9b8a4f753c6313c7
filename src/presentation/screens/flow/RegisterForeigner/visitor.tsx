import { createContext, use, useState, type ReactNode } from 'react';
import type { BirthdayFields } from '@/domain/birthdayFields';

export type Visitor = {
  firstName: string;
  lastName: string;
  birthday: BirthdayFields;
  /** Names as the provider lists them. */
  citizenship: string;
  residence: string;
};

type Registration = {
  visitor: Visitor;
  /** Keeps what a page asked when the customer goes on. */
  keep: (answers: Partial<Visitor>) => void;
  closeModal: () => void;
  /** Called once the server has the new person. */
  callbackRegisterForeigne: () => Promise<void>;
};

const nobody: Visitor = {
  firstName: '',
  lastName: '',
  birthday: { month: '', day: '', year: '' },
  citizenship: '',
  residence: '',
};

const RegistrationContext = createContext<Registration>({
  visitor: nobody,
  keep: () => {},
  closeModal: () => {},
  callbackRegisterForeigne: async () => {},
});

export const useRegistration = () => use(RegistrationContext);

/** Holds the answers about the new visitor. They are dropped when the registration closes. */
export const ForeignerContextProvider = ({
  children,
  ...handlers
}: Pick<Registration, 'closeModal' | 'callbackRegisterForeigne'> & { children: ReactNode }) => {
  const [visitor, setVisitor] = useState(nobody);
  const keep = (answers: Partial<Visitor>) => setVisitor((known) => ({ ...known, ...answers }));
  return (
    <RegistrationContext value={{ visitor, keep, ...handlers }}>{children}</RegistrationContext>
  );
};
