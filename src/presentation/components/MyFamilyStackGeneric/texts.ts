import type { LocalizedText } from '@/domain/texts';

/** After the person's name, before what they are to the customer. */
export const isYour: LocalizedText = { en: 'is your', fr: 'est votre' };
