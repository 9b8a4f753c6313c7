import { countries } from '@/config/countries';
import type { TranslationKey } from '@/config/texts';
import type { AddOnKind } from '@/domain/travel/addOns';
import type { IconName } from '@/presentation/assets/icons';

/** A cover with a sum insured to choose. Each is sold alone, and as an add-on to a medical plan. */
export type SumInsuredCover = {
  kind: AddOnKind;
  /** The first is the default. */
  amounts: readonly [number, ...number[]];
  icon: IconName;
  title: TranslationKey;
  text: TranslationKey;
  amountLabel: TranslationKey;
};

export const cancellation: SumInsuredCover = {
  kind: 'Trip Cancellation',
  amounts: countries.CA.cancellationAmounts,
  icon: 'addontripcanint',
  title: 'ca:travel_trip_can_int:p:title',
  text: 'ca:travel_trip_can_int:p:text',
  amountLabel: 'ca:travel_trip_can_int:p:can_coverage_text',
};

export const interruption: SumInsuredCover = {
  kind: 'Trip Interruption',
  amounts: countries.CA.interruptionAmounts,
  icon: 'addontripint',
  title: 'ca:travel_trip_int:p:title',
  text: 'ca:travel_trip_int:p:text',
  amountLabel: 'ca:travel_trip_int:p:int_coverage_text',
};

/** The interruption cover that comes with any amount of cancellation. */
export const INCLUDED_INTERRUPTION = 25_000;
