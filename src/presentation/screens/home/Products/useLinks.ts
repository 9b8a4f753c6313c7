import { useEffect, useEffectEvent } from 'react';
import { readLink, type LinkedPlace } from '@/domain/links';
import { links } from '@/platform/links';
import { findUnreadPurchase } from '@/services/checkout/purchases';

/** The link that started the app counts once, not again for the next customer who signs in. */
let isLaunchLinkRead = false;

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
