import { FinePrintView } from '@/presentation/shared/legal';
import { AppText } from '@/presentation/components/basics/AppText';
import { isStaging } from '@/config/buildSetting';
import { device } from '@/platform/device';

const version = `v${device.appVersion} - build: ${device.buildNumber}${isStaging() ? ' (DEV)' : ''}`;

export const VersionLine = () => (
  <FinePrintView>
    <AppText fontSize={8}>{version}</AppText>
  </FinePrintView>
);
