import { useEffect, useEffectEvent } from 'react';
import { readLink, type LinkedPlace } from '@/domain/links';
import { links } from '@/platform/links';
import { isAndroid } from '@/presentation/theme/device';
import { findUnreadPurchase } from '@/services/checkout/purchases';
import { store } from '@/state/store';

/** Whether this is the cart or the product that the customer is busy with. `page` is the one they see. */
export const isChosen = (place: LinkedPlace, page?: string) => {
  const { payment, products } = store.getState();
  if ('cart' in place) return payment.shoppingCart.id === place.cart;
  // Once a product is bought, the link is for the next one.
  if ('tab' in place || page === 'finished-purchase') return false;
  const chosen = products.productLineFlowSelected;
  return (
    chosen?.productLineFlowID === place.product.line && chosen.productLineID === place.product.flow
  );
};

/** The link that started the app counts once, not again for the next customer who signs in. */
let isLaunchLinkRead = false;

/**
 * Android can end the activity while our code lives on, and a link can then start the next one. An iPhone would only give
 * the old link again.
 */
export const activityEnded = () => {
  if (isAndroid) isLaunchLinkRead = false;
};

/**
 * Calls `visit` for every link that arrives while home is mounted, and first for the cart of a purchase without a reply:
 * the customer must learn whether it was bought.
 */
export const useLinks = (visit: (place: LinkedPlace) => void) => {
  const follow = useEffectEvent((link: string | null) => {
    const place = readLink(link);
    if (place) visit(place);
  });
  const showCutOffPurchase = useEffectEvent(() => {
    const cart = findUnreadPurchase();
    if (cart) visit({ cart });
  });
  useEffect(() => {
    showCutOffPurchase();
    if (!isLaunchLinkRead) void links.getLaunchLink().then((link) => follow(link));
    isLaunchLinkRead = true;
    return links.onLink((link) => follow(link));
  }, []);
};
