import type { PersonPricing } from '../src/domain/pricing';
import type { FamilyMember } from '../server/customers';
import { journey } from './support/journey';
import { bought, readBenefits } from './support/kidsAndIncome';
import { findLifePolicy } from './support/lifePolicy';
import type { Name } from './support/texts';

const children = (ages: Record<string, number>): FamilyMember[] =>
  Object.entries(ages).map(([first_name, age]) => ({ first_name, age, relationship: 'CHILD' }));

journey(
  'Three siblings, one of them a student, are insured at the family price',
  async (customer) => {
    const { step, answerQuestions, begin, see, read, text, press, goBack } = customer;
    const { readPrice, acceptPrice, pay, account } = customer;
    const answerForAll = async (areSiblings: Name) => {
      await answerQuestions('kids', { SiblingsPlanModal: { press: areSiblings } });
      await see('add_coverage:p:insured_title');
    };
    await step('is priced for three unrelated children', async () => {
      await begin('kids', 'Léa', 'Noah', 'Zoé');
      await answerForAll('no');
      expect(await readPrice()).toBe(207);
    });
    await step('goes back and says that they are siblings', async () => {
      await goBack();
      await answerForAll('yes');
      expect(await readPrice()).toBe(138);
      expect(await text('69.00 / year').count()).toBe(2);
      expect(await text('p:included').count()).toBe(1);
    });
    await step('reads what is covered', async () => {
      await readBenefits(customer, 'ca:kids_insurance:coverage_detail:p:section5_row3_text1');
      await press('ca:emergency_medical:p:whats_not_covered', 'tab');
      await read('ca:kids_insurance:coverage:p:not_covered_content_7');
    });
    await step('pays', async () => pay({ price: await acceptPrice() }));
    await step('finds the policy', () =>
      findLifePolicy(customer, { people: ['Léa', 'Noah', 'Zoé'], amount: 138 }),
    );
    expect(bought(account)).toMatchObject([
      {
        amount: 138,
        plans: Array(3).fill('MSHCA_KID_1 10000'),
        request: {
          price_group: 'FAMILY',
          questionnaires: [{ code: 'MSH-KCAF-S1', data: { answers: ['q1a1'] } }],
        },
      },
    ]);
  },
  { customer: { province: 'AB', family: children({ Léa: 19, Noah: 12, Zoé: 7 }) } },
);

journey(
  'A student is priced only once the agency answers, and declined when out of school',
  async (customer) => {
    const { step, begin, see, seeAlert, press, goBack, button } = customer;
    const { fault, readPrice, say, isClosed, find } = customer;
    const question = say('ca:kids_insurance:school_question_singular:p:school_question', {
      firstName: 'Léa',
    });
    await step('stays on the question without a price', async () => {
      await begin('kids', 'Léa');
      await see(question);
      fault('/policies/life/kids/pricing/quote', 'fail', { text: 'No prices now.' });
      await press('yes');
      await seeAlert('No prices now.');
      await press('yes');
      expect(await readPrice()).toBe(69);
    });
    await step('is declined', async () => {
      await goBack();
      await press('no');
      await customer.read('ca:kids_insurance:no_service:p:unfortunately_text');
      expect(await button('button:go_back').count()).toBe(0);
    });
    await step('asks for an agent', async () => {
      await press('button:contact_now');
      await isClosed();
      await find('tab', /contact/i, { selected: true }).waitFor();
    });
  },
  { customer: { family: children({ Léa: 20 }) } },
);

journey(
  'A family price covers all siblings, whichever of them it comes with',
  async (customer) => {
    const { step, begin, fault, text, press, goOn, goBack, see, seeAlert } = customer;
    const { acceptPrice, pay, seeSummary, readDue, account } = customer;
    const names = ['Léa', 'Noah', 'Zoé'];
    const priceWith = async (reply: (usual: PersonPricing[]) => unknown) => {
      fault('/policies/life/kids/pricing/quote', 'odd', { reply });
      await press('yes');
    };
    await step('is told when nobody pays', async () => {
      await begin('kids', ...names);
      await priceWith(([first]) => [
        { ...first, pricing: [{ planCode: 'MSHCA_KID_1', price: null }] },
      ]);
      await seeAlert('error:modal:p:title');
    });
    for (const [place, name] of names.entries()) {
      await step(`is quoted the price that came with ${name}`, async () => {
        await goOn();
        await priceWith((usual) =>
          usual
            .slice(place, place + 1)
            .map((entry) => ({ ...entry, pricing: [{ ...entry.pricing[0], price: 138 }] })),
        );
        await see('add_coverage:p:insured_title');
        expect(await text('p:included').count()).toBe(2);
        expect(await acceptPrice()).toBe(138);
        await seeSummary();
        expect(await readDue()).toBe(138);
        if (name === 'Zoé') return;
        await goBack();
        await see('add_coverage:p:insured_title');
        await goBack();
      });
    }
    await step('pays', () => pay({ price: 138 }));
    expect(bought(account)).toMatchObject([
      { amount: 138, plans: Array(3).fill('MSHCA_KID_1 10000') },
    ]);
  },
  { customer: { province: 'AB', family: children({ Léa: 14, Noah: 12, Zoé: 7 }) } },
);
