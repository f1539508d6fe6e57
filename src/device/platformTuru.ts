export type CihazPlatformu = {
  os: 'ios' | 'android' | 'web';
  /** On Android the API level. */
  osVersion: string;
  nativeApplicationVersion: string | null;
  nativeRuntimeVersion: string | null;
};
