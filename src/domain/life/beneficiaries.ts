import type { PolicyBeneficiary } from '@/domain/people';

type List = readonly PolicyBeneficiary[];

/** The relationships that each country's insurers accept, as the last part of their text keys. */
export const relationships = {
  CA: ['child', 'spouse', 'parent', 'sibling', 'other'],
  US: ['spouse', 'life_partner', 'son', 'daughter', 'brother', 'sister', 'mother', 'father'],
} as const;

export const selectedOf = (list: List) => list.filter(({ isSelected }) => isSelected);

/** Ticks or unticks everybody of this name. */
export const withSelection = (list: List, name: string, isSelected: boolean) =>
  list.map((each) => (each.name === name ? { ...each, isSelected } : each));

export const withChange = (list: List, appId: string, change: Partial<PolicyBeneficiary>) =>
  list.map((each) => (each.appId === appId ? { ...each, ...change } : each));

export const withoutBeneficiary = (list: List, appId?: string) =>
  list.filter((each) => each.appId !== appId);

/** The list with the ids that the server has for it. It knows whoever has none yet by name, and namesakes by relationship. */
export const withStoredIds = (
  list: List,
  stored: readonly Pick<PolicyBeneficiary, 'id' | 'name' | 'relationship'>[],
) => {
  const unknown = new Set(stored.filter(({ id }) => !list.some((each) => each.id === id)));
  return list.map((each) => {
    if (stored.some(({ id }) => id === each.id)) return each;
    // The server may have removed a blank that the phone's keyboard left at the end.
    const namesakes = [...unknown].filter(({ name }) => name.trim() === each.name.trim());
    const found =
      namesakes.find(({ relationship }) => relationship === each.relationship) ?? namesakes[0];
    if (found) unknown.delete(found);
    return { ...each, id: found?.id ?? '' };
  });
};

/** The share that a typed text stands for. Undefined unless it is empty or a number from 0 to 100, of three characters. */
export const readShare = (typed: string) => {
  // French number pads have a comma.
  const share = typed.replace(',', '.');
  // The field shows a typed 0 as its placeholder, so the point of "0.5" arrives alone.
  if (share === '.') return '0.';
  return /^[\d.]{0,3}$/.test(share) && Number(share) <= 100 ? share : undefined;
};

/** What a share's field shows: nothing for zero, so that its placeholder appears. */
export const shareText = ({ disbursement = 0 }: PolicyBeneficiary) =>
  String(disbursement) === '0' ? '' : String(disbursement);

/** Whether every ticked beneficiary has a share, and the shares make exactly 100. */
export const sharesAddUp = (list: List) => {
  const total = selectedOf(list).reduce((sum, { disbursement }) => sum + Number(disbursement), 0);
  return Math.abs(total - 100) < 1e-9;
};
