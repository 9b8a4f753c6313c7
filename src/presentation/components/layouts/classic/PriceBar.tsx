import styled from 'styled-components/native';
import { buttonHeight, StickyButton, type StickyButtonProps } from './StickyButton';
import { AppText } from '@/presentation/components/basics/AppText';
import { LegacyColors } from '@/presentation/theme/legacyColors';
import { useAppSelector } from '@/state/hooks';
import { useMoney } from '@/state/rules/money';
import { useTexts } from '@/state/translation';

const Halves = styled.View`
  width: 100%;
  flex-direction: row;
  align-items: flex-end;
`;

const PriceHalf = styled.View`
  width: 50%;
  height: ${buttonHeight}px;
  align-items: center;
  justify-content: center;
  background-color: ${LegacyColors.darkPink};
`;

const ButtonHalf = styled.View`
  width: 50%;
`;

const Price = styled(AppText).attrs({ lightWeight: true, color: LegacyColors.white })``;

type PriceBarProps = Pick<StickyButtonProps, 'onClick' | 'disabled'> & {
  /** As `convertToCurrency` writes it. */
  price: string;
  /** What the price is for, such as " / mo". */
  suffix?: string;
};

/** The current price on the left and "Continue" on the right. */
export const PriceBar = ({ price, suffix, ...button }: PriceBarProps) => {
  const { strings } = useTexts();
  const { getCurrencyBasePortion, getDecimalSeparator, getCurrencyDecimalPortion } = useMoney();
  const isFrench = useAppSelector((state) =>
    state.internationalization.languages.activeLanguage.startsWith('fr'),
  );
  const amount = price.replace('$', '');
  return (
    <Halves>
      <PriceHalf testID="price-bar">
        <Price
          aria-live="polite"
          aria-label={price + (suffix ?? '')}
          fontSize={30}
          lineHeight={34}
          textAlign="center"
        >
          {!isFrench && '$ '}
          {getCurrencyBasePortion(amount)}
          {getDecimalSeparator()}
          <Price fontSize={15}>{getCurrencyDecimalPortion(amount)}</Price>
          {isFrench && '$'}
          <Price fontSize={15}>{suffix}</Price>
        </Price>
      </PriceHalf>
      <ButtonHalf>
        <StickyButton {...button} text={strings('button:continue')} />
      </ButtonHalf>
    </Halves>
  );
};
