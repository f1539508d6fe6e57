export type TelefonAyarlari = {
  os: 'android' | 'ios';
  /** Such as "tr-TR". */
  dil: string;
  sema?: 'light' | 'dark';
  /** An address that starts the app. */
  link?: string;
};
