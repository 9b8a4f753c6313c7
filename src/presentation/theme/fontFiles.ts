import { fonts } from '.';

/** Each weight is a family of its own, so styles name a family and never a weight. */
export const fontFiles: Record<string, number | string> = {
  [fonts.familyRegular]: require('@/presentation/assets/fonts/Regular.ttf'),
  [fonts.familyBold]: require('@/presentation/assets/fonts/Bold.ttf'),
  [fonts.familySemibold]: require('@/presentation/assets/fonts/Semibold.ttf'),
  [fonts.familyBlack]: require('@/presentation/assets/fonts/Black.ttf'),
  [fonts.familyMedium]: require('@/presentation/assets/fonts/Medium.ttf'),
  [fonts.familyLight]: require('@/presentation/assets/fonts/Light.ttf'),
};
