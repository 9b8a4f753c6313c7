import { useState } from 'react';
import { View } from 'react-native';
import styled from 'styled-components/native';
import { DeductibleInfoModal } from './DeductibleInfoModal';
import type { TranslationKey } from '@/config/texts';
import { AppText } from '@/presentation/components/basics/AppText';
import { Html } from '@/presentation/components/basics/Html';
import { Icon } from '@/presentation/components/basics/Icon';
import { Touchable } from '@/presentation/components/buttons/Touchable';
import { Section } from '@/presentation/components/flowPages/CoveragePage';
import { usePopup } from '@/presentation/hooks/usePopup';
import { moderateScale } from '@/presentation/theme';
import { LegacyColors } from '@/presentation/theme/legacyColors';
import { useTexts } from '@/state/translation';

const texts = {
  CA: {
    title: 'ca:emergency_medical:p:deductible_title',
    tip: 'ca:emergency_medical:p:deductible_text',
  },
  US: {
    title: 'travel_medical_usa:p:deductible_title',
    tip: 'travel_medical_usa:p:deductible_text',
  },
} satisfies Record<string, Record<string, TranslationKey>>;

const TitleRow = styled(Touchable)`
  flex-direction: row;
  align-items: center;
  gap: ${moderateScale(8)}px;
  min-height: 44px;
  margin: ${moderateScale(-10)}px 0;
`;

const Options = styled.View`
  flex-direction: row;
  gap: ${moderateScale(8)}px;
`;

const Option = styled(Touchable)`
  flex: 1;
  gap: ${moderateScale(6)}px;
  min-height: 44px;
`;

const AmountBox = styled.View<{ $isChosen: boolean }>`
  height: ${moderateScale(40)}px;
  align-items: center;
  justify-content: center;
  border: 1px solid ${({ $isChosen }) => ($isChosen ? LegacyColors.pink : LegacyColors.greyLight)};
  border-radius: ${moderateScale(6)}px;
  background-color: ${({ $isChosen }) => ($isChosen ? LegacyColors.pink : LegacyColors.white)};
`;

const amountText = (amount: number) => `$ ${amount}`;

type DeductibleChooserProps = {
  /** Whose texts to show. */
  country: keyof typeof texts;
  /** `difference` is written under the amount, such as "+ $12.00". */
  options: readonly { amount: number; difference?: string }[];
  chosen: number;
  onChoose: (amount: number) => void;
};

/** A section of a medical plan's page that opens to a row of deductibles, with a tip that explains them. */
export const DeductibleChooser = ({
  country,
  options,
  chosen,
  onChoose,
}: DeductibleChooserProps) => {
  const { strings } = useTexts();
  const popup = usePopup();
  const [isOpen, setOpen] = useState(false);
  const { title, tip } = texts[country];

  return (
    <Section>
      <TitleRow aria-expanded={isOpen} onPress={() => setOpen(!isOpen)}>
        <AppText fontSize={16} lineHeight={22} mediumWeight style={{ flex: 1 }}>
          {strings(title)}
        </AppText>
        <AppText fontSize={16}>{amountText(chosen)}</AppText>
        <Icon
          name="arrowuppink"
          width={14}
          height={14}
          resizeMode="contain"
          style={!isOpen && { transform: [{ rotate: '180deg' }] }}
        />
      </TitleRow>
      {isOpen && (
        <View>
          <Touchable
            style={{ minHeight: 44, justifyContent: 'center', marginBottom: moderateScale(6) }}
            onPress={() =>
              popup.open(<DeductibleInfoModal country={country} onClose={popup.close} />)
            }
          >
            <Html text={strings(tip)} fontSize={12} lineHeight={18} />
          </Touchable>
          <Options role="radiogroup" aria-label={strings(title)}>
            {options.map(({ amount, difference }) => {
              const isChosen = amount === chosen;
              return (
                <Option
                  key={amount}
                  role="radio"
                  aria-checked={isChosen}
                  onPress={() => onChoose(amount)}
                >
                  <AmountBox $isChosen={isChosen}>
                    <AppText
                      fontSize={14}
                      mediumWeight={isChosen}
                      color={isChosen ? LegacyColors.white : LegacyColors.greyMedium}
                    >
                      {amountText(amount)}
                    </AppText>
                  </AmountBox>
                  <AppText fontSize={11} mediumWeight textAlign="center">
                    {difference}
                  </AppText>
                </Option>
              );
            })}
          </Options>
        </View>
      )}
    </Section>
  );
};
