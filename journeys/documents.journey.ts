import { coverOf } from './support/customer';
import { journey, type Customer } from './support/journey';
import { accidentOffer, hospitalOffer, medicalPlan } from './support/tripCoverage';
import { asTraveller } from './support/tripPurchases';

/** Presses a link and returns the text of the document that opens. */
const documentOpenedBy = async ({ page, press }: Customer, link: string) => {
  const [reply] = await Promise.all([page.waitForResponse(/\.pdf$/), press(link, 'link')]);
  return (await page.request.get(reply.url())).text();
};

const renters = coverOf(
  'property/renter-msi',
  { plan_code: 'MSI_RENTER_1', options: { contents_coverage: 20_000 } },
  { insured_property: [{ id: null, address: { address: '10 Main Street', country: 'US' } }] },
);

journey(
  'A renter opens the cart from a mail and reads the fraud warnings in its terms',
  async (customer) => {
    const { step, openCart, press } = customer;
    await step('opens the terms', async () => {
      await openCart();
      await press('button:buy_now');
      await press('renters_insurance:p:title');
    });
    await step('reads the warnings', async () => {
      expect(await documentOpenedBy(customer, 'Insurance Fraud Warnings')).toContain(
        '(MSI: insurance fraud warnings)',
      );
    });
  },
  { locale: 'en-US', customer: { cart: [renters] } },
);

journey(
  'Someone who has never opened hospital cash reads its wording beside a trip',
  async (customer) => {
    const traveller = asTraveller(customer);
    const { step, press, see } = traveller;
    await step('is offered accident cover', async () => {
      await traveller.begin('singleTrip', 'Marie');
      await traveller.answerQuestions('singleTrip');
      await traveller.pickDates(10, 20);
      await traveller.see(medicalPlan);
      await traveller.acceptPrice();
      await see(accidentOffer);
      await press('button:no_thanks');
    });
    await step('is told that no setting names the wording of hospital cash', async () => {
      await see(hospitalOffer);
      await press('life_coverage:link:see_notes');
      customer.fault('/settings/products/AIG_CANADA', 'odd', { reply: { products: [] } });
      await press('link:policy_wording', 'link');
      await customer.seeAlert('p:unavailable');
    });
    await step('reads it once one does', async () => {
      expect(await documentOpenedBy(customer, 'link:policy_wording')).toContain(
        'HOSPITAL_CASH_1 AB',
      );
    });
  },
  { locale: 'fr-CA', customer: { province: 'AB' } },
);
