import type { GifName } from '@/presentation/assets/gifs';
import type { TranslationKey } from '@/config/texts';
import type { ClaimType } from '@/domain/policies/kinds';

export type ClaimCardSpec = {
  title: TranslationKey;
  picture: GifName;
  /** Two columns of product names. */
  columns: [TranslationKey, TranslationKey];
};

const life: ClaimCardSpec = {
  title: 'claims:button:life_title',
  picture: 'lifeinsurance',
  columns: ['dashboard:p:life_subtitle_col1', 'dashboard:p:life_subtitle_col2'],
};

export const claimCards: Record<ClaimType, ClaimCardSpec> = {
  alllife: life,
  'alllife-usa': life,
  travel: {
    title: 'claims:button:travel_title',
    picture: 'travelinsurance',
    columns: ['dashboard:p:travel_subtitle_col1', 'dashboard:p:travel_subtitle_col2'],
  },
  property: {
    title: 'claims:button:property_title',
    picture: 'propertyinsurance',
    columns: ['claims:button:property_text_col1', 'claims:button:property_text_col2'],
  },
};

export const isClaimType = (type: string): type is ClaimType => type in claimCards;

/** An unknown claim type has the travel title and no picture. */
export const headingOf = (type: string): { title: TranslationKey; picture?: GifName } =>
  isClaimType(type) ? claimCards[type] : { title: claimCards.travel.title };

export const claimTypesFor = (residence: string): ClaimType[] =>
  residence === 'US' ? ['alllife-usa', 'travel', 'property'] : ['alllife', 'travel'];
