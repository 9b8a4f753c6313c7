import type en from '@/config/texts/en-CA/travel-us';

const texts: Record<keyof typeof en, string> = {
  // Subtitle of the coverage table for trips within the USA and for trip protection
  'coverage_detail_usa_plus:p:sub_title': 'Soins médicaux en voyage et protection du voyage',
};

export default texts;
