import { API } from '@/services/http/endpoints';
import { HttpClient } from '@/services/http/httpClient';
import { productLinesOf } from '@/config/productLines';
import type { ProductEligibility } from '@/domain/eligibility';
import type { ProductSettings } from '@/domain/serverSettings';
import { store } from '@/state/store';

export const ProductService = {
  /** Comes with the app; no call is made. */
  productLine: async () => productLinesOf(store.getState().settings.countryResidence),
  productSettings: (providerId: string) =>
    HttpClient.get<ProductSettings>(API.GET_PRODUCT_SETTINGS(providerId)),
  userProductEligibility: () => HttpClient.get<ProductEligibility>(API.GET_ELIGIBLE_PRODUCT),
};
