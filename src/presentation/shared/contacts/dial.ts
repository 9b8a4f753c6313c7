import { dialRules, type DialRule } from '@/domain/policies/dialling';
import { links } from '@/platform/links';

/** Dials a number that is on the screen. If the device can't call, nothing happens: the number stays there to be read. */
export const dial = (number: string, rule: DialRule) =>
  void links.dial(dialRules[rule](number), { keepFormatting: true });
