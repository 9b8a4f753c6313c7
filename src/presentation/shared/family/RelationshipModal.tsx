import { RelationshipChoice } from './RelationshipChoice';
import { PopupCard } from '@/presentation/components/overlays/PopupCard';
import { PopupFrame } from '@/presentation/components/overlays/PopupFrame';
import type { Relationship } from '@/domain/people';
import { useTexts } from '@/state/translation';

type RelationshipModalProps = {
  memberRelationship: Relationship;
  /** Hears the choice at once; the popup keeps none of its own. */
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
  return (
    <PopupFrame baseOnly>
      <PopupCard
        title={strings('traveller:p:relationship')}
        onClose={onClose}
        buttons={[{ text: strings('button:confirm'), onClick: onConfirm }]}
      >
        <RelationshipChoice chosen={memberRelationship} onChoose={handlerFamilyRelationship} />
      </PopupCard>
    </PopupFrame>
  );
};
