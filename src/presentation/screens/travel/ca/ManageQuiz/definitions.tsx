import { View } from 'react-native';
import { AppText } from '@/presentation/components/basics/AppText';
import { BulletText } from '@/presentation/components/basics/BulletText';
import { InfoPopup } from '@/presentation/components/overlays/InfoPopup';
import { moderateScale } from '@/presentation/theme';
import { LegacyColors } from '@/presentation/theme/legacyColors';
import { useTexts } from '@/state/translation';

const terms = [
  'alteration',
  'bowel_obstruction',
  'cancer',
  'diabetes',
  'diverticulitis',
  'gerd',
  'heart_condition',
  'high_cholesterol',
  'hypertension',
  'kidney_infections',
  'lung_condition',
  'medical_condition',
  'medications',
  'minor_ailment',
  'peptic_ulcer',
  'tobaco',
  'treatment',
] as const;

type DefinitionProps = { term: string; text: string; points?: string[] };

const Definition = ({ term, text, points }: DefinitionProps) => (
  <View style={{ gap: moderateScale(5), marginTop: moderateScale(20) }}>
    <AppText role="heading" fontSize={16} mediumWeight color={LegacyColors.pink}>
      {term}
    </AppText>
    <AppText fontSize={14} lineHeight={20}>
      {text}
    </AppText>
    {points?.map((point) => (
      <BulletText key={point} fontSize={14}>
        {point}
      </BulletText>
    ))}
  </View>
);

type PopupProps = { onClose: () => void };

/** Every medical term of the quiz. */
export const DefinitionsPopup = ({ onClose }: PopupProps) => {
  const { strings } = useTexts();
  return (
    <InfoPopup body={strings('quiz:modal:p:subtext')} onClose={onClose}>
      {terms.map((term) => (
        <Definition
          key={term}
          term={strings(`quiz:modal:p:title_${term}`)}
          {...(term === 'minor_ailment'
            ? {
                text: strings('quiz:modal:p:subtitle_minor_ailment'),
                points: ([1, 2, 3] as const).map((n) => strings(`quiz:modal:p:text_${term}_${n}`)),
              }
            : { text: strings(`quiz:modal:p:text_${term}`) })}
        />
      ))}
    </InfoPopup>
  );
};

/** What counts as a medication. No control of the quiz opens it. */
export const MedicationsPopup = ({ onClose }: PopupProps) => {
  const { strings } = useTexts();
  return (
    <InfoPopup onClose={onClose}>
      <Definition
        term={strings('quiz:modal:p:medications_text_1')}
        text={strings('quiz:modal:p:medications_text_2')}
      />
    </InfoPopup>
  );
};
