import styled from 'styled-components/native';
import { Inset } from '@/presentation/components/flowPages/CoveragePage';
import { LegacyColors } from '@/presentation/theme/legacyColors';

/** The grey band under a page's header that explains what is being asked. */
export const IntroBand = styled(Inset)`
  background-color: ${LegacyColors.alabaster};
`;
