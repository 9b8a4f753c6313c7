import type { ReactNode } from 'react';
import { ScrollView, View } from 'react-native';
import { AppText } from '@/presentation/components/basics/AppText';
import { BulletText } from '@/presentation/components/basics/BulletText';
import { AppButton } from '@/presentation/components/buttons/AppButton';
import { PopupFrame } from '@/presentation/components/overlays/PopupFrame';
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

const Paragraph = ({ text }: { text: string }) => (
  <AppText fontSize={14} lineHeight={20}>
    {text}
  </AppText>
);

type DefinitionProps = { term: string; text: string; points?: string[] };

const Definition = ({ term, text, points }: DefinitionProps) => (
  <View style={{ gap: moderateScale(5) }}>
    <AppText role="heading" fontSize={16} mediumWeight color={LegacyColors.pink}>
      {term}
    </AppText>
    <Paragraph text={text} />
    {points?.map((point) => (
      <BulletText key={point} fontSize={14}>
        {point}
      </BulletText>
    ))}
  </View>
);

type PopupProps = { onClose: () => void };

const Popup = ({ onClose, children }: PopupProps & { children: ReactNode }) => {
  const { strings } = useTexts();
  const gap = moderateScale(20);
  return (
    <PopupFrame onClose={onClose}>
      <ScrollView
        style={{ marginTop: moderateScale(50) }}
        contentContainerStyle={{ gap, padding: gap, paddingTop: 0 }}
      >
        {children}
        <AppButton text={strings('button:got_it')} onClick={onClose} />
      </ScrollView>
    </PopupFrame>
  );
};

/** Every medical term of the quiz. */
export const DefinitionsPopup = ({ onClose }: PopupProps) => {
  const { strings } = useTexts();
  return (
    <Popup onClose={onClose}>
      <Paragraph text={strings('quiz:modal:p:subtext')} />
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
    </Popup>
  );
};

/** What counts as a medication. No control of the quiz opens it. */
export const MedicationsPopup = ({ onClose }: PopupProps) => {
  const { strings } = useTexts();
  return (
    <Popup onClose={onClose}>
      <Definition
        term={strings('quiz:modal:p:medications_text_1')}
        text={strings('quiz:modal:p:medications_text_2')}
      />
    </Popup>
  );
};
