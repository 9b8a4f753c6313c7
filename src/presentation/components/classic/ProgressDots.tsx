import { Dimensions, View, type ViewStyle } from 'react-native';
import styled from 'styled-components/native';
import { AppText } from '../AppText';
import { moderateScaleUnrounded as scale } from '../../theme';
import { LegacyColors } from '../../theme/legacyColors';
import { useTexts } from '@/state/translation';

const windowWidth = Dimensions.get('window').width;
const corner = scale(4);

/** Grows from its own size, so that it stands in a row as well as in a header that is as high as its content. */
const Column = styled.View`
  flex-grow: 1;
  flex-shrink: 1;
`;

const Items = styled.View`
  width: 100%;
  height: ${scale(40)}px;
  flex-direction: row;
  align-items: center;
  justify-content: center;
`;

const outlined = (isLit: boolean): ViewStyle => ({
  marginHorizontal: scale(5),
  borderWidth: scale(2),
  borderColor: LegacyColors.pink,
  backgroundColor: isLit ? LegacyColors.pink : LegacyColors.white,
});

const looks = {
  dot: (isLit: boolean): ViewStyle => ({
    ...outlined(isLit),
    width: scale(10),
    height: scale(10),
    borderRadius: scale(20),
  }),
  bar: (isLit: boolean): ViewStyle => ({
    ...outlined(isLit),
    width: scale(40),
    height: scale(5),
    borderRadius: scale(5),
  }),
  /** Segments that join into one bar. */
  slider: (isLit: boolean, place: number, length: number): ViewStyle => ({
    width: Math.round((0.5 * windowWidth) / length),
    height: scale(5),
    backgroundColor: LegacyColors.pink,
    opacity: isLit ? 1 : 0.15,
    ...(place === 0 && { borderTopLeftRadius: corner, borderBottomLeftRadius: corner }),
    ...(place === length - 1 && { borderTopRightRadius: corner, borderBottomRightRadius: corner }),
  }),
};

export type ProgressDotsProps = {
  length?: number;
  /** The last step that is lit, counted from 0. */
  activeItem?: number;
  /** Usually whom the questions are about. */
  title?: string;
  isBar?: boolean;
  isSlider?: boolean;
};

/** How far the customer is. */
export const ProgressDots = ({
  length = 0,
  activeItem = -1,
  title,
  isBar,
  isSlider,
}: ProgressDotsProps) => {
  const { strings } = useTexts();
  const look = looks[isSlider ? 'slider' : isBar ? 'bar' : 'dot'];
  return (
    <Column>
      <Items
        accessible
        role="progressbar"
        aria-label={strings('p:step')}
        aria-valuemin={0}
        aria-valuemax={length}
        aria-valuenow={Math.min(activeItem + 1, length)}
      >
        {Array.from({ length }, (_, place) => (
          <View key={place} style={look(place <= activeItem, place, length)} />
        ))}
      </Items>
      {title !== undefined && (
        <AppText fontSize={12} lineHeight={13} color={LegacyColors.greyMidDark} textAlign="center">
          {title}
        </AppText>
      )}
    </Column>
  );
};
