import { useEffect, useState } from 'react';
import { Platform } from 'react-native';
import { CardRow } from './CardRow';
import { Flexible } from '@/presentation/screens/checkout/parts/styles';
import { Image } from '@/presentation/components/basics/Image';
import { colors } from '@/presentation/theme';
import type { ImageName } from '@/presentation/assets/images';
import { isWalletAvailable, payByWallet } from '@/services/checkout/wallet';

type Look = { name: string; logo: ImageName; width: number; height: number };

/** Each phone has one wallet. */
const looks: Partial<Record<typeof Platform.OS, Look>> = {
  ios: { name: 'Apple Pay', logo: 'logoapplepay', width: 62, height: 24 },
  android: { name: 'Google Pay', logo: 'gpaylogo', width: 62, height: 26 },
};
const look = looks[Platform.OS];

type WalletButtonProps = { totalPrice: number; closeModal: () => void };

export const WalletButton = ({ totalPrice, closeModal }: WalletButtonProps) => {
  const [isAvailable, setAvailable] = useState(false);
  useEffect(() => {
    let isShown = true;
    if (look) void isWalletAvailable().then((answer) => isShown && setAvailable(answer));
    return () => {
      isShown = false;
    };
  }, []);
  if (!look || !isAvailable) return null;
  const { name, logo, width, height } = look;
  return (
    <CardRow
      isFlat
      style={{ borderColor: colors.greyXDark }}
      onPress={() => {
        closeModal();
        void payByWallet(totalPrice);
      }}
    >
      <Flexible style={{ alignItems: 'center' }}>
        <Image name={logo} width={width} height={height} resizeMode="contain" aria-label={name} />
      </Flexible>
    </CardRow>
  );
};
