import { useState } from 'react';
import { RelationshipChoice } from './RelationshipChoice';
import { PopupCard } from '@/presentation/components/overlays/PopupCard';
import type { Relationship } from '@/domain/people';
import { useTexts } from '@/state/translation';

type RelationshipModalProps = {
  memberRelationship: Relationship;
  /** Called on every choice, before it is confirmed. */
  handlerFamilyRelationship: (relationship: Relationship) => void;
  onConfirm: () => void;
  onClose: () => void;
};

export const RelationshipModal = ({
  memberRelationship,
  handlerFamilyRelationship,
  onConfirm,
  onClose,
}: RelationshipModalProps) => {
  const { strings } = useTexts();
  const [chosen, setChosen] = useState(memberRelationship);
  const choose = (relationship: Relationship) => {
    setChosen(relationship);
    handlerFamilyRelationship(relationship);
  };
  return (
    <PopupCard
      title={strings('traveller:p:relationship')}
      onClose={onClose}
      buttons={[{ text: strings('button:confirm'), onClick: onConfirm }]}
    >
      <RelationshipChoice chosen={chosen} onChoose={choose} />
    </PopupCard>
  );
};
