/** What the screens share that tell a customer why a product can't be offered. */
import styled from 'styled-components/native';
import { Touchable } from '@/presentation/components/buttons/Touchable';
import { moderateScaleUnrounded } from '@/presentation/theme';

export const Wrapper = styled.View`
  height: 100%;
`;

export const ScrollView = styled.ScrollView``;

export const ContactImgWrapper = styled.View`
  flex: 1;
  max-height: ${moderateScaleUnrounded(66)}px;
  align-items: center;
  justify-content: center;
`;

export const BtnContent = styled(Touchable)`
  min-height: 44px;
  flex-direction: row;
  align-items: center;
  justify-content: flex-end;
  padding: 0 ${moderateScaleUnrounded(15)}px;
`;

export const Icon = styled.Image.attrs({ resizeMode: 'contain' })`
  width: ${moderateScaleUnrounded(24)}px;
  height: ${moderateScaleUnrounded(24)}px;
  margin-left: ${moderateScaleUnrounded(5)}px;
`;
