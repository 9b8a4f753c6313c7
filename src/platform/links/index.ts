import { Linking, Platform } from 'react-native';
import { push } from '../push';
import { createLinks } from './createLinks';
import type { Links } from './types';

const usualLinks = createLinks(async (url) => {
  // Before iOS 17, an iPhone refuses an address with blanks, which telephone numbers have.
  const address = url.replaceAll(' ', '%20');
  try {
    await Linking.openURL(address);
  } catch (error) {
    // An iPhone asks before it calls, and reports a customer's "Cancel" as a failure.
    if (Platform.OS !== 'ios' || !(await Linking.canOpenURL(address))) throw error;
  }
});

export const links: Links = {
  ...usualLinks,
  getLaunchLink: async () => (await usualLinks.getLaunchLink()) ?? push.getLaunchLink(),
};
