import { useEffect, useEffectEvent } from 'react';
import { Linking } from 'react-native';
import { readLink, type LinkedPlace } from '@/domain/links';

/** The link that started the app counts once, not again for the next customer who signs in. */
let isLaunchLinkRead = false;

/** Hands over every place that a link opens while home exists. */
export const useLinks = (visit: (place: LinkedPlace) => void) => {
  const follow = useEffectEvent((link: string | null) => {
    const place = readLink(link);
    if (place) visit(place);
  });
  useEffect(() => {
    if (!isLaunchLinkRead) Linking.getInitialURL().then(follow, () => undefined);
    isLaunchLinkRead = true;
    const arriving = Linking.addEventListener('url', ({ url }) => follow(url));
    return () => arriving.remove();
  }, []);
};
