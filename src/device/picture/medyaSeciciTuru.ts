export type MedyaTuru = 'images' | 'videos';

export type SecimIstegi = {
  mediaTypes?: MedyaTuru[];
  allowsMultipleSelection?: boolean;
  /** The reader may crop or trim. */
  allowsEditing?: boolean;
  aspect?: [number, number];
  base64?: boolean;
  /** Seconds. */
  videoMaxDuration?: number;
};

export type SecilenDosya = {
  uri: string;
  /** Pixels. */
  width: number;
  height: number;
  type: MedyaTuru;
  base64?: string;
  /** Milliseconds. */
  duration?: number;
};

/** The phone's own camera and photo library. */
export type MedyaSecici = {
  kameraIzniAl: () => Promise<boolean>;
  kutuphaneIzniAl: () => Promise<boolean>;
  /** What was picked; nothing when the reader went back, or when the phone could not open it. */
  kamera: (istek: SecimIstegi) => Promise<SecilenDosya[]>;
  kutuphane: (istek: SecimIstegi) => Promise<SecilenDosya[]>;
  /** What was taken or picked while Android had ended the app. */
  yarimKalan: () => Promise<SecilenDosya[]>;
};
