import { colors, translucent } from '@/presentation/theme/colors';

const widestPhone = 480;

/**
 * In a wide window with a mouse, loads this page again in an iframe of a phone's size, and returns true. The iframe is
 * the app's whole window, so `Dimensions`, modals and popups fit it too. A touch browser keeps its size, such as a tablet's.
 */
export const showInPhoneFrame = () => {
  if (innerWidth <= widestPhone || matchMedia('(pointer: coarse)').matches) return false;
  const frame = document.createElement('iframe');
  frame.title = document.title;
  frame.src = location.href;
  frame.style.cssText = `
    position: fixed; inset: 0; margin: auto; width: 390px; height: min(844px, 100% - 24px);
    border: 0; border-radius: 20px; background: white; box-shadow: 0 4px 32px ${translucent(colors.greyXDark, 0.2)}`;
  frame.onload = () => frame.focus();
  document.body.style.background = colors.moonrise;
  document.body.append(frame);
  return true;
};
