/*
 * Gathers the Canadian French wording of ten subject modules into one flat object, so that a text
 * can be found by its key without knowing which module holds it. Each import is the default export
 * of one module, and the merge runs once, when this module is first loaded.
 */
import account from './fr-CA/account';
import health from './fr-CA/health';
import legal from './fr-CA/legal';
import life from './fr-CA/life';
import pandemic from './fr-CA/pandemic';
import policies from './fr-CA/policies';
import property from './fr-CA/property';
import travel from './fr-CA/travel';
import travelUs from './fr-CA/travel-us';
import visitors from './fr-CA/visitors';

/**
 * The order of the spreads decides conflicts: when two modules hold the same key, the later one
 * replaces the earlier without any error. If travel and visitors both defined 'text:price', for
 * example, the value from visitors would remain. The account texts come first, so any other group
 * can override them; keep keys distinct between modules, or place a deliberate override further
 * down.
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
