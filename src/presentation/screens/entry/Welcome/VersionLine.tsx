import { FinePrintView } from '../../../components/LegalDocuments';
import { AppText } from '../../../components/AppText';
import { isStaging } from '@/config/buildSetting';
import { device } from '@/platform/device';

const version = `v${device.appVersion} - build: ${device.buildNumber}${isStaging() ? ' (DEV)' : ''}`;

export const VersionLine = () => (
  <FinePrintView>
    <AppText fontSize={8}>{version}</AppText>
  </FinePrintView>
);
