import { createLinks } from './createLinks';

test.each([
  ['dial', '+1 (800) 555-0103', 'tel:+18005550103'],
  ['dial', '*800 555-0113', 'tel:*8005550113'],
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
