/*
 * Holds the conversations and messages, fills them with samples and offers the functions that
 * find, add and open them. Messages lie in one list and point to their conversation by konusmaId.
 * Read, deleted, archived and request states are sets of member ids, so one shared record can look
 * different to each member. The find functions return live objects, which callers change directly.
 * New messages should go through mesajEkle, which also updates the state of the conversation.
 */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { dosyaSakla } from '../dosyalar';
import { durumParcasi } from '../durumParcasi';
import { type Istek, tamAdres } from '../istek';
import type { OrnekOkur } from '../readers/okurlar';

export type OrnekMesaj = {
  id: number;
  konusmaId: number;
  uyeId: number;
  turu: 'yazi' | 'resim' | 'video' | 'ses' | 'bilgi';
  yazi: string;
  /** Unix seconds. */
  zaman: number;
  /** Who has read it. */
  okuyanlar: Set<number>;
  /** Who has deleted it for themselves. */
  silenler: Set<number>;
  cevapId?: number;
  /**
   * Keyed by member id, so each member has at most one.
   */
  emojiler: Map<number, string>;
  /** The photo, video or recording, as messages carry it. */
  medya?: (istek: Istek) => object;
};

export type OrnekKonusma = {
  id: number;
  uyeler: number[];
  grup?: {
    baslik: string;
    resim: string;
    aciklama: string;
    yoneticiler: Set<number>;
    /** By default everybody may. */
    herkesDavetEtsin?: boolean;
  };
  /** Members for whom it is a request of somebody they don't follow. */
  istek: Set<number>;
  /**
   * Ids of the members who have archived it; sessiz and silenler work the same way.
   */
  arsiv: Set<number>;
  sessiz: Set<number>;
  silenler: Set<number>;
};

/**
 * These numbers must match the readers' ids, because they are stored as uyeId and looked up as
 * such.
 */
const AYSE = 1;
const MEHMET = 2;
const EMILY = 3;
const NIGAR = 4;
const DAKIKA = 60;

/**
 * ses is the name of a file in ornekSesler, without its ending.
 */
type OrnekSes = { ses: string; saniye: number };
type OrnekYazi = [uyeId: number, yazi: string | OrnekSes, dakikaOnce: number];
/**
 * Each yazilar runs from oldest to newest. The last entry is treated as the newest and is the only
 * one left unread, so the order has to be kept.
 */
const yazismalar: { uyeler: number[]; grup?: string; istek?: number; yazilar: OrnekYazi[] }[] = [
  {
    uyeler: [AYSE, MEHMET],
    yazilar: [
      [MEHMET, 'Merhaba Ayşe! Bu ayki kitabı seçtik mi?', 2900],
      [AYSE, 'Merhaba! Ben Araba Sevdası diyorum, ne dersin?', 2890],
      [MEHMET, 'Harika olur. Bende eski bir baskısı var, notlarıyla birlikte getiririm.', 2880],
      [AYSE, 'O zaman perşembe akşamı, her zamanki kahvede.', 1500],
      [MEHMET, 'Anlaştık!', 1490],
      [MEHMET, 'Bu arada Kürk Mantolu Madonna incelemeni çok beğendim.', 12],
    ],
  },
  {
    uyeler: [AYSE, EMILY],
    yazilar: [
      [EMILY, 'Hi! Your quote from Madonna in a Fur Coat made my day.', 4400],
      [AYSE, 'Thank you! Have you read it in English?', 4390],
      [EMILY, { ses: 'baski', saniye: 6.06 }, 1210],
      [AYSE, { ses: 'yoldayim', saniye: 2.48 }, 1204],
      [EMILY, { ses: 'bolum', saniye: 24.27 }, 180],
      [EMILY, 'Yes, twice. Which one should I read next?', 95],
    ],
  },
  {
    uyeler: [AYSE, MEHMET, EMILY, NIGAR],
    grup: 'Perşembe Okurları',
    yazilar: [
      [NIGAR, 'Salam hamıya! Bu həftə mən də gəlirəm.', 700],
      [MEHMET, 'Çok sevindik Nigar.', 690],
      [AYSE, 'Yer ayırttım, dört kişiyiz.', 200],
    ],
  },
  {
    uyeler: [AYSE, 9],
    istek: AYSE,
    yazilar: [[9, 'Merhaba, kitap kulübünüze nasıl katılabilirim?', 340]],
  },
];

