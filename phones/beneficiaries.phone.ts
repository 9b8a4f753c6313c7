import { savedShares } from '../journeys/support/beneficiaries';
import { boughtAmounts } from '../journeys/support/groupLife';
import { openApp } from './support/app';

test('A Canadian buys group life and names two beneficiaries in modals above the flow', async () => {
  const { account, answerQuestions, begin, goOn, pay, press, see, tick, type } = await openApp({
    isInCampaign: true,
  });
  await begin('groupLife');
  await answerQuestions('groupLife');
  await see('life_coverage:p:title');
  await goOn();
  await press('beneficiaries:button:yes');

  for (const name of ['Ann Lee', 'Bob Lee']) {
    await see('beneficiaries:p:select_title');
    await press('beneficiaries:button:add_beneficiary');
    await type('beneficiaries:edit:p:fullname', name);
    await type('beneficiaries:edit:p:email', 'family@example.com');
    await press(/^relationship to insured/i);
    await tick('beneficiaries_relationship:modal:p:child');
    await press('beneficiaries:edit:button:confirm');
    await press('beneficiaries:button:add_beneficiary');
  }
  await goOn();
  await see('beneficiaries:confirm:p:title');
  await type('Ann Lee', '60');
  await type('Bob Lee', '40');
  await goOn();

  for (const offer of ['ci_upsell:p:title', 'add_upsell:p:title'] as const) {
    await see(offer);
    await press('button:no_thanks');
  }
  await pay();

  expect(boughtAmounts(account)).toEqual({ IA_LIFE: 50_000 });
  expect(savedShares(account)).toEqual(['Ann Lee 60', 'Bob Lee 40']);
}, 120_000);
