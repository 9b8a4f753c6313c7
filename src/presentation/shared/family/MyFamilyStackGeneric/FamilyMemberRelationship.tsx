import { useEffect } from 'react';
import { useWizard, type FamilyStepProps } from './wizard';
import { FormStep, stepOfFive } from '@/presentation/components/layouts/FormStep';
import { RelationshipChoice } from '@/presentation/shared/family/RelationshipChoice';
import { Spacer } from '@/presentation/components/basics/Spacer';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { updateRelationship } from '@/state/slices/travellers';
import { useTexts } from '@/state/translation';

export const FamilyMemberRelationship = ({
  navigation,
}: FamilyStepProps<'familyMemberRelationship'>) => {
  const { strings } = useTexts();
  const dispatch = useAppDispatch();
  const { close, limits } = useWizard();
  const { relationshipSelected } = limits;
  const { first_name, relationship } = useAppSelector((state) => state.travellers.inputTraveller);

  useEffect(() => {
    if (relationshipSelected) dispatch(updateRelationship(relationshipSelected));
  }, [dispatch, relationshipSelected]);

  return (
    <FormStep
      title={strings('traveller:p:relationship_title', false, { firstName: first_name })}
      progressIndicator={stepOfFive(2)}
      onPressCloseButton={close}
      isComplete
      onContinue={() => navigation.navigate('familyMemberBirthday')}
    >
      <Spacer height={20} />
      <RelationshipChoice
        chosen={relationship}
        isFixed={Boolean(relationshipSelected)}
        onChoose={(chosen) => dispatch(updateRelationship(chosen))}
      />
    </FormStep>
  );
};
