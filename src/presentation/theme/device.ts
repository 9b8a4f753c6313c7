import { Keyboard, Platform, StatusBar } from 'react-native';
import { appWindow, screen } from './window';
import { sleep } from '@/domain/sleep';
import { device } from '@/platform/device';

/** What layouts must know of the phone. The app stays upright, so all of it is read once. */
const { width, height } = appWindow;

export const isIOS = Platform.OS === 'ios';
export const isAndroid = Platform.OS === 'android';
export const { isTablet } = device;

/** Some iPhones are told by the size of their window, others by the maker's code of the model. */
const hasWindow = (...sizes: string[]) =>
  isIOS && !isTablet && sizes.includes(`${width} x ${height}`);
const isModel = (...codes: string[]) => codes.some((code) => device.modelCode === `iPhone${code}`);

export const isIphoneSE = width <= 374;
export const isIphone8 = isModel('10,4', '10,5');
export const isIphone8PlusModel = isModel('10,5');
export const isIphone14Model = isModel('14,7', '14,8', '15,2', '15,3');
export const isIphone8Plus = hasWindow('414 x 736');
export const isIphone10 = hasWindow('375 x 812');
export const isIphoneX = hasWindow('414 x 896');
export const isIphone12Line = hasWindow('375 x 812', '390 x 844', '428 x 926');
export const isIphone14 = device.modelCode.includes('iPhone15');
export const isLatestIphone = !isTablet && (isIphone12Line || isIphoneX || isIphone14);

const latestModels =
  '10,3 10,4 10,5 10,6 11,2 11,4 11,6 11,8 12,1 12,3 12,5 12,8 13,1 13,2 13,3 13,4 ' +
  '14,2 14,3 14,4 14,5 14,6 14,7 14,8 15,2 15,3 15,4 15,5 16,1 16,2';
export const isLatestIphoneModel = isModel(...latestModels.split(' '));

/** The margin of a page at its sides. */
export const baseMargin = isIphoneSE ? 15 : 25;

const forHeight = (tall: number, short: number, of = height) => (of >= 812 ? tall : short);
const hasIsland = isModel('15,2', '15,3', '15,4', '15,5', '16,1', '16,2');

/** Room for the toast and for what lies over a whole screen. */
export const statusBarHeight =
  StatusBar.currentHeight ?? (isAndroid ? forHeight(15, 5) : forHeight(hasIsland ? 35 : 20, 15));

/** What the layouts in `classic/` leave free above their content. */
export const getStatusBarHeight = isAndroid ? forHeight(15, 5, screen.height) : forHeight(20, 15);

/** Waits until the keyboard is out of the way of what comes next. */
export const dismissKeyboard = () => {
  Keyboard.dismiss();
  return sleep(100);
};
