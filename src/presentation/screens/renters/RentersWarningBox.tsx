import type { TranslationKey } from '@/config/texts';
import { toPlainText } from '@/domain/markup';
import { Callout } from '@/presentation/components/basics/Callout';
import { Html } from '@/presentation/components/basics/Html';
import { colors } from '@/presentation/theme';
import { useTexts } from '@/state/translation';

/** A warning above a screen's buttons. The text may hold markup. */
export const RentersWarningBox = ({ text }: { text: TranslationKey }) => {
  const { strings } = useTexts();
  return (
    <Callout pointsLeft announcement={toPlainText(strings(text))}>
      <Html text={strings(text)} fontSize={14} lineHeight={20} color={colors.walnut} />
    </Callout>
  );
};
