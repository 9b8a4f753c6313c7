import styled from 'styled-components/native';
import { moderateScale } from '@/presentation/theme';
import { appWindow } from '@/presentation/theme/window';

export const BottomTextWrapper = styled.View`
  padding: 13px 0 ${moderateScale(25)}px;
  align-items: center;
`;

export const ModalHeader = styled.View`
  height: ${moderateScale(60)}px;
  align-items: center;
  justify-content: center;
`;

export const ModalTitle = styled.View`
  padding: ${moderateScale(5)}px ${moderateScale(5)}px 0;
`;

export const Explanation = styled.ScrollView.attrs({ showsVerticalScrollIndicator: false })`
  flex-grow: 0;
  height: ${appWindow.height * 0.45}px;
`;
