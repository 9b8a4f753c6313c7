import { useEffect } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { Announcement } from '@/presentation/components/basics/Announcement';
import { Image } from '@/presentation/components/basics/Image';
import { useAnimatedValue, useNativeDriver } from '@/presentation/components/basics/motion';
import { colors, moderateScale } from '@/presentation/theme';
import { useTexts } from '@/state/translation';

const size = 85;

const styles = StyleSheet.create({
  ground: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  opaque: { backgroundColor: colors.gallery },
  box: { width: moderateScale(size), height: moderateScale(size) },
});

/** A plane that circles a planet. */
export const LoadingIndicator = ({ transparent }: { transparent?: boolean }) => {
  const { strings } = useTexts();
  const label = strings('loading:p:loading');
  const turn = useAnimatedValue(0);
  useEffect(() => {
    const flight = Animated.loop(
      Animated.timing(turn, {
        toValue: 1,
        duration: 1500,
        easing: Easing.linear,
        useNativeDriver,
      }),
    );
    flight.start();
    return () => flight.stop();
  }, [turn]);
  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] });
  return (
    <View
      accessible
      role="progressbar"
      aria-label={label}
      style={[styles.ground, !transparent && styles.opaque]}
    >
      <Announcement text={label} />
      <View style={styles.box}>
        <Image name="loadingPlanet" width={size} height={size} />
        <Animated.View style={[StyleSheet.absoluteFill, { transform: [{ rotate }] }]}>
          <Image name="loadingPlane" width={size} height={size} />
        </Animated.View>
      </View>
    </View>
  );
};
