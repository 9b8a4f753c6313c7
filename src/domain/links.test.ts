import { readLink } from './links';

test.each([
  ['velko://shopping-cart/123', { cart: 123 }],
  ['https://app.velko.example/fr/shopping-cart/42?x=1', { cart: 42 }],
  ['velko://shopping-cart/', undefined],
  ['velko://shopping-cart/abc', undefined],
  [`velko://shopping-cart/${'9'.repeat(25)}`, undefined],
  ['velko://tab/my-policies', { tab: 'my-policies' }],
  ['https://app.velko.example/tab/contact', { tab: 'contact' }],
  ['velko://tab/constructor', undefined],
  [
    'velko://product/TRAVEL_INSURANCE/TUGO-single_trip',
    { product: { line: 'TRAVEL_INSURANCE', flow: 'TUGO-single_trip' } },
  ],
  [
    'https://app.velko.example/product/LIFE_INSURANCE/TEACHERS_LIFE-term_life%2BIA-life?utm_source=a/b#c',
    { product: { line: 'LIFE_INSURANCE', flow: 'TEACHERS_LIFE-term_life+IA-life' } },
  ],
  ['https://app.velko.example/tab/claims/?utm_source=mail&off=100%', { tab: 'claims' }],
  ['https://app.velko.example/?lang=en#/tab/claims', { tab: 'claims' }],
  ['velko://tab/claims%', undefined],
  ['velko://product/TRAVEL_INSURANCE', undefined],
  ['velko://product/TRAVEL_INSURANCE/ ', undefined],
  ['velko://product/A/B/C', undefined],
  ['velko://elsewhere/tab/claims', undefined],
  ['https://app.velko.example/', undefined],
  [null, undefined],
])('%s', (link, place) => {
  expect(readLink(link)).toEqual(place);
});
