import { useEffect, useEffectEvent } from 'react';
import { Linking } from 'react-native';
import { readLink, type LinkedPlace } from '@/domain/links';
import { findUnreadPurchase } from '@/services/checkout/purchases';

/** The link that started the app counts once, not again for the next customer who signs in. */
let isLaunchLinkRead = false;

/**
 * Hands over every place that a link opens while home exists, and first the cart of a purchase whose answer never came:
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
    if (!isLaunchLinkRead) Linking.getInitialURL().then(follow, () => undefined);
    isLaunchLinkRead = true;
    const arriving = Linking.addEventListener('url', ({ url }) => follow(url));
    return () => arriving.remove();
  }, []);
};
