import { fonts } from '.';

/** Each weight is a family of its own, so styles name a family and never a weight. */
export const fontFiles: Record<string, number | string> = {
  [fonts.familyRegular]: require('../assets/fonts/Regular.ttf'),
  [fonts.familyBold]: require('../assets/fonts/Bold.ttf'),
  [fonts.familySemibold]: require('../assets/fonts/Semibold.ttf'),
  [fonts.familyBlack]: require('../assets/fonts/Black.ttf'),
  [fonts.familyMedium]: require('../assets/fonts/Medium.ttf'),
  [fonts.familyLight]: require('../assets/fonts/Light.ttf'),
};
