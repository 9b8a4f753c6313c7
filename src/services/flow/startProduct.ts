import { ProductService } from '@/services/api/productService';
import { UserService } from '@/services/api/userService';
import type { LegacyFlowLink } from '@/domain/productLines';
import { loadProductSettings } from '@/state/slices/appSettings';
import { updateFlowType, updateProviderIdAndGroupId } from '@/state/slices/newPolicy';
import { updateProductSelected, type SelectedProduct } from '@/state/slices/products';
import { updateProviderDataByProviderName } from '@/state/slices/provider';
import { updateUserRecord } from '@/state/slices/user';
import { store } from '@/state/store';

/** Makes a product the one being bought. Its screens find the provider's settings and documents. */
export const startProduct = async (product: SelectedProduct, legacy?: LegacyFlowLink) => {
  const { providerId, productGroupId } = product;
  const [{ products, extra }, user] = await Promise.all([
    ProductService.productSettings(providerId),
    UserService.retrieve(),
  ]);
  // Plans and prices depend on the home address, which may have been changed on another phone.
  store.dispatch(updateUserRecord(user));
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
