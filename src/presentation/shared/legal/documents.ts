import type { KeyStart } from '@/config/textKeys';
import type { TranslationKey } from '@/config/texts';

/** Where a document's paragraphs differ from plain text. Paragraphs are counted from 1, as their keys are. */
export type LegalDocument = {
  title: TranslationKey;
  /** Its paragraphs are the texts `<texts>:p:text_1` and so on. */
  texts: KeyStart<':p:text_1'>;
  length: number;
  headings: number[];
  /** The first and last paragraph of each numbered list. */
  lists: [first: number, last: number][];
  /** A question and its answers, set without room between them. */
  joined?: [first: number, last: number];
  roomBelow: number;
};

const privacyPolicy = {
  title: 'intro:p:privacy_policy',
  lists: [
    [6, 12],
    [17, 20],
    [23, 29],
    [31, 33],
    [39, 41],
    [45, 46],
    [49, 53],
  ],
  joined: [44, 46],
  roomBelow: 15,
} satisfies Partial<LegalDocument>;

const termsOfService = {
  title: 'intro:p:terms_service',
  length: 35,
  headings: [2, 7, 9, 11, 13, 15, 24, 31],
  lists: [
    [5, 6],
    [17, 22],
    [26, 29],
  ],
  roomBelow: 20,
} satisfies Partial<LegalDocument>;

export const documents = {
  privacyPolicyCA: {
    ...privacyPolicy,
    texts: 'intro_privacy_ca',
    length: 60,
    headings: [2, 4, 15, 21, 36, 43, 47, 55],
  },
  privacyPolicyUS: {
    ...privacyPolicy,
    texts: 'intro_privacy_us',
    length: 59,
    headings: [2, 4, 15, 21, 36, 43, 47, 54],
  },
  termsOfServiceCA: { ...termsOfService, texts: 'intro_terms_ca' },
  termsOfServiceUS: { ...termsOfService, texts: 'intro_terms_us' },
} satisfies Record<string, LegalDocument>;

export type Paragraph = {
  key: `i18n:${string}`;
  isHeading: boolean;
  /** What stands before it in a numbered list, such as "2. ". */
  mark: string;
  roomBelow: number;
};

export const paragraphsOf = ({
  texts,
  length,
  headings,
  lists,
  joined: [joinedFrom, joinedTo] = [0, 0],
  roomBelow,
}: LegalDocument): Paragraph[] =>
  Array.from({ length }, (_, index) => {
    const paragraph = index + 1;
    const list = lists.find(([first, last]) => paragraph >= first && paragraph <= last);
    const isJoined = paragraph >= joinedFrom && paragraph < joinedTo;
    return {
      key: `i18n:${texts}:p:text_${paragraph}`,
      isHeading: headings.includes(paragraph),
      mark: list ? `${paragraph - list[0] + 1}. ` : '',
      roomBelow: paragraph === length ? roomBelow : isJoined ? 0 : 6,
    };
  });
