import { TravellerService } from '@/services/api/travellerService';
import { UserService } from '@/services/api/userService';
import { loadProviderSettings } from '@/services/flow/providerSettings';
import { readIfPossible } from '@/services/http/httpClient';
import type { LegacyFlowLink } from '@/domain/productLines';
import { updateFlowType, updateProviderIdAndGroupId } from '@/state/slices/newPolicy';
import { updateProductSelected, type SelectedProduct } from '@/state/slices/products';
import { updateTravellersOnAccount } from '@/state/slices/travellers';
import { updateUserRecord } from '@/state/slices/user';
import { store } from '@/state/store';

/** Makes a product the one being bought. Its screens find the provider's settings and documents. */
export const startProduct = async (product: SelectedProduct, legacy?: LegacyFlowLink) => {
  const { providerId, productGroupId } = product;
  const [user, family] = await Promise.all([
    readIfPossible(UserService.retrieve),
    readIfPossible(TravellerService.retrive),
    loadProviderSettings(providerId),
  ]);
  // Plans and prices depend on everybody's age and address, which may have been changed on another phone. Nobody has changed
  // them on this one meanwhile, under the loading overlay.
  if (user) store.dispatch(updateUserRecord(user));
  if (family) store.dispatch(updateTravellersOnAccount(family));
  if (legacy) {
    store.dispatch(updateFlowType(legacy.provider));
    store.dispatch(updateProviderIdAndGroupId(providerId, productGroupId));
  }
  store.dispatch(updateProductSelected(product));
};
