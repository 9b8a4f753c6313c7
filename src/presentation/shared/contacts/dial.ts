import { dialRules, type DialRule } from '@/domain/policies/dialling';
import { openLink } from '@/services/openLink';

/** Dials a number that is on the screen. If the device can't call, an alert says so. */
export const dial = (number: string, rule: DialRule) =>
  openLink.dial(dialRules[rule](number), { keepFormatting: true });
