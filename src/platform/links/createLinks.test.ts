import { Linking } from 'react-native';
import { createLinks } from './createLinks';
import { links } from './index';

test.each([
  ['dial', '+1 (800) 555-0103', 'tel:+18005550103'],
  ['dial', '*800 5550-0113', 'tel:+80055500113'],
  ['dial', '', undefined],
  ['mail', ' help@velko.example', 'mailto:help@velko.example'],
  ['mail', 'a@b.example?bcc=c', 'mailto:a@b.example%3Fbcc%3Dc'],
  ['openPage', 'https://velko.example/a?b=c', 'https://velko.example/a?b=c'],
  ['openPage', 'javascript:alert(1)', undefined],
] as const)('%s "%s" opens %s', async (action, target, url) => {
  const openURL = jest.fn(async (_url: string) => {});
  expect(await createLinks(openURL)[action](target)).toBe(url !== undefined);
  expect(openURL.mock.calls[0]?.[0]).toBe(url);
});

test('a phone that has no app for the link gives false', async () => {
  const links = createLinks(() => Promise.reject(new Error('No activity found')));
  expect(await links.dial('911')).toBe(false);
});

test.each([
  ['a customer who cancelled', true],
  ['a phone that can’t', false],
])('an iPhone reports a call that failed by %s', async (_, canCall) => {
  const open = jest.spyOn(Linking, 'openURL').mockRejectedValue(new Error('Unable to open URL'));
  jest.spyOn(Linking, 'canOpenURL').mockResolvedValue(canCall);
  expect(await links.dial('+1 800 555-0103', { keepFormatting: true })).toBe(canCall);
  expect(open).toHaveBeenCalledWith('tel:+1%20800%20555-0103');
});
