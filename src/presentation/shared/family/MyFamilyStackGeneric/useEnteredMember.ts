import type { Traveller } from '@/domain/people';
import { withHome } from '@/domain/travellers/familyMember';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import {
  updateInputBirthday,
  updateInputEmail,
  updateInputFirstName,
  updateInputLastName,
  updateMobile,
  updateRelationship,
} from '@/state/slices/travellers';

/** The person being entered, as the props of `ContactFields` and `FamilyMemberFields`. */
export const useEnteredMember = () => {
  const dispatch = useAppDispatch();
  const entered = useAppSelector((state) => state.travellers.inputTraveller);
  const customer = useAppSelector((state) => state.user);
  return {
    person: withHome(entered, customer),
    onChange: (fields: Partial<Traveller>) => {
      if (fields.first_name !== undefined) dispatch(updateInputFirstName(fields.first_name));
      if (fields.last_name !== undefined) dispatch(updateInputLastName(fields.last_name));
      if (fields.email !== undefined) dispatch(updateInputEmail(fields.email));
      if (fields.mobile !== undefined) dispatch(updateMobile(fields.mobile));
      if (fields.birthday) dispatch(updateInputBirthday(fields.birthday));
      if (fields.relationship) dispatch(updateRelationship(fields.relationship));
    },
  };
};
