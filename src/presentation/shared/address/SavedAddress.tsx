import { AddressLines } from './AddressLines';
import { InLine, Panel } from './styles';
import { AppText } from '@/presentation/components/basics/AppText';
import { CheckButton } from '@/presentation/components/choices/CheckButton';
import { Spacer } from '@/presentation/components/basics/Spacer';
import { colors } from '@/presentation/theme';
import { useAppSelector } from '@/state/hooks';
import { useTexts } from '@/state/translation';

/** The customer's own address, as the account has it. */
const OwnAddress = () => {
  const { strings } = useTexts();
  const user = useAppSelector((state) => state.user);
  return (
    <>
      <AppText fontSize={15} lineHeight={20} mediumWeight>
        {strings('traveller_profile:p:same_address')}
      </AppText>
      <Spacer height={10} />
      <AddressLines address={user} color={colors.greyDark} />
    </>
  );
};

export const SpouseSameAddressPanel = () => {
  const { strings } = useTexts();
  return (
    <>
      <AppText fontSize={15} lineHeight={20}>
        {strings('traveller_profile:p:spouse_cohabiting')}
      </AppText>
      <Spacer height={20} />
      <Panel>
        <OwnAddress />
      </Panel>
    </>
  );
};

type SavedAddressOptionProps = {
  isChecked: boolean;
  onClickCheck: () => void;
  onClickUncheck: () => void;
};

export const SavedAddressOption = (props: SavedAddressOptionProps) => (
  <InLine>
    <CheckButton
      {...props}
      isSquare
      isNoBorder
      vibration
      isDisabledCheckedRadio
      alignInputContent="flex-start"
    >
      <OwnAddress />
    </CheckButton>
  </InLine>
);
