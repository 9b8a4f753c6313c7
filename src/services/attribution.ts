/*
 * Starts install attribution and sends each report to the server as a record with the
 * installation's id, the raw data and, on Android, the device id. A report that can't be described
 * or sent is dropped here, so the failure never reaches the attribution service.
 */
import { Platform } from 'react-native';
import { API } from './http/endpoints';
import { HttpClient } from './http/httpClient';
import { settings } from '@/config/settings';
import { attribution } from '@/platform/attribution';
import type { InstallReport } from '@/platform/attribution/types';
import { device } from '@/platform/device';

export type AttributionRecord = {
  attribution_data: { android_id?: string; appsflyer_data: unknown; appsflyer_uid: string };
};

export const MMPService = {
  saveMMPInfo: (record: AttributionRecord) => HttpClient.put<void>(API.UPDATE_ATTRIBUTION, record),
};

/**
 * `unique id` is awaited on Android only. Elsewhere the spread of `false` adds nothing, so the
 * record has no `android_id` key at all.
 */
const describeInstall = async ({
  installationId,
  data,
}: InstallReport): Promise<AttributionRecord> => ({
  attribution_data: {
    ...(Platform.OS === 'android' && { android_id: await device.uniqueId() }),
    appsflyer_data: data,
    appsflyer_uid: installationId,
  },
});

/** Starts install attribution and forwards its reports to the server. Returns the unsubscribe function. */
export const watchInstallReports = () =>
  attribution.start(
    { key: settings.attributionKey, appStoreId: settings.appStoreId },
    async (report) => {
      try {
        await MMPService.saveMMPInfo(await describeInstall(report));
      } catch {
        // The service reports again at the next start.
      }
    },
  );
