import { View } from 'react-native';
import type { TranslationKey } from '@/config/texts';
import { BulletText } from '@/presentation/components/basics/BulletText';
import { Html, type HtmlProps } from '@/presentation/components/basics/Html';
import { colors, moderateScale } from '@/presentation/theme';
import { useTexts } from '@/state/translation';

const heading = {
  role: 'heading',
  mediumWeight: true,
  lineHeight: 24,
  style: { marginTop: moderateScale(8) },
} as const;

const looks = {
  title: { ...heading, fontSize: 18, color: colors.greyXDark },
  pinkTitle: { ...heading, fontSize: 16, color: colors.pink },
  strong: { mediumWeight: true, color: colors.greyXDark },
  pink: { color: colors.pink },
  text: {},
  bullet: {},
  indented: { style: { marginLeft: moderateScale(10) } },
  doublyIndented: { style: { marginLeft: moderateScale(20) } },
} satisfies Record<string, Omit<HtmlProps, 'text'>>;

/** One paragraph: how it looks and its text. A second text follows on the same line, and the first is then in bold. */
export type InfoRow = readonly [
  look: keyof typeof looks,
  text: TranslationKey,
  rest?: TranslationKey,
];

/** The content of a long `InfoPopup`, from a list of paragraphs. Their texts may hold markup. */
export const InfoRows = ({ rows }: { rows: readonly InfoRow[] }) => {
  const { strings } = useTexts();

  const textOf = ([, text, rest]: InfoRow) => {
    if (!rest) return strings(text);
    const space = strings(rest).startsWith(',') ? '' : ' ';
    return `<bold>${strings(text)}</bold>${space}${strings(rest)}`;
  };

  return (
    <View style={{ gap: moderateScale(8) }}>
      {rows.map((row) => {
        const [look, key] = row;
        const paragraph = (
          <Html
            key={key}
            text={textOf(row)}
            fontSize={14}
            lineHeight={20}
            color={colors.greyMidDarkMedium}
            {...looks[look]}
          />
        );
        return look === 'bullet' ? (
          <BulletText key={key} fontSize={14}>
            {paragraph}
          </BulletText>
        ) : (
          paragraph
        );
      })}
    </View>
  );
};
