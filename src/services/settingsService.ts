import { API } from './endpoints';
import { HttpClient } from './httpClient';
import type { AppSettings, GlobalSettings } from '@/domain/serverSettings';

export const SettingsService = {
  app: () => HttpClient.get<AppSettings>(API.GET_APP_SETTINGS),
  global: () => HttpClient.get<GlobalSettings>(API.GET_GLOBAL_SETTINGS),
};
