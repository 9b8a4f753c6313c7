import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useState } from 'react';
import { IntroBand } from './IntroBand';
import { MultiTripInfoModal } from './popups';
import { useTravelCover } from './useTravelCover';
import { atLeastMinimum } from '@/domain/shownPrices';
import { daysOfTripLength } from '@/domain/travel/multiTrip';
import { AppText } from '@/presentation/components/basics/AppText';
import { Icon } from '@/presentation/components/basics/Icon';
import { LineHorizontal } from '@/presentation/components/basics/LineHorizontal';
import { Touchable } from '@/presentation/components/buttons/Touchable';
import { Inset, LeadText, PricedRows, Row } from '@/presentation/components/flowPages/CoveragePage';
import { ClassicScreenLayout } from '@/presentation/components/layouts/classic/ClassicScreenLayout';
import { HeaderTitle } from '@/presentation/components/layouts/classic/headings';
import { useBackAction } from '@/presentation/hooks/useBackAction';
import { useLeaveFlow } from '@/presentation/hooks/useLeaveFlow';
import { useOnDisplay } from '@/presentation/hooks/useOnDisplay';
import { useOnFocus } from '@/presentation/hooks/useOnFocus';
import { usePopup } from '@/presentation/hooks/usePopup';
import { useSubmit } from '@/presentation/hooks/useSubmit';
import type { ProductExitRoutes } from '@/presentation/navigation/routes';
import type { TravelCARoutes } from '@/presentation/navigation/travelRoutes';
import { QuoteSummaryInterceptor } from '@/services/quotes/quoteSummaryInterceptor';
import { SupportChat } from '@/services/supportChat';
import { priceMultiTrip } from '@/services/travellers/tripPrices';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { useMoney } from '@/state/rules/money';
import { chooseTripLength, restoreSingleTrip } from '@/state/rules/travelCover';
import { updateActiveMultiTrip, updateTotalMultiTripPricing } from '@/state/slices/newPolicy';
import { useTexts } from '@/state/translation';

/** Gives up the upgrade from a single trip, and quotes that trip again. */
const useMoveBackToSingleTrip = () => {
  // Not `useFlowNavigation`: this screen is gone by the time the quote arrives.
  const navigation = useNavigation<NativeStackNavigationProp<TravelCARoutes & ProductExitRoutes>>();
  return useSubmit(() => {
    restoreSingleTrip();
    navigation.popToTop();
    return QuoteSummaryInterceptor.executeTravellCanada(navigation);
  });
};

/** Asks for the longest trip of the year, showing what each length costs. */
export const MultiTripCoverage = () => {
  const { strings } = useTexts();
  const { convertToCurrency } = useMoney();
  const dispatch = useAppDispatch();
  const popup = usePopup();
  const { trip, goTo } = useTravelCover();
  const { activeTrip, recommendedTrip, totalTripPricing } = trip.multiTrip;
  const zendeskToken = useAppSelector((state) => state.userAppInfo.zendeskToken);
  const [isBackToSingleTrip] = useState(trip.upsellIsBackToSingle);

  // A page that is opened anew begins with the recommended length; a return keeps the chosen one.
  useOnDisplay(() => dispatch(updateActiveMultiTrip(recommendedTrip)));
  const loadPrices = useSubmit(priceMultiTrip);
  useOnFocus(() => {
    if (isBackToSingleTrip) return;
    // The prices of earlier dates must not stay when the request fails.
    dispatch(updateTotalMultiTripPricing([]));
    void loadPrices();
  });
  useOnDisplay(() => SupportChat.init(dispatch, zendeskToken));

  const moveBackToSingleTrip = useMoveBackToSingleTrip();
  const handleMoveBackToSingleTrip = trip.upsellActive
    ? () => void moveBackToSingleTrip()
    : undefined;
  const goBack = useBackAction(handleMoveBackToSingleTrip);
  const leaveFlow = useLeaveFlow();

  const rows = totalTripPricing.map(({ tripLength, price }) => ({
    id: tripLength,
    label: `${daysOfTripLength(tripLength)} ${strings('p:days')}`,
    price,
    isTicked: tripLength === activeTrip,
    badge: tripLength === recommendedTrip ? strings('ca:multitrip_coverage:p:popular') : undefined,
  }));
  const total = rows.find((row) => row.isTicked)?.price;
  const choose = ({ id }: { id: string }) => chooseTripLength(id);

  return (
    <ClassicScreenLayout
      navStyle="back-close"
      navBackAction={goBack}
      navCloseAction={handleMoveBackToSingleTrip ?? leaveFlow}
      headerContent={<HeaderTitle>{strings('multi_trip:p:coverage_title')}</HeaderTitle>}
      contentScrolls
      noHorizontalPadding
      fixedButtonText={strings(rows.length ? 'button:continue' : 'p:try_again')}
      fixedButtonTextWithPrice={
        total === undefined ? undefined : convertToCurrency(atLeastMinimum(total))
      }
      fixedButtonDisabled={rows.length > 0 && !total}
      fixedButtonAction={() => (rows.length ? goTo('MultiTripEmergencyMedical') : loadPrices())}
    >
      <IntroBand>
        <LeadText
          text="multi_trip:p:coverage_text"
          fontSize={14}
          lineHeight={18}
          onLearnMore={() => popup.open(<MultiTripInfoModal onClose={popup.close} />)}
        />
      </IntroBand>
      <Inset>
        <Row style={{ justifyContent: 'space-between' }}>
          <AppText fontSize={12} mediumWeight>
            {strings('ca:multitrip_coverage:p:max_length_per_trip')}
          </AppText>
          <AppText fontSize={12} mediumWeight>
            {strings('ca:multitrip_coverage:p:you_pay')}
          </AppText>
        </Row>
        <PricedRows rows={rows.filter((row) => row.badge)} onTick={choose} />
        <LineHorizontal />
        <PricedRows rows={rows.filter((row) => !row.badge)} onTick={choose} />
        <Touchable hitSlop={8} onPress={() => void SupportChat.openChat(dispatch)}>
          <Row>
            <Icon name="connectagent" width={30} height={30} resizeMode="contain" />
            <AppText fontSize={14} lineHeight={20} style={{ flex: 1 }}>
              {strings('ca:multitrip_coverage:p:need_help')}
            </AppText>
          </Row>
        </Touchable>
      </Inset>
    </ClassicScreenLayout>
  );
};
