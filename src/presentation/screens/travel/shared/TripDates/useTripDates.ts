import { useState } from 'react';
import { useNow } from '@/presentation/hooks/useNow';
import { useSubmit } from '@/presentation/hooks/useSubmit';
import { useFlowNavigation } from '@/presentation/hooks/useFlowNavigation';
import { useTravellers } from '@/presentation/screens/travel/shared/useTravellers';
import { countries } from '@/config/countries';
import { dayIn, timeIn } from '@/domain/dates';
import {
  lastsOneYear,
  limits,
  noPeriod,
  planRoute,
  tooManyDays,
  tripDays,
  withoutPassedDays,
  yearFrom,
  zoneOf,
  type PlanRoute,
  type TripCountry,
  type TripPeriod,
} from '@/domain/travellers/tripDates';
import { trackGotPricing } from '@/services/analytics';
import { forgetYearOfTrips, priceTrip, priceYearOfTrips } from '@/services/travellers/tripPrices';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import {
  resetPolicyDates,
  updateDepartureEndDate,
  updateDepartureStartDate,
  updateUSAPlanCode,
} from '@/state/slices/newPolicy';
import { updateToastStatus } from '@/state/slices/ui';
import { showDanger } from '@/state/toast';
import { useTexts } from '@/state/translation';

/**
 * The days of a period that haven't passed meanwhile. The compiler memoizes only what a hook returns here: as a plain
 * call in the hook below, every rendering would draw the whole calendar anew, also while the next page opens.
 */
const useOpenDays = (country: TripCountry, flowType: string, period: TripPeriod) =>
  withoutPassedDays(country, flowType, period, useNow());

/** The dates as they are picked, kept and priced. */
export const useTripDates = () => {
  const flow = useFlowNavigation<Record<PlanRoute, undefined>>();
  const { strings } = useTexts();
  const dispatch = useAppDispatch();
  const country = useAppSelector(({ settings }) =>
    settings.countryResidence === 'US' ? countries.US : countries.CA,
  );
  const flowType = useAppSelector((state) => state.newPolicy.flowType ?? '');
  const departureStartDate = useAppSelector((state) => state.newPolicy.travel.departureStartDate);
  const departureEndDate = useAppSelector((state) => state.newPolicy.travel.departureEndDate);
  const travellers = useTravellers();
  const now = useNow();
  const [pressed, pick] = useState(noPeriod);
  const picked = useOpenDays(country, flowType, pressed);
  const [wasReset, setWasReset] = useState(false);
  const isOneYear = lastsOneYear(flowType);

  const pressDay = (day: string) => {
    if (picked.end || (isOneYear && picked.start)) return;
    if (!picked.start) {
      pick({ start: day, end: '' });
      if (!isOneYear) dispatch(updateDepartureStartDate(day));
      return;
    }
    const period = { ...picked, end: day };
    pick(period);
    dispatch(updateDepartureEndDate(day));
    if (day === picked.start) {
      dispatch(
        updateToastStatus({
          toastActive: true,
          toastMessage: `${strings('date_select:p:same_day_warning')} ${day}`,
          toastStatus: 'warning',
        }),
      );
    }
    void priceYearOfTrips(period);
  };

  const goOn = () => {
    const route = planRoute(country.key, flowType);
    // The Canadian medical plan is compared with itself for other dates: each has a page of its own.
    if (route === 'EmergencyMedical') flow.push(route);
    else flow.goTo(route);
  };

  const beginYear = () => {
    const zone = zoneOf('CA');
    // Who is away already is covered from now on, whenever they left.
    const isAway = flowType === 'multitrip-post-departure';
    const first = isAway ? dayIn(zone) : picked.start;
    dispatch(updateDepartureStartDate(isAway ? `${first} ${timeIn(zone)}` : first));
    dispatch(updateDepartureEndDate(yearFrom(first)));
    goOn();
  };

  const priceAndGoOn = useSubmit(async (period: TripPeriod) => {
    trackGotPricing();
    const days = tooManyDays(travellers);
    if (country.key === 'CA' && tripDays(period) >= days) {
      showDanger(strings('date_select:p:trip_too_long', false, { days }));
      return;
    }
    // Top-up is priced once the customer has told how long the other cover lasts.
    if (flowType.startsWith('topup') || (await priceTrip(period))) goOn();
  });

  const kept = useOpenDays(country, flowType, { start: departureStartDate, end: departureEndDate });
  const chosen = picked.start ? picked : isOneYear ? noPeriod : kept;
  const isChosen = Boolean(chosen.start && (isOneYear || chosen.end));
  return {
    flowType,
    picked,
    wasReset,
    /** What can be confirmed: the days just picked, or those kept from before. */
    confirmable: isChosen ? chosen : undefined,
    limits: limits(country, flowType, picked.start, now),
    pressDay,
    confirm: () => (isOneYear ? beginYear() : void priceAndGoOn(chosen)),
    reset: () => {
      forgetYearOfTrips();
      pick(noPeriod);
      setWasReset(true);
      dispatch(resetPolicyDates());
    },
    discardDates: () => {
      forgetYearOfTrips();
      dispatch(resetPolicyDates());
      dispatch(updateUSAPlanCode(''));
    },
  };
};
