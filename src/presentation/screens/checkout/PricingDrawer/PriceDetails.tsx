import { Product } from './Product';
import { Spacer } from '@/presentation/components/basics/Spacer';
import type { SummaryPricingDetails } from '@/domain/checkout/quoteSummary';
import { useTexts } from '@/state/translation';

/** What all policies cost together, and what is due today. */
export const PriceDetails = ({ pricingDetails }: { pricingDetails: SummaryPricingDetails }) => {
  const { strings } = useTexts();
  const { premium, salesTax, giftCard, customField, total } = pricingDetails;
  return (
    <>
      <Spacer height={10} />
      <Product title={strings('life:quote_summary:p:premium')} value={premium} />
      <Product title={strings('quote_summary:p:sale_tax')} value={salesTax} />
      <Product
        title={strings('life:quote_summary:p:credits_redeemed')}
        value={giftCard}
        iconName="tickgreen"
      />
      {customField.map(({ id, title, value }) => (
        <Product key={id} title={title} value={value} />
      ))}
      <Product title={strings('life:quote_summary:p:due_today')} value={total} fontBold />
    </>
  );
};
