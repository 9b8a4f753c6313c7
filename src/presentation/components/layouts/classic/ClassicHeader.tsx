import { useState, type ReactNode } from 'react';
import styled from 'styled-components/native';
import { HeaderSubtitle, HeaderTitle } from './headings';
import { ScrollBody } from './ScrollBody';
import { Announcement } from '@/presentation/components/basics/Announcement';
import { FauxShadow } from '@/presentation/components/basics/FauxShadow';
import { Spacer } from '@/presentation/components/basics/Spacer';
import { Touchable } from '@/presentation/components/buttons/Touchable';
import { moderateScaleUnrounded as scale } from '@/presentation/theme';
import { baseMargin, isIOS, isIphone10, isIphoneX } from '@/presentation/theme/device';
import { LegacyColors } from '@/presentation/theme/legacyColors';

const Band = styled.View<{ $isWhite: boolean; $fills: boolean }>`
  width: 100%;
  ${({ $fills }) => $fills && 'flex: 1;'}
  background-color: ${({ $isWhite }) => ($isWhite ? LegacyColors.white : LegacyColors.whiteDark)};
`;

const Content = styled.View`
  margin: ${scale(25)}px ${scale(baseMargin)}px ${scale(10)}px;
`;

const LowerEdge = styled.View`
  position: absolute;
  bottom: 0;
  width: 100%;
  pointer-events: none;
`;

const Titles = styled.View`
  flex-direction: row;
  align-items: center;
  justify-content: space-between;
  gap: ${scale(10)}px;
`;

const TitleTab = styled(Touchable).attrs({ role: 'tab', pressedOpacity: 1 })`
  flex-shrink: 1;
  min-height: 44px;
  justify-content: center;
`;

const TabText = styled.Text.attrs({ allowFontScaling: false })<{ $isSelected: boolean }>`
  font-family: ${({ theme, $isSelected }) =>
    $isSelected ? theme.fonts.familySemibold : theme.fonts.familyRegular};
  font-size: ${scale(24)}px;
  line-height: ${scale(32)}px;
  color: ${LegacyColors.blackXXDark};
  opacity: ${({ $isSelected }) => ($isSelected ? 1 : 0.3)};
`;

const TwoTitles = ({ titles }: { titles: string[] }) => {
  const [selected, select] = useState(0);
  return (
    <Titles role="tablist">
      {titles.map((title, place) => (
        <TitleTab key={place} aria-selected={place === selected} onPress={() => select(place)}>
          <TabText $isSelected={place === selected}>{title}</TabText>
        </TitleTab>
      ))}
    </Titles>
  );
};

/** Room for the logo bar, which lies over the top of the page. */
const logoBarHeight = (isIOS && (isIphoneX || isIphone10) ? 80 : 60) + baseMargin;

/** Room for the button, which rises with the keyboard, and for the line under the field. */
const fieldAboveKeyboard = scale(83 + 25);

export type ClassicHeaderProps = {
  title?: string;
  titleRight?: string;
  subtitle?: string;
  /** "heading" draws the titles, anything else `headerContent`. */
  headerType?: 'heading' | 'content';
  headerContent?: ReactNode;
  headerFill?: boolean;
  noHeaderShadow?: boolean;
  /** Leaves room for the logo bar. */
  navSpace?: boolean;
  isWhite?: boolean;
};

export const ClassicHeader = ({
  title = '',
  titleRight,
  subtitle,
  headerType,
  headerContent,
  headerFill = false,
  noHeaderShadow,
  navSpace,
  isWhite = false,
}: ClassicHeaderProps) => {
  const content = (
    <>
      {navSpace && <Spacer height={logoBarHeight} />}
      <Content style={headerFill && { flexGrow: 1 }}>
        {headerType === 'heading' ? (
          <>
            {titleRight ? (
              <TwoTitles titles={[title, titleRight]} />
            ) : (
              <>
                <HeaderTitle aria-live="polite">{title}</HeaderTitle>
                <Announcement text={title} onlyChanges />
              </>
            )}
            {Boolean(subtitle) && (
              <>
                <Spacer height={10} />
                <HeaderSubtitle>{subtitle}</HeaderSubtitle>
              </>
            )}
          </>
        ) : (
          headerContent
        )}
      </Content>
    </>
  );
  return (
    <Band $isWhite={isWhite} $fills={headerFill}>
      {headerFill ? (
        // The free height of a small phone, or above a keyboard, can be less than the content needs.
        <ScrollBody fieldAboveKeyboard={fieldAboveKeyboard}>{content}</ScrollBody>
      ) : (
        content
      )}
      {!noHeaderShadow && (
        <LowerEdge>
          <FauxShadow />
        </LowerEdge>
      )}
    </Band>
  );
};
