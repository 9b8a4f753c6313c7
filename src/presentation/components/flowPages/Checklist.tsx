import type { ReactNode } from 'react';
import { View } from 'react-native';
import styled from 'styled-components/native';
import { NumberedLine, QuestionText } from './QuestionText';
import { ReadFirst } from './ReadFirst';
import { canUntick, toggleAnswer, type ChecklistRule } from '@/domain/checklist';
import { AppText } from '@/presentation/components/basics/AppText';
import { CheckButton } from '@/presentation/components/choices/CheckButton';
import { colors, moderateScale } from '@/presentation/theme';

export type Choice = { code: string; label: string };

/** One question of a checklist. */
export type ChecklistSection = {
  text?: string;
  /** Puts a round badge with this number beside the text. */
  badge?: number | string;
  /** A smaller text; "#" starts a line with a dash. */
  subText?: string;
  /** All its answers. The first section's "none of these" goes below the divider; other sections' aren't shown. */
  choices: readonly Choice[];
};

export type ChecklistProps = ChecklistRule & {
  sections: readonly ChecklistSection[];
  ticked: readonly string[];
  onChange: (ticked: string[]) => void;
  /** Rows are cards with a border. */
  cards?: boolean;
  /** The question and its answers are a size larger, and a ticked answer is in medium weight. */
  largeText?: boolean;
  /** The other check boxes are disabled while "none of these" is ticked. */
  noneDisables?: boolean;
  /** Rendered under a ticked row, for a follow-up question or a warning. */
  renderDetail?: (code: string) => ReactNode;
};

const Divider = styled.View`
  height: 2px;
  background-color: ${colors.mercury};
`;

const tickSize = { width: 22, height: 22 };

/** Tickable answers, with "none of these" set apart below a divider. */
export const Checklist = ({
  sections,
  ticked,
  onChange,
  cards,
  largeText,
  noneDisables,
  renderDetail,
  ...rule
}: ChecklistProps) => {
  const { noneCodes = [], choose = 'many' } = rule;
  const isNone = ({ code }: Choice) => noneCodes.includes(code);
  const noneChoices = sections[0]?.choices.filter(isNone) ?? [];
  const isNoneTicked = noneChoices.some(({ code }) => ticked.includes(code));
  const textLook = largeText ? { fontSize: 16, lineHeight: 24 } : { mediumWeight: true };

  const renderRow = (choice: Choice) => {
    const { code, label } = choice;
    const toggle = () => onChange(toggleAnswer(ticked, code, rule));
    return (
      <View key={code}>
        <CheckButton
          isDisabledCheckedRadio
          vibration
          isChecked={ticked.includes(code)}
          isSquare={choose === 'many'}
          isNoBorder={!cards}
          isSelectedHighlight={false}
          iconSize={tickSize}
          disabled={noneDisables && choose === 'many' && isNoneTicked && !isNone(choice)}
          onClickCheck={toggle}
          onClickUncheck={canUntick(code, rule) ? toggle : undefined}
        >
          <AppText
            fontSize={largeText ? 16 : 14}
            lineHeight={20}
            mediumWeight={isNone(choice) || (largeText && ticked.includes(code))}
          >
            {label}
          </AppText>
        </CheckButton>
        {ticked.includes(code) && renderDetail?.(code)}
      </View>
    );
  };

  return (
    <ReadFirst style={{ gap: moderateScale(15) }}>
      {sections.map(({ text, badge, subText, choices }, place) => (
        <View key={place} style={{ gap: moderateScale(10) }}>
          {badge !== undefined && text ? (
            <NumberedLine number={badge} mediumWeight color={colors.greyXDark}>
              {text}
            </NumberedLine>
          ) : (
            !!text && <QuestionText text={text} hashes="dashes" {...textLook} />
          )}
          {!!subText && (
            <QuestionText text={subText} hashes="dashes" fontSize={12} lineHeight={18} />
          )}
          <View>{choices.filter((choice) => !isNone(choice)).map(renderRow)}</View>
        </View>
      ))}
      {noneChoices.length > 0 && <Divider />}
      {noneChoices.map(renderRow)}
    </ReadFirst>
  );
};
