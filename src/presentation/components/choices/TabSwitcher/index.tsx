import { useState, type ReactNode } from 'react';
import { Animated, View } from 'react-native';
import { ActiveBar, Bar, Line, Tab, TabSwitcherTitle, Titles } from './styles';
import { glideLayout, useAnimatedValue } from '@/presentation/components/basics/motion';
import { colors } from '@/presentation/theme';

type TabSwitcherProps = {
  leftTitle?: string;
  rightTitle?: string;
  leftContent?: ReactNode;
  rightContent?: ReactNode;
  isCenterTitle?: boolean;
};

const between = (value: Animated.Value, from: string, to: string) =>
  value.interpolate({ inputRange: [0, 100], outputRange: [from, to] });

/** Two contents under two titles; a bar stretches from one title to the other. */
export const TabSwitcher = ({
  leftTitle,
  rightTitle,
  leftContent,
  rightContent,
  isCenterTitle,
}: TabSwitcherProps) => {
  const [active, setActive] = useState<'left' | 'right'>('left');
  const leftColour = useAnimatedValue(0);
  const rightColour = useAnimatedValue(0);
  const barLeft = useAnimatedValue(0);
  const barRight = useAnimatedValue(60);

  const movements = {
    right: () => [
      glideLayout(leftColour, 100),
      glideLayout(rightColour, 100, 150),
      Animated.stagger(200, [glideLayout(barRight, 0), glideLayout(barLeft, 60, 150)]),
    ],
    left: () => [
      glideLayout(leftColour, 0),
      glideLayout(rightColour, 0),
      Animated.stagger(200, [glideLayout(barLeft, 0), glideLayout(barRight, 60)]),
    ],
  };
  const switchTo = (side: keyof typeof movements) => {
    if (side === active) return;
    requestAnimationFrame(() =>
      Animated.parallel(movements[side]()).start(({ finished }) => finished && setActive(side)),
    );
  };

  const tabs = [
    {
      side: 'left',
      title: leftTitle,
      color: between(leftColour, colors.greyXDark, colors.shadowBlue),
    },
    {
      side: 'right',
      title: rightTitle,
      color: between(rightColour, colors.shadowBlue, colors.greyXDark),
    },
  ] as const;
  return (
    <View>
      <Titles role="tablist">
        {tabs.map(({ side, title, color }) => (
          <Tab
            key={side}
            role="tab"
            aria-selected={side === active}
            hitSlop={10}
            onPress={() => switchTo(side)}
          >
            <TabSwitcherTitle style={{ color, textAlign: isCenterTitle ? 'center' : side }}>
              {title}
            </TabSwitcherTitle>
          </Tab>
        ))}
      </Titles>
      <Bar>
        <Line />
        <ActiveBar
          style={{ left: between(barLeft, '0%', '100%'), right: between(barRight, '0%', '100%') }}
        />
      </Bar>
      {active === 'left' ? leftContent : rightContent}
    </View>
  );
};
