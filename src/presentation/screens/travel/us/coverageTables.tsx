/** The popups that list every benefit of a US travel plan. */
import { View } from 'react-native';
import { useStateCoverage } from './useStateCoverage';
import type { TranslationKey } from '@/config/texts';
import { isAgeBetween } from '@/domain/ages';
import { Note } from '@/presentation/components/flowPages/CoveragePage';
import { BenefitsPopup, type BenefitRow } from '@/presentation/components/overlays/BenefitsPopup';
import { moderateScale } from '@/presentation/theme';
import { useAppSelector } from '@/state/hooks';
import { isOverAge } from '@/state/rules/ages';
import { useTexts } from '@/state/translation';

export type CoverageTableProps = { onClose: () => void; onWording: () => void };

const abroad = 'coverage_detail_usa:p';
const inState = 'coverage_detail_usa_plus:p';

type NotesProps = { notes: readonly TranslationKey[]; onWording: () => void };

/** Underlined words in a note open the policy wording. */
const Notes = ({ notes, onWording }: NotesProps) => {
  const { strings } = useTexts();
  return (
    <View style={{ gap: moderateScale(6) }}>
      {notes.map((note) => (
        <Note key={note} text={strings(note)} links={{ u: onWording }} />
      ))}
    </View>
  );
};

/** Cover inside the USA and trip protection: the insurer's own rows for the travellers' state. */
const StateCoverageTable = ({ onClose, onWording }: CoverageTableProps) => {
  const { strings } = useTexts();
  const { benefits } = useStateCoverage();
  return (
    <BenefitsPopup
      title={strings(`${abroad}:title`)}
      subTitle={strings(`${inState}:sub_title`)}
      onClose={onClose}
      sections={[
        {
          heading: strings(`${inState}:column_heading_1`),
          limitHeading: strings(`${inState}:column_heading_2`),
          rows: benefits.map(([benefit, limit]) => ({ benefit, limit })),
          notes: (
            <Notes
              notes={[`${inState}:notes_1`, `${inState}:notes_wording`, `${inState}:notes_2`]}
              onWording={onWording}
            />
          ),
        },
      ]}
    />
  );
};

/** The text keys of one line of a row. */
type Line = readonly [benefit: TranslationKey, limit: TranslationKey];

type Row = Exclude<
  `${1 | 3}_row${9 | 10}` | `${1 | 2 | 3}_row${1 | 2 | 3 | 4 | 5 | 6 | 7 | 8}`,
  '1_row2' | '3_row3'
>;
const oneLine = (row: Row): Line[] => [
  [`${abroad}:section${row}_text_1`, `${abroad}:section${row}_text_2`],
];

const sectionsAbroad: { number: 1 | 2 | 3; rows: Line[][]; notes: TranslationKey[] }[] = [
  {
    number: 1,
    rows: [
      oneLine('1_row1'),
      ([1, 2] as const).map((line) => [
        `${abroad}:section1_row2_text_1${line}`,
        `${abroad}:section1_row2_text_2${line}`,
      ]),
      ...([3, 4, 5, 6, 7, 8, 9, 10] as const).map((row) => oneLine(`1_row${row}`)),
    ],
    notes: ([1, 2, 'wording', 3] as const).map(
      (note) => `${abroad}:section1_notes_${note}` as const,
    ),
  },
  {
    number: 2,
    rows: ([1, 2, 3, 4, 5, 6, 7, 8] as const).map((row) => oneLine(`2_row${row}`)),
    notes: [`${abroad}:section2_notes_4`, `${abroad}:section2_notes_5`],
  },
  {
    number: 3,
    rows: [
      oneLine('3_row1'),
      oneLine('3_row2'),
      ([1, 2, 3, 4] as const).map((line) => [
        `${abroad}:section3_row3_text_1${line}`,
        `${abroad}:section3_row3_text_2${line}`,
      ]),
      ...([4, 5, 6, 7, 8, 9, 10] as const).map((row) => oneLine(`3_row${row}`)),
    ],
    notes: ([6, 7, 8, 9, 10, 11] as const).map(
      (note) => `${abroad}:section3_notes_${note}` as const,
    ),
  },
];

/** Cover outside the USA: fixed rows, with the medical maximum filled in. */
const InternationalCoverageTable = ({ onClose, onWording }: CoverageTableProps) => {
  const { strings } = useTexts();
  const value = useAppSelector(({ newPolicy: { travel } }) => {
    const areAll = (test: (birthday: string) => boolean) =>
      travel.travellers.every(({ birthday }) => test(birthday));
    if (areAll(isOverAge)) return '250,000';
    return areAll((birthday) => isAgeBetween(birthday, 65, 69)) ? '3,000,000' : '5,000,000';
  });
  // Further lines go in as details, which stay beside their limits when a text wraps.
  const rowOf = (lines: Line[]): BenefitRow => {
    const [benefit = '', ...benefits] = lines.map(([key]) => strings(key));
    const [limit = '', ...limits] = lines.map(([, key]) => strings(key, false, { value }));
    if (lines.length === 1) return { benefit, limit };
    return { benefit, limit, benefitDetail: benefits.join('\n'), limitDetail: limits.join('\n') };
  };
  return (
    <BenefitsPopup
      title={strings(`${abroad}:title`)}
      subTitle={strings(`${abroad}:sub_title`)}
      onClose={onClose}
      sections={sectionsAbroad.map(({ number, rows, notes }) => ({
        heading: strings(`${abroad}:section${number}_column_heading_1`),
        limitHeading: number === 1 ? strings(`${abroad}:column_heading_2`) : undefined,
        rows: rows.map(rowOf),
        notes: <Notes notes={notes} onWording={onWording} />,
      }))}
    />
  );
};

/** The benefits of the travel medical plan that is being bought. */
export const UsaCoverageDetailModal = (props: CoverageTableProps) => {
  const isInsideUsa = useAppSelector(({ newPolicy }) => newPolicy.flowType === 'velko-usa-plus');
  return isInsideUsa ? (
    <StateCoverageTable {...props} />
  ) : (
    <InternationalCoverageTable {...props} />
  );
};

export const TripProtectionCoverageDetailModal = StateCoverageTable;
