/*
 * Merges ten topic modules into one flat object of Canadian English texts.
 */
import account from './en-CA/account';
import health from './en-CA/health';
import legal from './en-CA/legal';
import life from './en-CA/life';
import pandemic from './en-CA/pandemic';
import policies from './en-CA/policies';
import property from './en-CA/property';
import travel from './en-CA/travel';
import travelUs from './en-CA/travel-us';
import visitors from './en-CA/visitors';

/**
 * For a key in two modules the later spread wins: `visitors` overrides `account`.
 */
export default {
  ...account,
  ...health,
  ...legal,
  ...life,
  ...pandemic,
  ...policies,
  ...property,
  ...travel,
  ...travelUs,
  ...visitors,
};
