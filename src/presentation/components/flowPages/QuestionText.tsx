import { View } from 'react-native';
import styled from 'styled-components/native';
import { AppText, type AppTextProps } from '@/presentation/components/basics/AppText';
import { BulletText } from '@/presentation/components/basics/BulletText';
import { colors, moderateScale } from '@/presentation/theme';
import { LegacyColors } from '@/presentation/theme/legacyColors';

const badgeSize = moderateScale(26);

const Row = styled.View`
  flex-direction: row;
  gap: ${moderateScale(10)}px;
`;

const Badge = styled.View`
  width: ${badgeSize}px;
  height: ${badgeSize}px;
  border-radius: ${badgeSize / 2}px;
  align-items: center;
  justify-content: center;
  background-color: ${colors.mercury};
`;

const Line = (props: AppTextProps) => (
  <AppText fontSize={14} lineHeight={20} color={LegacyColors.greyMedium} {...props} />
);

/** A text beside its number in a round grey badge. */
export const NumberedLine = ({ number, ...text }: AppTextProps & { number: number | string }) => (
  <Row>
    <Badge>
      <Line lineHeight={18}>{number}</Line>
    </Badge>
    <Line {...text} style={{ flex: 1, paddingTop: moderateScale(3) }} />
  </Row>
);

type QuestionTextProps = Omit<AppTextProps, 'children'> & {
  text: string;
  /** What "#" makes of the items that follow it. */
  hashes?: 'numbers' | 'dashes';
};

/**
 * An insurer's text with its list marks. "*" starts a bullet. "#" starts a numbered item, and the text before the first
 * is left out; with `hashes="dashes"` it starts a line with a dash instead.
 */
export const QuestionText = ({ text, hashes = 'numbers', ...look }: QuestionTextProps) => {
  if (hashes === 'dashes') return <Line {...look}>{text.replace(/\s*#/g, '\n-').trim()}</Line>;
  const isNumbered = text.includes('#');
  const [lead, ...items] = text.split(isNumbered ? '#' : '*').map((part) => part.trim());
  return (
    <View style={{ gap: moderateScale(12) }}>
      {!isNumbered && Boolean(lead) && <Line {...look}>{lead}</Line>}
      {items.map((item, place) =>
        isNumbered ? (
          <NumberedLine key={place} number={place + 1} {...look}>
            {item}
          </NumberedLine>
        ) : (
          <BulletText key={place}>
            <Line {...look}>{item}</Line>
          </BulletText>
        ),
      )}
    </View>
  );
};
