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
  const { address, address2, city, province, postal } = useAppSelector((state) => state.user);
  const lines = [
    [address2, address].filter(Boolean).join(', '),
    [city, province].filter(Boolean).join(', '),
    postal,
  ];
  return (
    <>
      <AppText fontSize={15} lineHeight={20} mediumWeight>
        {strings('traveller_profile:p:same_address')}
      </AppText>
      <Spacer height={10} />
      {lines.map((line, index) => (
        <AppText key={index} fontSize={14} lineHeight={22} color={colors.greyDark}>
          {line}
        </AppText>
      ))}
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
