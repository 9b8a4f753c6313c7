import type { Customer } from './journey';
import type { Name } from './texts';

/** Taps a control and returns the address that the app handed to the phone. */
export const addressOpenedBy = async (
  { page, tap, find }: Customer,
  name: Name,
  role: 'button' | 'link' = 'button',
) => {
  await page.evaluate(() => {
    delete document.body.dataset.opened;
    window.open = (url) => {
      document.body.dataset.opened = String(url);
      return null;
    };
  });
  await tap(find(role, name).first());
  return page.locator('body[data-opened]').getAttribute('data-opened');
};
