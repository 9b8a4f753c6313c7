import { API } from '@/services/http/endpoints';
import { HttpClient } from '@/services/http/httpClient';
import type { AppSettings, GlobalSettings } from '@/domain/serverSettings';

export const SettingsService = {
  app: () => HttpClient.get<AppSettings>(API.GET_APP_SETTINGS),
  global: () => HttpClient.get<GlobalSettings>(API.GET_GLOBAL_SETTINGS),
};
