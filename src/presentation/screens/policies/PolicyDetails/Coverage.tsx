import { Fragment, type ReactElement } from 'react';
import { Fact, Heading, Link, Note } from './parts';
import { LineHorizontal } from '@/presentation/components/basics/LineHorizontal';
import type { TranslationKey } from '@/config/texts';
import { formatDay } from '@/domain/dates';
import type { Policy, PolicyPlan } from '@/domain/policies';
import {
  hasCriticalIllnessRider,
  hasTripDates,
  plansOf,
  termYearsOf,
} from '@/domain/policies/details';
import { isAnnualTravel, isUsAccident, kindOf, type PolicyKind } from '@/domain/policies/kinds';
import { useMoney } from '@/state/rules/money';
import { useTexts } from '@/state/translation';

type CoverageProps = {
  policy: Policy;
  /** Changes to the cover are made by an agent. */
  onAskForHelp: () => void;
};

const useWholeDollars = () => {
  const { convertToCurrency } = useMoney();
  return (amount?: number | null) =>
    convertToCurrency(Number(amount) || 0, { minimumFractionDigits: 0, maximumFractionDigits: 0 });
};

const limitOf = (plan: PolicyPlan, index = 0) => plan.coverage_limits?.[index]?.limit;
const isCharged = (plan: PolicyPlan) => (plan.charged_price ?? 0) > 0;

const benefitPeriods: Partial<Record<PolicyKind, TranslationKey>> = {
  hospitalcash: 'ca:hospitalcash_insurance:coverage:p:per_day',
  incomeprotection: 'ca:incomeprotection_insurance:coverage:p:per_week',
};

const LifeCoverage = ({ policy, onAskForHelp }: CoverageProps) => {
  const { strings } = useTexts();
  const dollars = useWholeDollars();
  const kind = kindOf(policy) ?? 'life';
  const isTermLife = kind === 'term-life';
  const period = benefitPeriods[kind];
  const coverage = strings('ca:my_policies:my_policies:p:coverage');

  const nameOf = (plan: PolicyPlan) => {
    if (isUsAccident(policy)) return strings('add_coverage:p:title');
    return kind === 'life' ? strings(plan.app_data?.description ?? {}) : coverage;
  };
  const amountOf = (plan: PolicyPlan) => {
    const limit = limitOf(plan);
    return limit ? [`${dollars(limit)} ${period ? strings(period) : ''}`.trim()] : [];
  };

  return (
    <>
      {kind === 'life' && <Heading>{coverage}</Heading>}
      {plansOf(policy)
        .filter((plan) => isCharged(plan) || isTermLife)
        .map((plan, index) => (
          <Fact
            key={index}
            label={isCharged(plan) ? nameOf(plan) : coverage}
            isHeading={!isCharged(plan)}
            values={amountOf(plan)}
          />
        ))}
      {kind === 'life' && !isUsAccident(policy) && (
        <Link onPress={onAskForHelp}>{strings('ca:my_policies:cancer_add:p:need_to_update')}</Link>
      )}
      {(isTermLife || kind === 'hospitalcash') && <LineHorizontal />}
      {isTermLife && (
        <Fact
          label={strings('p:term_length')}
          values={[`${termYearsOf(policy)} ${strings('p:years')}`]}
        />
      )}
      {isTermLife && hasCriticalIllnessRider(policy) && (
        <>
          <LineHorizontal />
          <Fact label={strings('upsell_ci:summary:text')} values={[strings('yes')]} />
        </>
      )}
    </>
  );
};

