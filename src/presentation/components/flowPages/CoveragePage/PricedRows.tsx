import { useState } from 'react';
import { View } from 'react-native';
import styled from 'styled-components/native';
import { CenteredLink, Row } from './styles';
import { usePeriodSuffix, type PricePeriod } from './usePeriodSuffix';
import { collapsedRows, type OfferRow } from '@/domain/offerRows';
import { AppText } from '@/presentation/components/basics/AppText';
import { Icon } from '@/presentation/components/basics/Icon';
import { RecommendedBadge } from '@/presentation/components/basics/RecommendedBadge';
import { CheckButton } from '@/presentation/components/choices/CheckButton';
import { colors, moderateScale } from '@/presentation/theme';
import { useMoney } from '@/state/rules/money';
import { useTexts } from '@/state/translation';

const Content = styled(Row)`
  padding: ${moderateScale(12)}px ${moderateScale(15)}px ${moderateScale(12)}px 0;
`;

export type PricedRowsProps<Item extends OfferRow> = {
  rows: readonly Item[];
  /** Called on a press of an unticked row. The tick itself only ever follows `isTicked`. */
  onTick: (row: Item) => void;
  /** Called on a press of a ticked row. Without it the rows act as radio buttons. */
  onUntick?: (row: Item) => void;
  /** Square boxes without a card, for rows of people. Default: round boxes on cards, for amounts. */
  isSquare?: boolean;
  /** The labels' font size; 16 by default. */
  labelSize?: number;
  /** Writes "+ " before each price. */
  isExtra?: boolean;
  period?: PricePeriod;
  hidesCents?: boolean;
  hasDiagonalBadge?: boolean;
  /** Shows only this many rows until "View more options" is pressed. */
  collapsedCount?: number;
};

/** Tickable rows with a label on the left and a price on the right. Put them in a `Section`. */
export const PricedRows = <Item extends OfferRow>({
  rows,
  onTick,
  onUntick,
  isSquare,
  labelSize = 16,
  isExtra,
  period,
  hidesCents,
  hasDiagonalBadge,
  collapsedCount = rows.length,
}: PricedRowsProps<Item>) => {
  const { strings } = useTexts();
  const { convertToCurrency } = useMoney();
  const suffix = usePeriodSuffix(period);
  const [isExpanded, setExpanded] = useState(false);

  const priceText = (price: number) =>
    (isExtra ? '+ ' : '') +
    convertToCurrency(price, { maximumFractionDigits: hidesCents ? 0 : 2 }) +
    suffix;

  return (
    <View>
      {(isExpanded ? rows : collapsedRows(rows, collapsedCount)).map((row) => (
        <View key={row.id}>
          <CheckButton
            isChecked={row.isTicked}
            isDisabledCheckedRadio
            isSquare={isSquare}
            isNoBorder={isSquare}
            isSelectedHighlight={!isSquare}
            disabled={row.isDisabled || row.isCovered}
            disabledOpacity={row.isCovered ? 1 : undefined}
            vibration
            style={isSquare && { marginHorizontal: -15 }}
            onClickCheck={() => onTick(row)}
            onClickUncheck={onUntick && (() => onUntick(row))}
          >
            <Content>
              <AppText
                fontSize={labelSize}
                lineHeight={20}
                mediumWeight
                style={{ flex: 1, opacity: row.isCovered ? 0.4 : 1 }}
              >
                {row.label}
                {row.remark && (
                  <AppText fontSize={8} mediumWeight>
                    {`  ${row.remark.toUpperCase()}`}
                  </AppText>
                )}
              </AppText>
              {row.isCovered && (
                <AppText fontSize={12} color={colors.jungleGreen}>
                  {strings('life:select_insurers:p:insured')}
                </AppText>
              )}
              {row.price !== undefined && (
                <AppText fontSize={14} mediumWeight={row.isTicked}>
                  {priceText(row.price)}
                </AppText>
              )}
            </Content>
          </CheckButton>
          {row.badge && (
            <RecommendedBadge text={row.badge} isOverCard isDiagonal={hasDiagonalBadge} />
          )}
        </View>
      ))}
      {collapsedCount < rows.length && (
        <CenteredLink aria-expanded={isExpanded} onPress={() => setExpanded(!isExpanded)}>
          <AppText fontSize={14}>
            {strings(isExpanded ? 'p:view_less_options' : 'p:view_more_options')}
          </AppText>
          <Icon
            name="arrowdownpink"
            width={16}
            height={8}
            style={isExpanded && { transform: [{ rotate: '180deg' }] }}
          />
        </CenteredLink>
      )}
    </View>
  );
};
