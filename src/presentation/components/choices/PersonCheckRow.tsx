import { View } from 'react-native';
import { CheckButton } from './CheckButton';
import { AppText } from '@/presentation/components/basics/AppText';
import { colors, moderateScale } from '@/presentation/theme';
import { useTexts } from '@/state/translation';

type Tag = { text: string; color: string };

type PersonCheckRowProps = {
  name: string;
  age?: number;
  /** Why somebody can't be chosen, such as "Already Insured". */
  tag?: Tag | readonly Tag[];
  isAgeFaded?: boolean;
  isChecked: boolean;
  /** Several people can be chosen, and each can be taken back. */
  isMultiple?: boolean;
  /** A single choice can be taken back too. */
  canUntick?: boolean;
  /** Marks who has this cover already. */
  isGreen?: boolean;
  isDisabled?: boolean;
  /** The tick follows `isChecked`: a choice that is refused never shows. */
  onPress: () => void;
};

/** Somebody who can be insured. */
export const PersonCheckRow = ({
  name,
  age,
  tag = [],
  isAgeFaded,
  isChecked,
  isMultiple = false,
  canUntick = isMultiple,
  isGreen = false,
  isDisabled = false,
  onPress,
}: PersonCheckRowProps) => {
  const { strings } = useTexts();
  // The tag says why the row is disabled, so it isn't dimmed.
  const dimmed = isDisabled && { opacity: 0.4 };
  return (
    <CheckButton
      isChecked={isChecked}
      isDisabledCheckedRadio
      isSquare={isMultiple}
      isRadioColorGreen={isGreen}
      disabled={isDisabled}
      disabledOpacity={1}
      vibration
      onClickCheck={onPress}
      onClickUncheck={canUntick ? onPress : undefined}
    >
      <View
        style={{
          flexDirection: 'row',
          alignItems: 'center',
          gap: moderateScale(10),
          paddingVertical: moderateScale(10),
          paddingRight: moderateScale(15),
        }}
      >
        <View style={{ flex: 1 }}>
          <AppText fontSize={16} lineHeight={20} mediumWeight style={dimmed}>
            {name}
          </AppText>
          {[tag].flat().map(({ text, color }) => (
            <AppText key={text} fontSize={12} lineHeight={16} color={color}>
              {text}
            </AppText>
          ))}
        </View>
        {Number.isFinite(age) && (
          <AppText
            fontSize={14}
            color={colors.greyMidDarkMedium}
            style={[isAgeFaded && { opacity: 0.5 }, dimmed]}
          >
            {`${age} ${strings('yrs')}`}
          </AppText>
        )}
      </View>
    </CheckButton>
  );
};
