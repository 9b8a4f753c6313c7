import { NumberBadge, Row } from './styles';
import { AppText, type AppTextProps } from '@/presentation/components/basics/AppText';
import { colors } from '@/presentation/theme';

const Line = (props: AppTextProps) => (
  <AppText fontSize={14} lineHeight={20} color={colors.purpleGrey} {...props} />
);

/** "# " before each item makes a numbered list, "* " a plain one; a text without them is a paragraph. */
export const TextList = ({ text }: { text: string }) => {
  const mark = ['# ', '* '].find((candidate) => text.includes(candidate));
  if (!mark) return <Line>{text}</Line>;
  return text
    .replace(mark, '')
    .split(mark)
    .map((item, index) => (
      <Row key={index}>
        {mark === '# ' && (
          <NumberBadge>
            <Line lineHeight={18}>{index + 1}</Line>
          </NumberBadge>
        )}
        <Line style={{ flex: 1 }}>{item.replace(/[\r\n]/g, '').trim()}</Line>
      </Row>
    ));
};
