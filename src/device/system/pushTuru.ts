/** What the service puts into a notification, and a tap hands to the app. */
export type PushVerisi = { bildirimId?: string | number; konusmaId?: string | number };

export type Push = {
  /** Emulators get no notifications. */
  cihazMi: boolean;
  /** Whether they are allowed; asks nobody. */
  izinVarMi: () => Promise<boolean>;
  izinAl: () => Promise<boolean>;
  /** Android sorts notifications into channels, and asks for permission only when there is one. */
  kanalKur: (kanal: {
    id: string;
    name: string;
    isik: string;
    titresim: number[];
  }) => Promise<void>;
  jetonAl: (proje: string) => Promise<string>;
  dokunmalariDinle: (islem: (veri: PushVerisi) => void) => () => void;
};
