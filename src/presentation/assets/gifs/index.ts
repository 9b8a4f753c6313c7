// Written by scripts/pictures.ts
import { loadedOnUse } from '@/presentation/assets/loadedOnUse';

const pictures = {
  homelifeinsurance: () => require('./home-life-insurance.gif'),
  lifeinsurance: () => require('./life-insurance.gif'),
  loading: () => require('./loading.gif'),
  mobilityinsurance: () => require('./mobility-insurance.gif'),
  propertyinsurance: () => require('./property-insurance.gif'),
  travelinsurance: () => require('./travel-insurance.gif'),
};

export type GifName = keyof typeof pictures;
export const GifRegistry = loadedOnUse(pictures);
