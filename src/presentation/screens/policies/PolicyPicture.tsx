import { Icon } from '@/presentation/components/basics/Icon';
import { Image } from '@/presentation/components/basics/Image';
import type { IconName } from '@/presentation/assets/icons';
import type { Policy } from '@/domain/policies';
import { codeOf, type ProductCode } from '@/domain/policies/kinds';

const pictures: Record<ProductCode, IconName> = {
  RENTER: 'rentersinsurance',
  PET: 'petinsurance',
  LIFE: 'lifeinsurance',
  TERM_LIFE: 'lifeinsurance',
  KIDS: 'kidinsurance',
  CANCER: 'cancerinsurance',
  CI: 'criticalillness',
  ADD: 'accidentinsurance',
  TRAVEL: 'multitripv2',
  MULTI_TRIP: 'multitripv2',
  PANDEMIC: 'covid',
  TRIPCAN_TRIPINT: 'tripcantv2',
  SINGLE_TRIP: 'singletripv2',
  TOP_UP: 'topupv2',
  HOSPITAL_CASH: 'hospitalcashdisabled',
  INCOME_PROTECTION: 'incomeprotectiondisabled',
};

/** The picture of a policy's product, or the agency's logo for an unknown one. */
export const PolicyPicture = ({ policy, size }: { policy: Policy; size: number }) => {
  const code = codeOf(policy);
  const look = { width: size, height: size, resizeMode: 'contain' } as const;
  return code ? (
    <Icon name={pictures[code]} {...look} />
  ) : (
    <Image name="velkologonotext" {...look} />
  );
};
