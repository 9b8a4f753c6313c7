import canada from './en-CA';
import account from './en-US/account';
import legal from './en-US/legal';
import life from './en-US/life';
import pandemic from './en-US/pandemic';
import policies from './en-US/policies';
import property from './en-US/property';
import travel from './en-US/travel';
import travelUs from './en-US/travel-us';
import visitors from './en-US/visitors';

/** Residents of the USA read the Canadian English text wherever they have none of their own. */
export default {
  ...canada,
  ...account,
  ...legal,
  ...life,
  ...pandemic,
  ...policies,
  ...property,
  ...travel,
  ...travelUs,
  ...visitors,
};
