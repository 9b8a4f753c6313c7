export interface Device {
  readonly appVersion: string;
  readonly buildNumber: string;
  readonly brand: string;
  readonly manufacturer: string;
  readonly model: string;
  /** The maker's code of the model, such as "iPhone15,2"; only iPhones and iPads have one. */
  readonly modelCode: string;
  readonly systemName: string;
  readonly systemVersion: string;
  readonly type: 'Handset' | 'Tablet' | 'Desktop';
  readonly isTablet: boolean;
  readonly pixelRatio: number;
  uniqueId(): Promise<string>;
  /** Empty without a mobile connection. */
  carrier(): Promise<string>;
}
