/**
 * The app's version numbers as constants, which other settings read.
 */
export const surumBilgileri = {
  appSurum: '2.46.37',
  iosBuildNumber: '2.46.37',
  androidVersionCode: 216,
  runtimeVersion: '9',
  sdkSurum: '54',
};
