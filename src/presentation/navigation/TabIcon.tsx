import { View } from 'react-native';
import styled from 'styled-components/native';
import { Icon, type IconProps } from '@/presentation/components/basics/Icon';
import { isTablet } from '@/presentation/theme/device';

const MissedMessagesBubble = styled.View`
  position: absolute;
  top: -8px;
  right: -8px;
  z-index: 1;
  min-width: 16px;
  border-radius: 99px;
  background-color: ${({ theme }) => theme.colors.darkRed};
`;

const MissedMessagesText = styled.Text.attrs({ allowFontScaling: false })`
  min-width: 12px;
  padding: 1px;
  font-size: 10px;
  text-align: center;
  color: ${({ theme }) => theme.colors.white};
`;

const size = isTablet ? 16 : 20;

type TabIconProps = Pick<IconProps, 'name' | 'color'> & { unread: number };

export const TabIcon = ({ unread, ...icon }: TabIconProps) => (
  <View>
    <Icon {...icon} width={size} height={size} />
    {unread > 0 && (
      <MissedMessagesBubble>
        <MissedMessagesText>{unread}</MissedMessagesText>
      </MissedMessagesBubble>
    )}
  </View>
);
