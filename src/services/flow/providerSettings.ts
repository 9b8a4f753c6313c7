/*
 * Fetches one provider's settings and stores the same `data` in both the product settings and the
 * provider slice; if the fetch rejects, neither is touched.
 */
import { ProductService } from '@/services/api/productService';
import { loadProductSettings } from '@/state/slices/appSettings';
import { updateProviderDataByProviderName } from '@/state/slices/provider';
import { store } from '@/state/store';

/** Loads a provider's settings, which also name its documents. */
export const loadProviderSettings = async (providerId: string) => {
  const { products, extra } = await ProductService.productSettings(providerId);
  const data = { products, extra };
  // Read after the `await`, so settings that another call stored meanwhile are kept.
  const known = store.getState().appSettings.products;
  store.dispatch(loadProductSettings({ ...known, [providerId]: data }));
  store.dispatch(updateProviderDataByProviderName({ providerName: providerId, data }));
};
