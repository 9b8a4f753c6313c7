import type { ReactNode } from 'react';
import { View } from 'react-native';
import styled from 'styled-components/native';
import { AppText } from '@/presentation/components/basics/AppText';
import { AppButton } from '@/presentation/components/buttons/AppButton';
import { Touchable } from '@/presentation/components/buttons/Touchable';
import { moderateScale } from '@/presentation/theme';
import { LegacyColors } from '@/presentation/theme/legacyColors';

export const Card = styled.View`
  gap: ${moderateScale(15)}px;
  margin-bottom: ${moderateScale(15)}px;
  padding: ${moderateScale(20)}px;
  border-radius: ${moderateScale(12)}px;
  background-color: ${LegacyColors.white};
`;

export const Row = styled.View`
  flex-direction: row;
  justify-content: space-between;
  gap: ${moderateScale(10)}px;
`;

export const Heading = styled(AppText).attrs<{ 'aria-level'?: number }>({
  role: 'heading',
  'aria-level': 2,
  fontSize: 14,
  lineHeight: 20,
  mediumWeight: true,
})`
  flex-shrink: 1;
`;

export const Note = styled(AppText).attrs({
  fontSize: 14,
  lineHeight: 20,
  color: LegacyColors.greyMedium,
})`
  flex-shrink: 1;
`;

type FactProps = { label: string; isHeading?: boolean; values?: readonly string[] };

/** A label on the left, and its values under one another on the right. */
export const Fact = ({ label, isHeading, values = [] }: FactProps) => (
  <Row>
    {isHeading ? <Heading>{label}</Heading> : <Note>{label}</Note>}
    <View style={{ maxWidth: '65%', gap: moderateScale(6) }}>
      {values.map((value, index) => (
        <Note key={index} textAlign="right">
          {value}
        </Note>
      ))}
    </View>
  </Row>
);

export const SmallButton = (button: { text: string; onClick: () => void }) => (
  <AppButton
    {...button}
    variant="light"
    textSize="small"
    height={Math.max(44, moderateScale(44))}
  />
);

export const Link = ({ onPress, children }: { onPress: () => void; children: ReactNode }) => (
  <Touchable hitSlop={12} onPress={onPress} style={{ alignSelf: 'flex-end' }}>
    <AppText fontSize={14} lineHeight={20} color={LegacyColors.pink} textDecorationLine="underline">
      {children}
    </AppText>
  </Touchable>
);
