/** A common phone, the smallest that the app supports, and a tablet. */
export const windowSizes = {
  regular: { width: 390, height: 844 },
  small: { width: 320, height: 568 },
  tablet: { width: 820, height: 1180 },
};

/** What the system covers: an iPhone's island and home indicator, Android's status bar and three buttons. */
export const insetsOf = {
  ios: { top: 59, right: 0, bottom: 34, left: 0 },
  android: { top: 24, right: 0, bottom: 48, left: 0 },
};
