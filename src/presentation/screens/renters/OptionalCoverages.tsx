import { OptionalCoverageCard } from './OptionalCoverageCard';
import { useRentersCoverage } from './useRentersCoverage';
import {
  extraPriceOf,
  GetOptionalCoverages,
  hasOption,
  withOption,
} from '@/domain/renters/coverage';
import { ScreenTitle } from '@/presentation/components/basics/ScreenTitle';
import { CoveragePage, ReferenceNotes } from '@/presentation/components/flowPages/CoveragePage';
import { useFlowNavigation } from '@/presentation/hooks/useFlowNavigation';
import type { PropertyUSRoutes } from '@/presentation/navigation/propertyUSRoutes';
import { useAppSelector } from '@/state/hooks';
import type { RootState } from '@/state/store';
import { useTexts } from '@/state/translation';

const selectTitle = ({ provider }: RootState) =>
  provider.provider?.MSI?.productGroup.renter?.screen?.coverage_screen?.renters_optional_coverage
    ?.title;

/** What can be added to the chosen contents amount. The provider's configuration may give the page a title. */
export const OptionalCoverages = () => {
  const { i18n } = useTexts();
  const { goTo } = useFlowNavigation<PropertyUSRoutes>();
  const { pricing, coverage, choose, page } = useRentersCoverage();
  const title = useAppSelector(selectTitle);
  return (
    <CoveragePage
      {...page}
      icon="optionalcoverage"
      pinned="icon"
      lead={title && <ScreenTitle style={{ textAlign: 'center' }}>{i18n(title)}</ScreenTitle>}
      onContinue={() => goTo('landlord')}
    >
      {coverage &&
        GetOptionalCoverages.execute({ pricing, coverage }).map((optional) => {
          const name = optional.coverageOptinalName;
          return (
            <OptionalCoverageCard
              key={name}
              coverageOptinalName={name}
              price={extraPriceOf(optional)}
              isOn={hasOption(coverage, name)}
              onToggle={(isOn) => choose(withOption(coverage, name, isOn))}
            />
          );
        })}
      <ReferenceNotes notes={['renters_optional_coverage_footer:p:text']} />
    </CoveragePage>
  );
};
