export type TelefonAyarlari = {
  os: 'android' | 'ios';
  /** Such as "tr-TR". */
  dil: string;
  sema?: 'light' | 'dark';
  /** An address that starts the app. */
  link?: string;
  /** Has no other apps that pictures could go to. */
  yalniz?: boolean;
  /** A screen reader is on. */
  ekranOkuyucu?: boolean;
  /** Whether notifications are allowed, for as long as this says so. */
  bildirimIzni?: () => boolean;
  /** What the tapped notification holds that started the app. */
  dokunulanBildirim?: object;
  /** What the reader takes with the camera or picks from the photos. */
  secilenler?: { uri: string; type: 'image' | 'video'; width: number; height: number }[];
  /** Native modules that the installed app is too old to have, while newer code runs in it. */
  eksikModuller?: RegExp;
};

/** Where the app believes the local service and its site to be, when no setting names another. */
export const SITE = 'http://127.0.0.1:8123';
