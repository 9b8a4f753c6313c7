import { quotesOf } from '../server/quotes';
import { addSamplePolicy, type SampleName } from '../server/samplePolicies';
import { contacts } from '../src/config/contacts';
import { settings } from '../src/config/settings';
import { journey } from './support/journey';
import { addressOpenedBy } from './support/links';
import { openPolicy } from './support/policies';

journey(
  'a Canadian finds whom to call, from a policy and from the claims tab, in French',
  async (customer) => {
    const { step, press, tap, find, see, systemBack, isClosed } = customer;
    for (const leave of [() => press('button:close'), systemBack]) {
      await step('starts a claim from the policy', async () => {
        await openPolicy(customer);
        await press('ca:my_policies:cancer_add:button:start_claim');
        await tap(find('button', 'report_claim:p:group_life_title'));
        expect(await addressOpenedBy(customer, contacts.groupLifeClaimsPhone)).toBe(
          `tel:${contacts.groupLifeClaimsPhone}`,
        );
        expect(await addressOpenedBy(customer, contacts.groupLifeClaimsEmail)).toBe(
          `mailto:${contacts.groupLifeClaimsEmail}`,
        );
      });
      await leave();
      await isClosed();
    }
    await step('looks at the travel lines', async () => {
      expect(await find('button', 'p:claims').count()).toBe(2);
      await tap(find('button', 'claims:button:travel_title'));
      await tap(find('button', 'report_claim:p:travel_title'));
      expect(await addressOpenedBy(customer, 'report_claim_3:p:outside')).toBe(
        `tel:+${contacts.travelClaimsPhoneElsewhere}`,
      );
    });
    await step('calls an ambulance', async () => {
      await press('button:close');
      await press('help_and_claims:button:911');
      expect(await addressOpenedBy(customer, '911_equivalent:button:ambulance')).toBe('tel:911');
    });
    await systemBack();
    await see('claims_assistant:p:title');
  },
  { locale: 'fr-CA', customer: {}, prepare: (_, account) => addSamplePolicy(account, 'life') },
);

/** Also of the policies that an American has brought from Canada. */
const travelLines: Partial<Record<SampleName, string[]>> = {
  usTrip: [
    contacts.usTravelClaimsPhoneNorthAmerica,
    contacts.usTravelClaimsPhoneMexico,
    contacts.usTravelClaimsPhoneCollect,
    `*${contacts.usTravelClaimsPhoneElsewhere}`,
  ],
  singleTrip: [
    contacts.travelClaimsPhoneNorthAmerica,
    contacts.travelClaimsPhoneMexico,
    contacts.travelClaimsPhoneCollect,
    `*${contacts.travelClaimsPhoneElsewhere}`,
  ],
  usPandemic: [contacts.usPandemicClaimsPhoneNorthAmerica, contacts.usPandemicClaimsPhoneElsewhere],
  pandemic: [
    contacts.kidsAndPandemicClaimsPhoneNorthAmerica,
    contacts.kidsAndPandemicClaimsPhoneCollect,
  ],
};

journey(
  'an American finds the lines of each travel policy’s insurer in it, and every insurer in the claims tab',
  async (customer) => {
    const { step, press, tap, find, see, goBack, isClosed, account } = customer;
    await customer.openTab('bottomtab:p:my_policies');
    for (const [index, [policy, numbers]] of Object.entries(travelLines).entries()) {
      await step(`starts a claim from ${policy}`, async () => {
        await tap(find('button', quotesOf(account)[index]!.reference_number));
        await press('ca:my_policies:cancer_add:button:start_claim');
        await see('report_claim_3:p:title');
        const lines = find('dialog').last().getByRole('button').filter({ hasText: /\d/ });
        expect((await lines.allInnerTexts()).map((line) => line.split('\n').at(-1))).toEqual(
          numbers,
        );
        const [first = ''] = numbers;
        expect(await addressOpenedBy(customer, first)).toBe(`tel:${first.replaceAll(' ', '')}`);
      });
      await press('button:close');
      await isClosed();
    }
    await step('reads the list of access codes, and asks for an extension', async () => {
      await openPolicy(customer);
      await press('ca:my_policies:cancer_add:button:start_claim');
      expect(await addressOpenedBy(customer, contacts.usTravelClaimsPage, 'link')).toBe(
        contacts.usTravelClaimsPage,
      );
      await goBack();
      await press('ca:my_policies:single_trip_medical:p:need_to_extend');
      await press('button:contact_now');
      await see('contact:p:title');
    });
    await customer.openTab('bottomtab:p:claims');
    for (const [card, section, number] of [
      ['claims:button:life_title', 'add_coverage:p:title', contacts.usAccidentClaimsPhone],
      [
        'claims:button:travel_title',
        'report_claim:p:travel_title',
        contacts.internationalPlanClaimsPhoneUk,
      ],
      ['claims:button:property_title', 'report_claim:p:renter_title', contacts.rentersClaimsPhone],
    ] as const) {
      await step(`calls about ${card}`, async () => {
        await tap(find('button', card));
        await tap(find('button', section));
        expect(await addressOpenedBy(customer, number)).toBe(`tel:${number}`);
      });
      await press('button:close');
      // A closing modal gives the focus back, and the next one would scroll to its top to take it again.
      await isClosed();
    }
  },
  {
    locale: 'en-US',
    customer: {},
    prepare: (_, account) => {
      for (const policy of Object.keys(travelLines)) addSamplePolicy(account, policy as SampleName);
    },
  },
);

for (const [locale, startPage] of [
  ['fr-CA', `${settings.helpCentreCa}/hc/fr-ca`],
  ['en-US', `${settings.helpCentreUs}/hc/en-us`],
] as const) {
  journey(
    `the contact tab and the help centre in ${locale}`,
    async (customer) => {
      const { step, openTab, press, see, goBack, systemBack, isClosed, isReady, page } = customer;
      await page.route('**/hc/**', (route) =>
        route.fulfill({
          contentType: 'text/html',
          body: `<html lang="en"><title>Help</title><main><h1>${route.request().url()}</h1><a href="/hc/article">Article</a></main>`,
        }),
      );
      await step('writes and calls', async () => {
        await openTab('bottomtab:p:contact');
        expect(await addressOpenedBy(customer, 'contact:p:email')).toBe(
          `mailto:${contacts.supportEmail}`,
        );
        expect(await addressOpenedBy(customer, 'contact:p:international')).toBe(
          `tel:${contacts.supportPhoneInternational}`,
        );
      });
      const help = page.frameLocator('iframe');
      await step('opens the help centre', async () => {
        await press('contact:view_faq');
        await see('faq:short_title');
        await help.getByText(startPage).waitFor();
      });
      await step('reads an article and goes back', async () => {
        await isReady();
        await help.getByRole('link').click();
        await goBack();
        await see('faq:short_title');
      });
      await systemBack();
      await isClosed();
    },
    { locale, customer: {} },
  );
}
