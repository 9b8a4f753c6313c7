import type { TranslationKey } from '@/config/texts';
import { alert } from '@/platform/alert';
import { links } from '@/platform/links';
import { strings } from '@/state/translation';

/** An alert rather than a toast: it shows over modals, and stays while the customer notes the number down. */
const alertOnFailure = (opening: Promise<boolean>, title: TranslationKey, message?: string) =>
  void opening.then((opened) => {
    if (!opened) alert.show({ title: strings(title), message, button: strings('button:got_it') });
  });

/** Opens another app from a button. If the phone has none for it, an alert says so and shows the number or address. */
export const openLink = {
  dial: (...call: Parameters<typeof links.dial>) =>
    alertOnFailure(links.dial(...call), 'link_failed:dial', call[0]),
  mail: (address: string) => alertOnFailure(links.mail(address), 'link_failed:mail', address),
  page: (address: string) => alertOnFailure(links.openPage(address), 'link_failed:page', address),
  settings: () => alertOnFailure(links.openSettings(), 'link_failed:settings'),
};
