export type Guncelleme = {
  /** The running update. */
  bilgi: {
    updateId: string | null;
    channel: string | null;
    runtimeVersion: string | null;
    createdAt: Date | null;
    isEmbeddedLaunch: boolean;
    isEmergencyLaunch: boolean;
    isEnabled: boolean;
    checkAutomatically: string | null;
  };
  manifest: () => object;
  kontrolEt: () => Promise<{ isAvailable: boolean }>;
  indir: () => Promise<unknown>;
  /** Starts the app again, on the newest update that is there. */
  yenidenBaslat: () => Promise<void>;
};
