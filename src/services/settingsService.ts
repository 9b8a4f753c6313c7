import { HttpClient } from './httpClient';

export const SettingsService = {
  app: () => HttpClient.get<{ app?: { support_hours?: string } }>('/settings/app'),
};
