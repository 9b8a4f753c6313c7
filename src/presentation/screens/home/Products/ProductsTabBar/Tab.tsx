import { Badge, Box, Column, Dimmed, Pointer, Strip } from './Tab.styles';
import { Gif } from '@/presentation/components/basics/Gif';
import { AppText } from '@/presentation/components/basics/AppText';
import { Touchable } from '@/presentation/components/buttons/Touchable';
import { colors } from '@/presentation/theme';
import type { ProductLineConfig } from '@/domain/productLines';
import { useTexts } from '@/state/translation';

type TabProps = {
  id: ProductLineConfig['id'];
  icon: string;
  name: string;
  /** Joins the selected tab to the products below it. */
  color: string;
  onPress: (id: ProductLineConfig['id']) => void;
  selectedTab: boolean;
  disabled?: boolean;
};

export const Tab = ({
  id,
  icon,
  name,
  color,
  onPress,
  selectedTab,
  disabled = false,
}: TabProps) => {
  const { strings } = useTexts();
  return (
    <Column>
      <Touchable
        role="tab"
        aria-selected={selectedTab}
        pressedOpacity={1}
        disabled={disabled}
        onPress={() => onPress(id)}
      >
        <Box>
          <Gif name={icon} width={60} height={60} />
          <AppText
            fontSize={12}
            lineHeight={14}
            mediumWeight
            textAlign="center"
            color={colors.greyMidDarkMedium}
          >
            {name}
          </AppText>
          {disabled && (
            <Dimmed>
              <Badge>
                <AppText
                  fontSize={8}
                  lineHeight={8}
                  mediumWeight
                  textAlign="center"
                  color={colors.keppel}
                  style={{ letterSpacing: 1 }}
                >
                  {strings('p:coming_soon', true)}
                </AppText>
              </Badge>
            </Dimmed>
          )}
        </Box>
      </Touchable>
      <Strip>{selectedTab && <Pointer $color={color} />}</Strip>
    </Column>
  );
};
