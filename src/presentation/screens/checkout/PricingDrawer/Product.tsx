import { Flexible, Row } from '@/presentation/screens/checkout/parts/styles';
import { useSummaryText } from '@/presentation/screens/checkout/parts/useSummaryText';
import { AppText } from '@/presentation/components/basics/AppText';
import { Icon } from '@/presentation/components/basics/Icon';
import { moderateScale } from '@/presentation/theme';
import type { IconName } from '@/presentation/assets/icons';
import type { SummaryValue } from '@/domain/checkout/quoteSummary';
import type { I18nText } from '@/domain/texts';
import { useTexts } from '@/state/translation';

type ProductProps = {
  title: I18nText;
  value: SummaryValue;
  fontBold?: boolean;
  iconName?: IconName;
};

/** One line of the bill; what costs nothing has none. */
export const Product = ({ title, value, fontBold, iconName }: ProductProps) => {
  const { i18n } = useTexts();
  const name = i18n(title);
  const text = useSummaryText()(value);
  if (!name || !text) return null;
  return (
    <Row style={{ minHeight: moderateScale(30) }}>
      <Flexible style={{ flexDirection: 'row', alignItems: 'center', columnGap: moderateScale(5) }}>
        <AppText fontSize={14} mediumWeight={fontBold} style={{ flexShrink: 1 }}>
          {name}
        </AppText>
        {iconName && <Icon name={iconName} width={12} height={12} resizeMode="contain" />}
      </Flexible>
      <AppText fontSize={14} mediumWeight={fontBold}>
        {text}
      </AppText>
    </Row>
  );
};
