import { fullName } from '@/domain/people';
import type { TravellerInfo } from '@/domain/questionnaires';
import { AppText } from '@/presentation/components/basics/AppText';
import { LegacyColors } from '@/presentation/theme/legacyColors';

/** Whose turn it is, above a page without questions. */
export const TravellerName = ({ traveller }: { traveller?: TravellerInfo }) => (
  <AppText fontSize={12} lineHeight={13} textAlign="center" color={LegacyColors.greyMidDark}>
    {traveller && fullName(traveller)}
  </AppText>
);
