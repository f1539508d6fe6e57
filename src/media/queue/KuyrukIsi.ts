import type { Sayi } from '../../records/degerler';

type Mesaj = {
  konusmaId: Sayi;
  /** Of the message that the thread shows until the service has stored it. */
  id: string;
};
type VideoOlculeri = {
  /** Pixels. */
  genislik?: number;
  yukseklik?: number;
  /** Its length, when the phone knows it. */
  saniye?: number;
};

/** What each kind of job sends. Files are addresses on the phone. */
export type KuyrukVerileri = {
  /** `id`: the video's record, stored before its file; `gonderiId`: the post made for it. */
  videoGonder: VideoOlculeri & { video: string; id: Sayi; gonderiId?: Sayi };
  mesajSesGonder: Mesaj & { ses: string; saniye?: number };
  mesajVideoGonder: Mesaj & VideoOlculeri & { videoUri: string };
  mesajResimGonder: Mesaj & { resimUri: string };
};

export type KuyrukIslemi = keyof KuyrukVerileri;

type Is<I extends KuyrukIslemi> = {
  id: string;
  islem: I;
  veri: KuyrukVerileri[I];
  /** "goruldu": the reader has put the line away. */
  durum: 'bekliyor' | 'isleniyor' | 'basarili' | 'hatali' | 'goruldu';
  /** The feed tells how the job is going. */
  akistaGoster: boolean;
};

/** An upload that goes on while the reader does something else. */
export type KuyrukIsi = { [I in KuyrukIslemi]: Is<I> }[KuyrukIslemi];
