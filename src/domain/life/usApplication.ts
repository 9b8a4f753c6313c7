import { isAgeBetween, isValidAge } from '@/domain/ages';
import type { Day } from '@/domain/dates';
import type { EligibilityResponse, ProviderTags } from '@/domain/eligibility';
import { isTermLifeValidBmi } from '@/domain/fitness';
import { isRecord } from '@/domain/records';

type AgeLimits = {
  lifeUnderAge: number;
  lifeMaxAge: number;
  lifeUADDUnderAge?: number;
  lifeUADDMaxAge?: number;
};

/** Whether somebody is of an age to buy a US flow's product. */
export const isOfInsurableAge = (birth: Day, flowType = '', limits?: AgeLimits) => {
  if (!limits) return false;
  const { lifeUnderAge, lifeMaxAge, lifeUADDUnderAge = Infinity, lifeUADDMaxAge = 0 } = limits;
  if (flowType === 'life-insurance-usa') return isValidAge(birth, lifeUnderAge, lifeMaxAge);
  return (
    flowType === 'accident-insurance-usa' && isAgeBetween(birth, lifeUADDUnderAge, lifeUADDMaxAge)
  );
};

/** Whether the account holder can be chosen, by age and by the server's entry for them; until that has come, not. */
export const holderStanding = (
  isOfAge: boolean,
  entry?: EligibilityResponse['persons'][number],
) => {
  const isCovered = Boolean(entry?.is_already_covered);
  const [message]: unknown[] = Array.isArray(entry?.messages) ? entry.messages : [];
  return {
    isCovered,
    isTooYoungOrOld: !isOfAge && !isCovered,
    isOutsideRegion: isRecord(message) && message.localization === 'i18n:not_eligible_region',
    isSelectable: isOfAge && !isCovered && entry?.is_eligible === true,
  };
};

/** With diabetes the insurer accepts only non-smokers, and has a lower weight limit. */
export const isInsurableWithDiabetes = (tags: ProviderTags | null | undefined) =>
  !tags?.['person.health_info.is_smoker'] && isTermLifeValidBmi(tags, true);

/** Only a finished check of the medical and prescription records declines; an unfinished one lets the customer go on. */
export const isDeclinedByRecords = (result?: { is_approved?: boolean; is_completed?: boolean }) =>
  result?.is_approved === false && result.is_completed === true;
