/** Buying renters insurance, in the order in which it is asked. */
export type PropertyUSRoutes = {
  'renters-selection-screen': undefined;
  'share-residence-screen': undefined;
  'select-partner': undefined;
  'select-insured-screen': undefined;
  'trip-dates-screen': undefined;
  'quote-renters': undefined;
  'optional-renters': undefined;
  landlord: undefined;
  'add-landlord': undefined;
};