function sesMesaji({ ses, saniye }: OrnekSes): Pick<OrnekMesaj, 'turu' | 'yazi' | 'medya'> {
  const icerik = readFileSync(join(__dirname, 'ornekSesler', `${ses}.mp3`));
  const { yol } = dosyaSakla(new File([icerik], `${ses}.mp3`, { type: 'audio/mpeg' }));
  // The address depends on the request, so it can't be worked out here. The length is text, as it
  // is for recordings that come through sesGonder.
  const medya = (istek: Istek) => ({ ses: tamAdres(istek, yol), sesSaniye: String(saniye) });
  return { turu: 'ses', yazi: '', medya };
}

const mesajSayaci = durumParcasi(() => ({ son: 7000 }));
const kayitlar = durumParcasi(() => {
  const simdi = Math.floor(Date.now() / 1000);
  const mesajlar: OrnekMesaj[] = [];
  const konusmalar = yazismalar.map(({ uyeler, grup, istek, yazilar }, sira): OrnekKonusma => {
    // Samples get 801 to 804, and konusmaAc carries on from the same base.
    const id = 801 + sira;
    for (const [yaziSirasi, [uyeId, yazi, dakikaOnce]] of yazilar.entries()) {
      const sonMu = yaziSirasi === yazilar.length - 1;
      mesajlar.push({
        id: ++mesajSayaci().son,
        konusmaId: id,
        uyeId,
        ...(typeof yazi === 'string' ? { turu: 'yazi' as const, yazi } : sesMesaji(yazi)),
        zaman: simdi - dakikaOnce * DAKIKA,
        okuyanlar: new Set(sonMu ? [uyeId] : uyeler),
        silenler: new Set(),
        emojiler: new Map(),
      });
    }
    return {
      id,
      uyeler: [...uyeler],
      grup: grup
        ? {
            baslik: grup,
            resim: '/resimler/kapaklar/2.svg',
            aciklama: 'Her perşembe bir kitap',
            yoneticiler: new Set([AYSE]),
          }
        : undefined,
      istek: new Set(istek ? [istek] : []),
      arsiv: new Set(),
      sessiz: new Set(),
      silenler: new Set(),
    };
  });
  return { konusmalar, mesajlar };
});

/**
 * This is the stored array itself, so konusmaAc can add to it by pushing.
 */
export const konusmalar = () => kayitlar().konusmalar;
export const mesajBul = (id: unknown) => kayitlar().mesajlar.find((m) => m.id === Number(id));

/** A conversation that the member belongs to. */
export const konusmaBul = (id: unknown, uye: OrnekOkur) =>
  konusmalar().find((konusma) => konusma.id === Number(id) && konusma.uyeler.includes(uye.id));

/** What the member sees of a conversation, the newest first. */
export const konusmaMesajlari = ({ id }: OrnekKonusma, uye: OrnekOkur) =>
  kayitlar()
    .mesajlar.filter(({ konusmaId, silenler }) => konusmaId === id && !silenler.has(uye.id))
    .toSorted((a, b) => b.zaman - a.zaman || b.id - a.id);

export function mesajEkle(
  konusma: OrnekKonusma,
  uye: OrnekOkur,
  mesaj: Pick<OrnekMesaj, 'yazi'> & Partial<OrnekMesaj>,
): OrnekMesaj {
  // The spread sits between the defaults and the fixed fields: callers may choose the kind, media
  // or readers, but the id, conversation, writer and time are set here whatever they pass.
  const yeni: OrnekMesaj = {
    turu: 'yazi',
    okuyanlar: new Set([uye.id]),
    silenler: new Set(),
    emojiler: new Map(),
    ...mesaj,
    id: ++mesajSayaci().son,
    konusmaId: konusma.id,
    uyeId: uye.id,
    zaman: Math.floor(Date.now() / 1000),
  };
  kayitlar().mesajlar.push(yeni);
  // Who answers has read the request and takes it; a removed conversation is back.
  if (konusma.istek.delete(uye.id)) {
    // delete tells whether the request was still open, so older messages are marked as read only
    // on the first answer, not on each message.
    for (const { okuyanlar } of konusmaMesajlari(konusma, uye)) okuyanlar.add(uye.id);
  }
  konusma.silenler.clear();
  // Only the writer's archive mark goes; the other members keep theirs.
  konusma.arsiv.delete(uye.id);
  return yeni;
}

/**
 * The id comes from the number of conversations, so it stays unique only while none is taken out
 * of the list. The uyeler array is kept as passed, and callers should hand over one they don't use
 * elsewhere.
 */
export function konusmaAc(uyeler: number[], grup?: OrnekKonusma['grup']): OrnekKonusma {
  const yeni: OrnekKonusma = {
    id: 801 + konusmalar().length,
    uyeler,
    grup,
    istek: new Set(),
    arsiv: new Set(),
    sessiz: new Set(),
    silenler: new Set(),
  };
  konusmalar().push(yeni);
  return yeni;
}
