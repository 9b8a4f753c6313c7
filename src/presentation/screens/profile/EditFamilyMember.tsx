import { useState } from 'react';
import { EditorLayout } from './parts/EditorLayout';
import { EditAddressModal } from '@/presentation/shared/address';
import { FamilyMemberFields } from '@/presentation/shared/family/FamilyMemberFields';
import type { Traveller, User } from '@/domain/people';
import { canSaveMember, memberAddressOf } from '@/domain/profile';
import { withHome } from '@/domain/travellers/familyMember';
import { changeMember } from '@/services/account/profile';
import { TravellerService } from '@/services/api/travellerService';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { deleteTravellersOnAccount, updateTraveller } from '@/state/slices/travellers';
import { showSuccessSoon } from '@/state/toast';
import { useTexts } from '@/state/translation';

type EditFamilyMemberProps = { myFamilySelected: Traveller; closeModalHandler: () => void };

/** Edits a family member, or deletes them. */
export const EditFamilyMember = ({
  myFamilySelected,
  closeModalHandler,
}: EditFamilyMemberProps) => {
  const { strings } = useTexts();
  const dispatch = useAppDispatch();
  const country = useAppSelector((state) => state.settings.countryResidence);
  const customer = useAppSelector((state) => state.user);
  const [edits, setEdits] = useState<Partial<Traveller>>({});
  const edited = (record: Traveller, home: User) => withHome({ ...record, ...edits }, home);
  const member = edited(myFamilySelected, customer);
  const [isEditingAddress, setEditingAddress] = useState(false);
  const change = (fields: Partial<Traveller>) => setEdits((before) => ({ ...before, ...fields }));

  const save = async () => {
    dispatch(updateTraveller(await changeMember(myFamilySelected.id, edited)));
    showSuccessSoon(strings('travellers:p:traveller_updated'));
  };
  const remove = async () => {
    await TravellerService.deleteMember(myFamilySelected.id);
    dispatch(deleteTravellersOnAccount(myFamilySelected));
    showSuccessSoon(strings('travellers:p:traveller_deleted'));
  };

  return (
    <>
      <EditorLayout
        firstName={member.first_name}
        canSave={canSaveMember(member, myFamilySelected.mobile)}
        onSave={save}
        onDelete={remove}
        onClose={closeModalHandler}
      >
        <FamilyMemberFields
          person={member}
          onChange={change}
          onEditAddress={() => setEditingAddress(true)}
        />
      </EditorLayout>
      {isEditingAddress && (
        <EditAddressModal
          firstName={member.first_name}
          onCloseModal={() => setEditingAddress(false)}
          callBackUpdateModalAddress={(entered) => {
            change(memberAddressOf(entered, country));
            setEditingAddress(false);
          }}
        />
      )}
    </>
  );
};