const TravelCoverage = ({ policy, onAskForHelp }: CoverageProps) => {
  const { strings } = useTexts();
  const [from, to] = [policy.departure_date, policy.expiry_date].map((day) =>
    day ? formatDay(day) : '',
  );
  const ending = policy.auto_renew
    ? strings('ca:my_policies:multiple_trip_medical:p:auto_renew')
    : strings('ca:my_policies:multiple_trip_medical:p:will_expire_on');
  return (
    <>
      <Fact
        isHeading
        label={strings(
          hasTripDates(policy) ? 'my_policies:p:trip_dates' : 'quote_summary:p:coverage_dates',
        )}
        values={[
          `${strings('ca:my_policies:single_trip_medical:p:from')} ${from}`,
          `${strings('ca:my_policies:single_trip_medical:p:to')} ${to}`,
        ]}
      />
      {isAnnualTravel(policy) ? (
        <>
          <Note>{`${ending} ${to}`}</Note>
          {!policy.auto_renew && (
            <Link onPress={onAskForHelp}>
              {strings('ca:my_policies:my_policies:p:renew_now').toLowerCase()}
            </Link>
          )}
          {policy.multi_trip_days ? (
            <Note>
              {strings('ca:my_policies:multiple_trip_medical:p:make_trip_longer', false, {
                number: policy.multi_trip_days,
              })}
            </Note>
          ) : null}
          <Link onPress={onAskForHelp}>
            {strings('ca:my_policies:multiple_trip_medical:p:request_to_extend')}
          </Link>
        </>
      ) : (
        <Link onPress={onAskForHelp}>
          {strings('ca:my_policies:single_trip_medical:p:need_to_extend')}
        </Link>
      )}
    </>
  );
};

/** The same for every pet plan; the server doesn't send them. */
const petLimits = { annual: 40_000, lifetime: 200_000 };

const PetCoverage = ({ policy }: CoverageProps) => {
  const { strings } = useTexts();
  const dollars = useWholeDollars();
  const plans = plansOf(policy);
  const cover =
    plans[0]?.plan_code === 'PET_ACCIDENT_ILLNESS_1'
      ? 'accident_illness_coverage'
      : 'accident_only';
  return (
    <>
      <Fact
        isHeading
        label={strings('ca:my_policies:my_policies:p:coverage')}
        values={[strings(`us:pet_insurance:coverage:p:${cover}`)]}
      />
      {plans.map((plan, index) => (
        <Fragment key={index}>
          <LineHorizontal />
          <Heading>{strings('us:pet_insurance:coverage:p:limits')}</Heading>
          <Fact
            label={strings('us:pet_insurance:coverage:p:annual')}
            values={[dollars(petLimits.annual)]}
          />
          <Fact
            label={strings('us:pet_insurance:coverage:p:per_incident')}
            values={[dollars(limitOf(plan))]}
          />
          <Fact
            label={strings('us:pet_insurance:coverage:p:lifetime')}
            values={[dollars(petLimits.lifetime)]}
          />
          <Fact
            label={strings('us:pet_insurance:coverage:p:deductible')}
            values={[dollars(plan.deductable_buyout)]}
          />
          <LineHorizontal />
          <Fact
            isHeading
            label={strings('us:pet_insurance:coverage:modal:co_insurance_title')}
            values={[`${100 - (plan.price_modifiers?.coinsurance ?? 0)}%`]}
          />
          <LineHorizontal />
        </Fragment>
      ))}
    </>
  );
};

const RenterCoverage = ({ policy }: CoverageProps) => {
  const { strings } = useTexts();
  const dollars = useWholeDollars();
  return (
    <>
      <Heading>{strings('ca:my_policies:my_policies:p:coverage')}</Heading>
      {plansOf(policy)
        .filter(isCharged)
        .map((plan, index) => (
          <Fragment key={index}>
            <Fact
              label={strings('us:renter_insurance:coverage:p:personal_liability')}
              values={[dollars(limitOf(plan, 1))]}
            />
            <Fact
              label={strings('us:renter_insurance:coverage:p:contents')}
              values={[dollars(limitOf(plan))]}
            />
            <Fact
              label={strings('us:renter_insurance:coverage:p:deductible')}
              values={[dollars(plan.deductable_buyout)]}
            />
          </Fragment>
        ))}
    </>
  );
};

/** What a policy covers, by its kind. Kids' policies and unknown products show nothing. */
export const Coverage = (props: CoverageProps): ReactElement | null => {
  switch (kindOf(props.policy)) {
    case 'life':
    case 'term-life':
    case 'hospitalcash':
    case 'incomeprotection':
      return <LifeCoverage {...props} />;
    case 'travel':
    case 'pandemic':
      return <TravelCoverage {...props} />;
    case 'pet':
      return <PetCoverage {...props} />;
    case 'renter':
      return <RenterCoverage {...props} />;
    case 'kids':
    case undefined:
      return null;
  }
};
