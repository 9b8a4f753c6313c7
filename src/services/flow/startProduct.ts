import { ProductService } from '@/services/api/productService';
import { TravellerService } from '@/services/api/travellerService';
import { UserService } from '@/services/api/userService';
import type { LegacyFlowLink } from '@/domain/productLines';
import { loadProductSettings } from '@/state/slices/appSettings';
import { updateFlowType, updateProviderIdAndGroupId } from '@/state/slices/newPolicy';
import { updateProductSelected, type SelectedProduct } from '@/state/slices/products';
import { updateProviderDataByProviderName } from '@/state/slices/provider';
import { updateTravellersOnAccount } from '@/state/slices/travellers';
import { updateUserRecord } from '@/state/slices/user';
import { store } from '@/state/store';

/** Makes a product the one being bought. Its screens find the provider's settings and documents. */
export const startProduct = async (product: SelectedProduct, legacy?: LegacyFlowLink) => {
  const { providerId, productGroupId } = product;
  const [{ products, extra }, user, family] = await Promise.all([
    ProductService.productSettings(providerId),
    UserService.retrieve(),
    TravellerService.retrive(),
  ]);
  // Plans and prices depend on everybody's age and address, which may have been changed on another phone. Nobody has changed
  // them on this one meanwhile, under the loading overlay.
  store.dispatch(updateUserRecord(user));
  store.dispatch(updateTravellersOnAccount(family));
  const data = { products, extra };
  const known = store.getState().appSettings.products;
  store.dispatch(loadProductSettings({ ...known, [providerId]: data }));
  store.dispatch(updateProviderDataByProviderName({ providerName: providerId, data }));
  if (legacy) {
    store.dispatch(updateFlowType(legacy.provider));
    store.dispatch(updateProviderIdAndGroupId(providerId, productGroupId));
  }
  store.dispatch(updateProductSelected(product));
};
