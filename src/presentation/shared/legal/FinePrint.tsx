import styled from 'styled-components/native';
import { AppText } from '@/presentation/components/basics/AppText';
import { moderateScale } from '@/presentation/theme';
import { useTexts } from '@/state/translation';

export const FinePrintView = styled.View`
  flex-direction: row;
  justify-content: center;
  padding: ${moderateScale(2)}px 0;
`;

/** Who sells and who underwrites, where no product is named yet. */
export const FinePrint = () => {
  const { strings } = useTexts();
  return (
    <FinePrintView>
      <AppText fontSize={8}>{strings('intro:p:fineprint')}</AppText>
    </FinePrintView>
  );
};
