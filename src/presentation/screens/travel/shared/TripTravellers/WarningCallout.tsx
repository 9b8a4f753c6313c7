/*
 * Turns a hindrance into a greeting with the customer's first name, a reason and, where the table
 * has one, a link that calls `onDescription`.
 */
import { AppText } from '@/presentation/components/basics/AppText';
import { Callout } from '@/presentation/components/basics/Callout';
import { InlineLink } from '@/presentation/components/basics/InlineLink';
import { colors } from '@/presentation/theme';
import type { TranslationKey } from '@/config/texts';
import type { Hindrance } from '@/domain/travellers/selection';
import { useAppSelector } from '@/state/hooks';
import { useTexts } from '@/state/translation';

/**
 * The order matters: greeting, reason, then the optional link. `satisfies` makes a `Hindrance`
 * without texts a type error. Only `pandemicFamily` has a link, so `onDescription` is never called
 * for the other two.
 */
const texts = {
  threeAdults: ['select_travellers_usa:p:hi_text', 'select_travellers_usa:p:warning_18_text'],
  olderCompanion: ['select_travellers_usa:p:hi_text', 'select_travellers_usa:p:warning_text'],
  pandemicFamily: [
    'select_travellers_covid:p:hi_text',
    'select_travellers_covid:p:warning_text',
    'select_travellers_covid:p:familyplan_text',
  ],
} satisfies Record<Hindrance, [TranslationKey, TranslationKey, TranslationKey?]>;

type WarningCalloutProps = { hindrance: Hindrance; onDescription: () => void };

/** Points at the button below and says why it doesn't work. */
export const WarningCallout = ({ hindrance, onDescription }: WarningCalloutProps) => {
  const { strings } = useTexts();
  const firstName = useAppSelector((state) => state.user.firstName);
  // Widened to a plain array because the two-item entries have no third element to destructure.
  // The price is that each item may be undefined, hence the checks below.
  const [greeting, reason, link]: (TranslationKey | undefined)[] = texts[hindrance];
  // The announcement carries the reason alone, without the greeting or the link.
  return (
    <Callout announcement={reason ? strings(reason) : ''}>
      <AppText fontSize={14} lineHeight={20} mediumWeight>
        {greeting && strings(greeting, false, { firstName })}
      </AppText>
      <AppText fontSize={14} lineHeight={20}>
        {reason && strings(reason)}
        {link && (
          <>
            {' '}
            <InlineLink color={colors.greyXDark} onPress={onDescription}>
              {strings(link)}
            </InlineLink>
            .
          </>
        )}
      </AppText>
    </Callout>
  );
};
