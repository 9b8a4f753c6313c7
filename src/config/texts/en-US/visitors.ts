/**
 * Supplies the American English price label under a single text key.
 */
const texts = {
  'text:price': 'Price',
};

export default texts;
