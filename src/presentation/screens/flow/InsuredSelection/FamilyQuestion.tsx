import { AppText } from '@/presentation/components/basics/AppText';
import { BulletText } from '@/presentation/components/basics/BulletText';
import { PopupCard } from '@/presentation/components/overlays/PopupCard';
import { Spacer } from '@/presentation/components/basics/Spacer';
import { useTexts } from '@/state/translation';

const points = [
  'vtc:insured_selection:popup:description_1',
  'vtc:insured_selection:popup:description_2',
  'vtc:insured_selection:popup:description_3',
] as const;

/** Visitors who are one family pay less together. Only they can say whether they are. */
export const FamilyQuestion = ({ onYes, onClose }: { onYes: () => void; onClose?: () => void }) => {
  const { strings } = useTexts();
  return (
    <PopupCard
      title={strings('vtc:insured_selection:popup:title')}
      onClose={onClose}
      buttons={[
        { text: strings('yes'), onClick: onYes },
        { text: strings('no'), onClick: onClose, variant: 'light' },
      ]}
    >
      <AppText fontSize={14} lineHeight={20} mediumWeight>
        {strings('vtc:insured_selection:popup:subtitle')}
      </AppText>
      <Spacer height={10} />
      {points.map((point) => (
        <BulletText key={point}>{strings(point)}</BulletText>
      ))}
    </PopupCard>
  );
};
