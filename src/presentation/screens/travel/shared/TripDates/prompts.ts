/*
 * Chooses the texts from the type of flow and how far the picking has come. Flows listed in
 * `oneYear` need a single date, so `hasStart` makes no difference to them; the others ask for the
 * departure and then the return.
 */
import type { TranslationKey } from '@/config/texts';

type Prompt = { title: TranslationKey; button: TranslationKey };

/**
 * `Partial` makes a lookup possibly undefined, which is how `promptFor` recognises the other
 * flows.
 */
const oneYear: Partial<Record<string, Prompt>> = {
  'covid-insurance': {
    title: 'date_select:p:title_covid_leaving',
    button: 'date_select:button:select_covid_coverage_start_date',
  },
  'multitrip-pre-departure': {
    title: 'date_select:p:title_multitrip_leaving',
    button: 'date_select:button:select_coverage_start_date',
  },
  'multitrip-post-departure': {
    title: 'date_select:p:title_leave',
    button: 'date_select:button:select_departure_date',
  },
};

/** What the title and the bottom button ask for. */
export const promptFor = (flowType: string, hasStart: boolean, wasReset: boolean): Prompt => {
  const asked = oneYear[flowType];
  // In effect this changes only 'multitrip-pre-departure', as 'multitrip-post-departure' has that
  // button text from the start.
  if (asked && wasReset && flowType !== 'covid-insurance') {
    return { ...asked, button: 'date_select:button:select_departure_date' };
  }
  if (asked) return asked;
  if (hasStart) {
    return {
      title: 'date_select:p:title_returning',
      button: 'date_select:button:select_return_date',
    };
  }
  return {
    title: flowType.includes('post-departure')
      ? 'date_select:p:title_leave'
      : 'date_select:p:title_departing',
    button: 'date_select:button:select_departure_date',
  };
};
