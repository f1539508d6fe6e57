export type CihazPlatformu = {
  os: 'ios' | 'android' | 'web';
  /** On Android the API level. */
  osVersion: string;
  nativeApplicationVersion: string | null;
  /** On Android the version code. */
  nativeBuildVersion: string | null;
  nativeRuntimeVersion: string | null;
};
