import type { Traveller } from '@/domain/people';
import { withHome } from '@/domain/travellers/familyMember';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { updateTravellersInput } from '@/state/slices/travellers';

/** The person being entered, as the props of `ContactFields` and `FamilyMemberFields`. */
export const useEnteredMember = () => {
  const dispatch = useAppDispatch();
  const entered = useAppSelector((state) => state.travellers.inputTraveller);
  const customer = useAppSelector((state) => state.user);
  return {
    person: withHome(entered, customer),
    onChange: (fields: Partial<Traveller>) => void dispatch(updateTravellersInput(fields)),
  };
};
