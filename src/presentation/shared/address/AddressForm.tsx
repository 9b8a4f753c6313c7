import { useEffect, useRef } from 'react';
import { View, type ScrollView } from 'react-native';
import { AddressManualFields } from './AddressManualFields';
import { AddressSearch } from './AddressSearch';
import { SpouseSameAddressPanel } from './SavedAddress';
import { useAddressEntry } from './useAddressEntry';
import { ScreenLayout } from '@/presentation/components/layouts/ScreenLayout';
import { ScreenTitle } from '@/presentation/components/basics/ScreenTitle';
import { Spacer } from '@/presentation/components/basics/Spacer';
import { useBackAction } from '@/presentation/hooks/useBackAction';
import type { ProgressIndicatorConfig } from '@/presentation/components/basics/ProgressIndicator';
import { isCompleteAddress, type EnteredAddress } from '@/domain/addressEntry';
import { useAppSelector } from '@/state/hooks';

export type AddressFormProps = {
  title: string;
  /** Entered before, on a page that is gone. */
  entered?: EnteredAddress;
  /** A spouse lives where the customer lives: there is nothing to enter. */
  isSpouse?: boolean;
  /** Doesn't offer the customer's own address, which is the one being entered. */
  addressInfoModal?: boolean;
  onPressCloseButton?: () => void;
  callBackUpdateAddress?: (address: EnteredAddress) => void;
  goBackToPreviousScreenFn?: () => void;
  progressIndicator?: ProgressIndicatorConfig;
  fixedButtonText: string;
};

/** The address form. Its button calls back only with a complete address. */
export const AddressForm = ({
  title,
  entered,
  isSpouse = false,
  addressInfoModal = false,
  onPressCloseButton,
  callBackUpdateAddress,
  goBackToPreviousScreenFn,
  progressIndicator,
  fixedButtonText,
}: AddressFormProps) => {
  const user = useAppSelector((state) => state.user);
  const country = useAppSelector((state) => state.settings.countryResidence);
  const entry = useAddressEntry(country, entered);
  const { side, draft, found, turnTo } = entry;
  const typed = isCompleteAddress(draft, country) ? draft : undefined;
  const address = isSpouse ? { ...user, aptNumber: user.address2 } : typed;

  const isBack = side === 'back';
  const goBack = useBackAction(isBack ? () => turnTo('front') : undefined);

  // The keyboard leaves no room for what was found below the title and the field, so the title scrolls away.
  const scroll = useRef<ScrollView>(null);
  const fieldTop = useRef(0);
  useEffect(() => {
    if (found) scroll.current?.scrollTo({ y: fieldTop.current });
  }, [found]);
  useEffect(() => scroll.current?.scrollTo({ y: 0 }), [side]);

  return (
    <ScreenLayout
      hasLogo
      contentScrolls
      scrollRef={scroll}
      keyboardAvoid
      hasContentAnimated
      progressIndicator={progressIndicator}
      onPressCloseButton={onPressCloseButton}
      onPressBackButton={isBack ? goBack : goBackToPreviousScreenFn}
      fixedButtonText={fixedButtonText}
      fixedButtonAction={() => address && callBackUpdateAddress?.(address)}
      fixedButtonDisabled={!address}
    >
      <Spacer height={10} />
      <ScreenTitle>{title}</ScreenTitle>
      <Spacer height={30} />
      {isSpouse ? (
        <SpouseSameAddressPanel />
      ) : isBack ? (
        <AddressManualFields entry={entry} country={country} />
      ) : (
        <View
          onLayout={({ nativeEvent }) => {
            fieldTop.current = nativeEvent.layout.y;
          }}
        >
          <AddressSearch entry={entry} country={country} offersOwnAddress={!addressInfoModal} />
        </View>
      )}
    </ScreenLayout>
  );
};
