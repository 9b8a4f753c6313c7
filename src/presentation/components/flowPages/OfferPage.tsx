import type { ReactNode } from 'react';
import { View } from 'react-native';
import { CoveragePage, PricedRows, Section, type CoveragePageProps } from './CoveragePage';
import type { PricedRowsProps } from './CoveragePage/PricedRows';
import type { SectionProps } from './CoveragePage/Section';
import { Inset } from './CoveragePage/styles';
import { canDecline, type OfferRow } from '@/domain/offerRows';
import { NoThanksLink } from '@/presentation/components/buttons/NoThanksLink';
import { usePressGuard } from '@/presentation/hooks/usePressGuard';
import { moderateScale } from '@/presentation/theme';
import { LegacyColors } from '@/presentation/theme/legacyColors';
import { useTexts } from '@/state/translation';

type OfferPageProps<Item extends OfferRow> = CoveragePageProps & {
  /** The section with the tickable rows: its title, the rows and what a press does. */
  offer: Omit<SectionProps, 'children'> & PricedRowsProps<Item>;
  /** Sections between the rows and "No thanks", such as `ReferenceNotes`. */
  notes?: ReactNode;
  /** Small print under "No thanks". */
  footer?: ReactNode;
  /** Puts the notes, "No thanks" and the footer on light grey. */
  hasGreyEnd?: boolean;
  /** Runs for "No thanks". Default: `onContinue`. */
  onDecline?: () => void;
};

// Reaches over the page's last gap, and fills a page that is shorter than the screen.
const greyEnd = {
  flexGrow: 1,
  marginBottom: moderateScale(-10),
  paddingBottom: moderateScale(10),
  backgroundColor: LegacyColors.alabaster,
};

/**
 * Offers optional cover: a coverage page with tickable priced rows and a "No thanks" link, which is disabled while any
 * row is ticked. `children` are sections above the rows. The caption is "Optional Coverage" unless there is a ribbon.
 */
export const OfferPage = <Item extends OfferRow>({
  offer: { title, titleParams, onInfo, heading, ...rows },
  notes,
  footer,
  hasGreyEnd,
  onDecline,
  children,
  ...page
}: OfferPageProps<Item>) => {
  const { strings } = useTexts();
  const decline = usePressGuard(onDecline ?? page.onContinue);
  const isDeclinable = canDecline(rows.rows);
  return (
    <CoveragePage caption={page.ribbon ? undefined : 'ca:p:optional_coverage'} {...page}>
      {children}
      <Section title={title} titleParams={titleParams} onInfo={onInfo} heading={heading}>
        <PricedRows isExtra period={page.period} {...rows} />
      </Section>
      <View style={hasGreyEnd && greyEnd}>
        {notes}
        <Inset style={{ paddingTop: 0 }}>
          <NoThanksLink
            text={strings('button:no_thanks')}
            disabled={!isDeclinable}
            color={isDeclinable ? LegacyColors.pink : LegacyColors.greyLight}
            onClick={decline}
            style={{ alignSelf: 'flex-end' }}
          />
          {footer}
        </Inset>
      </View>
    </CoveragePage>
  );
};
