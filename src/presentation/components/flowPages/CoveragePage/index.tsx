import type { ReactNode } from 'react';
import { Ribbon } from './Ribbon';
import { Heading, Inset } from './styles';
import { usePeriodSuffix, type PricePeriod } from './usePeriodSuffix';
import type { TranslationKey } from '@/config/texts';
import { atLeastMinimum } from '@/domain/shownPrices';
import type { IconName } from '@/presentation/assets/icons';
import { AppText } from '@/presentation/components/basics/AppText';
import { Icon } from '@/presentation/components/basics/Icon';
import { ScreenTitle } from '@/presentation/components/basics/ScreenTitle';
import { Spacer } from '@/presentation/components/basics/Spacer';
import { ReadFirst } from '@/presentation/components/flowPages/ReadFirst';
import { PricedFlowLayout } from '@/presentation/components/layouts/classic/PricedFlowLayout';
import { useBackAction } from '@/presentation/hooks/useBackAction';
import { useLeaveFlow } from '@/presentation/hooks/useLeaveFlow';
import { moderateScale } from '@/presentation/theme';
import { LegacyColors } from '@/presentation/theme/legacyColors';
import { useMoney } from '@/state/rules/money';
import { useTexts } from '@/state/translation';

export { Benefits, CoveredTabs, Exclusions, SeeAllLink, type BenefitCard } from './CoveredTabs';
export { InsuredPeople } from './InsuredPeople';
export { PricedRows } from './PricedRows';
export { Section, SectionTitle } from './Section';
export { Inset, Row } from './styles';
export { LeadText, Note, NoteWithLink, ReferenceNotes } from './texts';

export type CoveragePageProps = {
  title?: TranslationKey;
  /** Small capitals under the title, such as "Optional Coverage". */
  caption?: TranslationKey;
  /** Shown above the title, in place of the logo. */
  icon?: IconName;
  /** What doesn't scroll away: the whole heading, or only its icon, which then stands in the navigation bar. */
  pinned?: 'heading' | 'icon';
  /** A yellow ribbon under the title, such as "Limited time offer". */
  ribbon?: TranslationKey;
  /** What stands under the title: a `LeadText`, and any links that belong to it. */
  lead?: ReactNode;
  /**
   * The amount on the price bar, which never shows less than the minimum price. Undefined while nothing with a price is
   * chosen: then Continue stands alone, disabled.
   */
  total: number | undefined;
  /** Shows a total under the minimum price as it is. */
  showsExactTotal?: boolean;
  /** Adds " / mo" or " / yr" to the total. */
  period?: PricePeriod;
  onContinue: () => void;
  isContinueDisabled?: boolean;
  /** Runs for the arrow, system back and the swipe. Default: one screen back. */
  onBack?: () => void;
  /** Runs for the close button. Default: asks, then closes the flow. */
  onClose?: () => void;
  /** The page's sections, in any order. Wrap content of your own in a `Section`. */
  children?: ReactNode;
};

/**
 * Presents a product and its price: title, lead text, sections, and the price bar with Continue.
 *
 * ```tsx
 * <CoveragePage title="…" lead={<LeadText text={…} />} total={total} onContinue={quote}>
 *   <InsuredPeople title="…" people={people} />
 *   <CoveredTabs covered={<Benefits … />} notCovered={<Exclusions … />} … />
 *   <ReferenceNotes notes={['…']} />
 * </CoveragePage>
 * ```
 */
export const CoveragePage = ({
  title,
  caption,
  icon,
  pinned,
  ribbon,
  lead,
  total,
  showsExactTotal,
  period,
  onContinue,
  isContinueDisabled,
  onBack,
  onClose,
  children,
}: CoveragePageProps) => {
  const { strings } = useTexts();
  const { convertToCurrency } = useMoney();
  const suffix = usePeriodSuffix(period);
  const goBack = useBackAction(onBack);
  const leaveFlow = useLeaveFlow();

  const heading = (
    <Heading style={pinned === 'heading' && { paddingBottom: moderateScale(8) }}>
      {icon && pinned !== 'icon' && (
        <Icon name={icon} width={34} height={34} resizeMode="contain" />
      )}
      {title && <ScreenTitle style={{ textAlign: 'center' }}>{strings(title)}</ScreenTitle>}
      {caption && (
        <AppText fontSize={10} mediumWeight color={LegacyColors.blueLight} textAlign="center">
          {strings(caption, true)}
        </AppText>
      )}
    </Heading>
  );

  return (
    <ReadFirst style={{ flex: 1 }}>
      <PricedFlowLayout
        contentScrolls
        noHorizontalPadding
        navHasLogo={!icon}
        navIcon={pinned === 'icon' ? icon : undefined}
        header={pinned === 'heading' && heading}
        navBackAction={goBack}
        navCloseAction={onClose ?? leaveFlow}
        fixedButtonTextWithPrice={
          total === undefined
            ? undefined
            : convertToCurrency(showsExactTotal ? total : atLeastMinimum(total))
        }
        fixedButtonSuffixText={suffix}
        fixedButtonText={strings('button:continue')}
        fixedButtonAction={onContinue}
        fixedButtonDisabled={isContinueDisabled || total === undefined}
      >
        {pinned !== 'heading' && heading}
        {ribbon && <Ribbon text={strings(ribbon, true)} />}
        {lead && <Inset>{lead}</Inset>}
        {children}
        <Spacer height={10} />
      </PricedFlowLayout>
    </ReadFirst>
  );
};
