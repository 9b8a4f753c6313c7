import { journey, type Customer } from './support/journey';
import { inDays } from './support/texts';
import { medicalPlan } from './support/tripCoverage';

/** Goes through a page from its heading on with a keyboard, of which a switch has only Tab and Enter. */
const keysOn = ({ page, find, button, day }: Customer) => {
  const hasFocus = (control: ReturnType<typeof button>) =>
    control.evaluate((element) => element === document.activeElement);
  const enter = async (control: ReturnType<typeof button>, most: number) => {
    for (let presses = 0; !(await hasFocus(control)); presses++) {
      expect(presses).toBeLessThan(most);
      await page.keyboard.press('Tab');
    }
    await page.keyboard.press('Enter');
  };
  return {
    beginAtHeading: () => find('heading').first().click(),
    pickDay: (days: number) => enter(day(inDays(days)), 10),
    /** Expects the focus on the button already, unless it may take a few presses to get there. */
    confirm: (most = 0) => enter(button(/^Confirm /), most),
  };
};

journey(
  'A Canadian dates a trip by keyboard, and again after going back',
  async (customer) => {
    const { step, begin, answerQuestions, goBack, see, button } = customer;
    const { beginAtHeading, pickDay, confirm } = keysOn(customer);
    await step('is asked for the dates', async () => {
      await begin('singleTrip');
      await answerQuestions('singleTrip');
      await see('date_select:p:title_departing');
      expect(await button('date_select:button:select_departure_date').isEnabled()).toBe(false);
    });
    await step('chooses them', async () => {
      await beginAtHeading();
      await pickDay(3);
      await see('date_select:p:title_returning');
      await pickDay(9);
      await confirm();
      await see(medicalPlan);
    });
    await step('keeps them', async () => {
      await goBack();
      await beginAtHeading();
      await confirm(7);
      await see(medicalPlan);
    });
  },
  { customer: {} },
);

journey(
  'A renter chooses the first day by keyboard',
  async (customer) => {
    const { step, openProduct, answerQuestions, press, see } = customer;
    const { beginAtHeading, pickDay, confirm } = keysOn(customer);
    await step('is asked for the day', async () => {
      await openProduct('renters');
      await press('yes');
      await answerQuestions('renters');
      await see('us:renter_insurance:date:p:title');
    });
    await step('chooses it', async () => {
      await beginAtHeading();
      await pickDay(3);
      await confirm();
      await see('renters_insurance_coverage_card:p:title');
    });
  },
  { locale: 'en-US', customer: {} },
);
