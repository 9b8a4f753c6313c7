import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { AppText } from '@/presentation/components/basics/AppText';
import { colors, gradients, moderateScale } from '@/presentation/theme';

const height = moderateScale(30);

const styles = StyleSheet.create({
  ribbon: {
    alignSelf: 'flex-start',
    justifyContent: 'center',
    minWidth: moderateScale(180),
    height,
    marginTop: moderateScale(15),
    paddingHorizontal: height * 0.8,
    overflow: 'hidden',
  },
  // A white square on its corner, half outside the ribbon.
  notch: {
    position: 'absolute',
    right: -height * 0.7,
    width: height,
    height,
    backgroundColor: colors.white,
    transform: [{ rotate: '45deg' }],
  },
});

/** A yellow ribbon that starts at the page's left edge. */
export const Ribbon = ({ text }: { text: string }) => (
  <LinearGradient
    colors={gradients.gold}
    start={{ x: 0, y: 0 }}
    end={{ x: 1, y: 1 }}
    style={styles.ribbon}
  >
    <AppText fontSize={11} mediumWeight>
      {text}
    </AppText>
    <View style={styles.notch} />
  </LinearGradient>
);
