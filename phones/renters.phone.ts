import { landlord, withLandlord, withSpouse } from '../journeys/support/renters';
import { inDays } from '../journeys/support/texts';
import { listOf } from '../server/accounts';
import { quotesOf } from '../server/quotes';
import { openApp } from './support/app';
import { attribution } from '@/platform/attribution';

test('A renter insures another address, which is confirmed above the address editor, and adds a landlord', async () => {
  const { account, answerQuestions, press, type, see, goOn, pickDay, openProduct, pay } =
    await openApp({ country: 'US' });
  await openProduct('renters');
  await see('us:renter_insurance:address:p:title');
  await press('no');
  await press('address:link:label_manual_input');
  await type('profile:p:address', '77 Lake Road');
  await type('address:p:city', 'Lakeside');
  await type('address:p:province', 'OH');
  await type('address:p:postal', '43440');
  await press('profile:button:save');
  await press('beneficiaries:button:no');

  await answerQuestions('renters', { ...withSpouse, until: 'select-partner' });
  await press('yes');
  // Without a spouse on the account the family wizard opens by itself.
  await see("What's their name?");
  await press('button:close');
  await answerQuestions('renters', { ...withSpouse, from: 'select-insured-screen' });
  await pickDay(inDays(3));
  await press(/^Confirm/);
  await see('renters_insurance_coverage_card:p:title');
  await goOn();
  await press('Pet Damage', 'switch');
  await goOn();
  await answerQuestions('rentersLandlord', withLandlord);
  for (const [field, text] of Object.entries(landlord)) {
    await type(`us:renter_insurance:landlord_details:p:${field}`, text);
  }
  await goOn();
  await pay();
  expect(listOf(account, 'interestedParties')).toMatchObject([landlord]);
  expect(quotesOf(account)[0]?.request).toMatchObject({
    insured_property: [{ address: { address: '77 Lake Road', province: 'OH' } }],
    insured_persons: [{ plans: [{ options: { pet_damage: true } }] }],
  });
  expect(attribution.trackEvent).toHaveBeenCalledWith('af_purchase', {
    af_revenue: '12',
    af_currency: 'USD',
  });
});
