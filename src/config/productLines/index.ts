import { productLineConfigCanada } from './canada';
import { productLineConfigUsa } from './usa';

export { productLineConfigCanada, productLineConfigUsa };

/** What is on sale where the customer lives. */
export const productLinesOf = (countryResidence: string) =>
  (countryResidence === 'CA' ? productLineConfigCanada : productLineConfigUsa).product_line;
