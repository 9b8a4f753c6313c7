import type { PolicyTraveller } from '@/domain/people';
import { useAppSelector } from '@/state/hooks';

const personal = ['id', 'birthday', 'province'] as const;

const areSamePeople = (before: readonly PolicyTraveller[], after: readonly PolicyTraveller[]) =>
  before.length === after.length &&
  before.every((one, index) => personal.every((field) => one[field] === after[index]?.[field]));

/**
 * Who is travelling, for screens that show no prices: their `pricing` may be out of date. These screens stay mounted
 * under the coverage screens and would otherwise render again at every change of a price.
 */
export const useTravellers = () =>
  useAppSelector((state) => state.newPolicy.travel.travellers, areSamePeople);
