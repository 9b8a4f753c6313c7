import { AppText } from '@/presentation/components/basics/AppText';
import { CheckButton } from '@/presentation/components/choices/CheckButton';
import type { Relationship } from '@/domain/people';
import { useTexts } from '@/state/translation';

export const relationships = [
  { value: 'SPOUSE', text: 'beneficiaries_relationship:modal:p:spouse' },
  { value: 'PARENT', text: 'beneficiaries_relationship:modal:p:parent' },
  { value: 'CHILD', text: 'beneficiaries_relationship:modal:p:child' },
  { value: 'OTHER', text: 'beneficiaries_relationship:modal:p:other' },
] as const;

type RelationshipChoiceProps = {
  chosen: Relationship;
  /** The others can't be chosen. */
  isFixed?: boolean;
  onChoose: (relationship: Relationship) => void;
};

/** What somebody is to the account holder. */
export const RelationshipChoice = ({ chosen, isFixed, onChoose }: RelationshipChoiceProps) => {
  const { strings } = useTexts();
  return relationships.map(({ value, text }) => (
    <CheckButton
      key={value}
      isNoBorder
      isDisabledCheckedRadio
      isSelectedHighlight={false}
      isChecked={value === chosen}
      disabled={isFixed && value !== chosen}
      onClickCheck={() => onChoose(value)}
    >
      <AppText fontSize={16} mediumWeight>
        {strings(text)}
      </AppText>
    </CheckButton>
  ));
};
