const hex = (digits: number) =>
  Array.from({ length: digits }, () => Math.floor(Math.random() * 16).toString(16)).join('');

/** Tells entries of a list apart inside the app. */
export const guid = () => [8, 4, 4, 4, 12].map(hex).join('-');

/** A version 4 UUID, for records that leave the app. */
export const uuid = () =>
  `${hex(8)}-${hex(4)}-4${hex(3)}-${'89ab'.charAt(Math.random() * 4)}${hex(3)}-${hex(12)}`;
