import type { BodyMeasure } from '../../src/domain/fitness';
import { products, questions, type Page, type Place } from './questions';
import type { Name } from './texts';

/** What it takes to answer. The browser and the phones each have their own way to find and press. */
type BasicActions = {
  see: (heading: Name) => Promise<unknown>;
  press: (name: Name, role?: 'radio') => Promise<unknown>;
  tick: (name: Name) => Promise<unknown>;
  type: (label: Name, text: string) => Promise<unknown>;
  pick: (measure: BodyMeasure, value: number) => Promise<unknown>;
  goOn: () => Promise<unknown>;
  openPlace: (tab: Name, tile: Name, card?: Name) => Promise<unknown>;
};

type Product = keyof typeof products;
type Way = keyof typeof questions;
type RouteOf<Asked extends Way> = keyof (typeof questions)[Asked] & string;

/** Other answers than the usual ones, by page; the page to begin with, and the one to stop at without answering it. */
type Plan<Route extends string> = { from?: Route; until?: Route } & {
  [Other in Route]?: Partial<Page>;
};

/** The way into a product and through its questions. */
export const questionActions = ({
  see,
  press,
  tick,
  type,
  pick,
  goOn,
  openPlace,
}: BasicActions) => {
  const seePage = async (route: string, { asks }: Page) => {
    try {
      await see(asks);
    } catch (error) {
      const hint =
        'If a new page came in its place, it needs a line in journeys/support/questions.ts.';
      throw new Error(`The page ${route} didn’t come. ${hint}\n${error}`, { cause: error });
    }
  };

  const answerPage = async (page: Page) => {
    if (page.press) return press(page.press);
    if (page.choose) return press(page.choose, 'radio');
    if (page.tick) await tick(page.tick);
    for (const [label, text] of Object.entries(page.type ?? {})) await type(label, text);
    for (const [measure, value] of Object.entries(page.pick ?? {})) {
      await pick(measure as BodyMeasure, value);
    }
    return goOn();
  };

  const openProduct = (product: Product) => {
    const [tab, tile, card]: Place = products[product];
    return openPlace(tab, tile, card);
  };

  return {
    /** From home, through the introduction, to the choice of who is insured. */
    openProduct,
    /** From home to the first question. Without names, the customer insures herself. */
    begin: async (product: Product, ...people: string[]) => {
      await openProduct(product);
      for (const person of people.length ? people : ['Marie']) await tick(person);
      await goOn();
    },
    /**
     * Goes through a product's pages in `questions.ts` with their usual answers, up to the page after the last one.
     * `{ LeftCanada: { press: 'yes' }, until: 'AttendUsa' }` answers one page otherwise, and stops at another. Returns
     * the headings of the answered pages, for the way back.
     */
    answerQuestions: async <Asked extends Way>(
      asked: Asked,
      { from, until, ...others }: Plan<RouteOf<Asked>> = {},
    ) => {
      const answered: Name[] = [];
      const given: Record<string, Name | undefined> = {};
      let hasBegun = !from;
      for (const [route, usual] of Object.entries<Page>(questions[asked])) {
        const page = { ...usual, ...(others as Record<string, Partial<Page>>)[route] };
        const [earlier, answer] = page.after ?? [];
        given[route] = page.press ?? page.tick;
        hasBegun ||= route === from;
        if (!hasBegun || (earlier && given[earlier] !== answer)) continue;
        await seePage(route, page);
        if (route === until) break;
        await answerPage(page);
        answered.push(page.asks);
      }
      return answered;
    },
  };
};
