import type { ComponentProps, ReactNode } from 'react';
import { View } from 'react-native';
import { calculateAge } from '@/domain/ages';
import { fullName, type PolicyInsurer } from '@/domain/people';
import { PersonCheckRow } from '@/presentation/components/choices/PersonCheckRow';
import { ClassicScreenLayout } from '@/presentation/components/layouts/classic/ClassicScreenLayout';
import { useLeaveFlow } from '@/presentation/hooks/useLeaveFlow';
import { colors, moderateScale } from '@/presentation/theme';
import { useTexts } from '@/state/translation';

const tags = {
  ineligible: { text: 'life:select_insurers:p:ineligible', color: colors.persianRose },
  insured: { text: 'life:select_insurers:p:insured', color: colors.jungleGreen },
  region: { text: 'i18n:not_eligible_region', color: colors.persianRose },
} as const;

type InsuredRowProps = Omit<ComponentProps<typeof PersonCheckRow>, 'name' | 'age' | 'tag'> & {
  person: Pick<PolicyInsurer, 'firstName' | 'lastName' | 'birthday'>;
  /** Why the person can't be chosen. */
  notes: readonly (keyof typeof tags | false | undefined)[];
};

/** Somebody whom a life product can insure. */
export const InsuredRow = ({ person, notes, ...row }: InsuredRowProps) => {
  const { strings } = useTexts();
  return (
    <PersonCheckRow
      {...row}
      canUntick
      name={fullName(person)}
      age={calculateAge(person.birthday)}
      tag={notes.flatMap((note) => (note ? { ...tags[note], text: strings(tags[note].text) } : []))}
    />
  );
};

type WhoIsInsuredPageProps = {
  children: ReactNode;
  aboveButton?: ReactNode;
  canContinue: boolean;
  onContinue: () => void;
};

/** The first page of every life product, around its `InsuredRow`s. */
export const WhoIsInsuredPage = ({
  children,
  aboveButton,
  canContinue,
  onContinue,
}: WhoIsInsuredPageProps) => {
  const { strings } = useTexts();
  const leaveFlow = useLeaveFlow();
  return (
    <ClassicScreenLayout
      headerType="heading"
      headerTitle={strings('life:select_insurers:p:title')}
      navStyle="close"
      navCloseAction={leaveFlow}
      contentScrolls
      aboveButton={aboveButton}
      fixedButtonText={strings('button:continue')}
      fixedButtonAction={onContinue}
      fixedButtonDisabled={!canContinue}
    >
      <View style={{ gap: moderateScale(25), paddingVertical: moderateScale(25) }}>{children}</View>
    </ClassicScreenLayout>
  );
};
