import { Fragment } from 'react';
import { Product } from './Product';
import { HorizontalLine } from '@/presentation/components/basics/LineHorizontal';
import { Spacer } from '@/presentation/components/basics/Spacer';
import { productNameOf } from '@/domain/checkout/products';
import type { SummaryPricingDetails } from '@/domain/checkout/quoteSummary';
import { useAppSelector } from '@/state/hooks';

export const Policies = ({ policies = [] }: Pick<SummaryPricingDetails, 'policies'>) => {
  const providers = useAppSelector((state) => state.provider.provider);
  return policies.map(({ id, providerId, productGroup = [], customField }) => (
    <Fragment key={id}>
      <Spacer height={5} />
      {productGroup.map((product, place) => (
        <Product
          key={place}
          title={productNameOf(providers, providerId, product.id)}
          value={product.price}
        />
      ))}
      {customField.map((field) => (
        <Product key={field.id} title={field.title} value={field.value} />
      ))}
      <Spacer height={5} />
      <HorizontalLine />
    </Fragment>
  ));
};
