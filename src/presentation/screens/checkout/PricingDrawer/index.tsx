import { useEffect } from 'react';
import { Animated, ScrollView, View } from 'react-native';
import { Policies } from './Policies';
import { PriceDetails } from './PriceDetails';
import { Handle, PriceLine } from './styles';
import { useDrawer } from './useDrawer';
import { layers } from '@/presentation/components/basics/layers';
import { PaymentButton } from '@/presentation/screens/checkout/PaymentModal/PaymentButton';
import { AppText } from '@/presentation/components/basics/AppText';
import { FauxShadow } from '@/presentation/components/basics/FauxShadow';
import { Icon } from '@/presentation/components/basics/Icon';
import { HorizontalLine } from '@/presentation/components/basics/LineHorizontal';
import { Spacer } from '@/presentation/components/basics/Spacer';
import { TextPrice } from '@/presentation/components/basics/TextPrice';
import { backPriority, useSystemBack } from '@/presentation/hooks/systemBack';
import { colors, moderateScale } from '@/presentation/theme';
import type { SummaryPricingDetails } from '@/domain/checkout/quoteSummary';
import { useAppSelector } from '@/state/hooks';
import { useTexts } from '@/state/translation';

type DrawerProps = {
  pricing: SummaryPricingDetails;
  total: NonNullable<SummaryPricingDetails['total']>;
  onCover: (isCovering: boolean) => void;
};

const Drawer = ({ pricing, total, onCover }: DrawerProps) => {
  const { strings, i18n } = useTexts();
  const hasCard = useAppSelector((state) => state.payment.cardSelectedForPayment !== null);
  const drawer = useDrawer(moderateScale(hasCard ? 165 : 85));
  const { isExpanded } = drawer;
  // The open drawer covers the page, so system back closes it first.
  useSystemBack(backPriority.screen, isExpanded ? drawer.toggle : undefined);
  useEffect(() => {
    if (!isExpanded) return;
    onCover(true);
    return () => onCover(false);
  }, [isExpanded, onCover]);
  return (
    <View onLayout={drawer.onLayout} style={[layers.fill, { overflow: 'hidden' }]}>
      <Animated.View style={{ height: '100%', transform: [{ translateY: drawer.offset }] }}>
        <FauxShadow />
        <Handle {...drawer.dragHandlers}>
          <PriceLine aria-expanded={isExpanded} pressedOpacity={1} onPress={drawer.toggle}>
            <AppText fontSize={14} mediumWeight color={colors.persianRose}>
              {strings('quote_summary:due_now', true)}
            </AppText>
            <Animated.View style={{ transform: [{ rotate: drawer.rotate }] }}>
              <Icon name="arrowPink" width={14} height={8} resizeMode="contain" />
            </Animated.View>
            <View style={{ flex: 1 }} />
            <TextPrice currency={total} font={{ size: 28, color: colors.greyXDark }} />
          </PriceLine>
        </Handle>
        <View style={{ flex: 1, backgroundColor: colors.white }}>
          <HorizontalLine />
          <PaymentButton />
          {drawer.isOpen && (
            <ScrollView
              showsVerticalScrollIndicator={false}
              contentContainerStyle={{ paddingHorizontal: moderateScale(23) }}
            >
              <Policies policies={pricing.policies} />
              {pricing.footerText && (
                <>
                  <Spacer height={10} />
                  <AppText fontSize={12} textAlign="center" color={colors.purpleGrey}>
                    {i18n(pricing.footerText)}
                  </AppText>
                </>
              )}
              <PriceDetails pricingDetails={pricing} />
              <Spacer height={100} />
            </ScrollView>
          )}
        </View>
      </Animated.View>
    </View>
  );
};

type BottomSheetProps = Pick<DrawerProps, 'onCover'> & {
  quoteSummaryPricingDetails?: SummaryPricingDetails;
};

/** Keeps what is due in sight; pulled up, it shows how the amount comes about. */
export const BottomSheet = ({ quoteSummaryPricingDetails: pricing, onCover }: BottomSheetProps) =>
  pricing?.total ? <Drawer pricing={pricing} total={pricing.total} onCover={onCover} /> : null;
