import { HttpClient } from './httpClient';
import type { AppSettings, GlobalSettings } from '@/domain/serverSettings';

export const SettingsService = {
  app: () => HttpClient.get<AppSettings>('/settings/app'),
  global: () => HttpClient.get<GlobalSettings>('/settings/global'),
};
