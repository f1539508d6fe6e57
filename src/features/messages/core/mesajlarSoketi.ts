import type { RefObject } from 'react';
import { createStateBox } from '../../../base/createStateBox';
import { nu } from '../../../base/nu';
import type { Sayi } from '../../../records/degerler';
import type { Konusma, Mesaj } from '../../../records/konusma';
import { konusmaGeciciMesajlarGuncelle, yaziyorIsaretle } from '../../../state/genelSlice';
import { oturumBasina } from '../../../state/oturumaBagli';
import { store } from '../../../state/store';
import { uyeKutusu, uyeYoklayici } from '../../../state/uyeKutusu';
import { ertelenenKuyruk } from './ertelenenKuyruk';
import { initSocket, soketiBirak } from './soketIstemcisi';
import { yoldakiMedyayiKoru } from './yoldakiMedya';

const PUSH_FLUSH_DELAY = 5000;
const OKUDUM_FLUSH_DELAY = 3000;
const YAZIYOR_RESET_DELAY = 1500;
const GRUBU_SORMA_GECIKMESI = 20_000;
/** What comes within this time is shown at once: a screen that is told of each message by itself may never finish. */
const TOPLAMA_ARASI = 150;

/** An open thread, or {} while the page shows none. */
export type MesajlarIslemRef = RefObject<{
  konusmaId?: Sayi;
  mesajEkle?: (mesaj: Mesaj) => void;
} | null>;

type Araclar = {
  uyeId?: Sayi;
  mesajDegisti: (mesaj: Partial<Mesaj>) => void;
  konusmaDegisti: (konusma: Partial<Konusma>) => void;
  /** True once the service has taken it. */
  gonder: (yol: string, veri: object) => Promise<boolean>;
  yenidenCek: (konusmaId: Sayi, mesajId: Sayi) => void;
};

let araclar: Araclar | undefined;
// Every modal screen has a provider of its own; the uploads are watched once.
let medyayiBirak: (() => void) | undefined;
const katilanlar = new Set<string>();
const bildirilenler = new Set<string>();
const yaziyorlar = new Map<string, ReturnType<typeof setTimeout>>();
const sohbetler = new Set<MesajlarIslemRef>();
/** Messages of others that came since the start and that the member has not read, with their conversations. */
const okunmayanlar = new Map<string, Sayi>();
/** Conversations of more than two: a message that was read there may be new to the others. */
const gruplar = new Set<string>();

/** Counts how often messages may have been missed. */
export const kacanBox = createStateBox('kacanMesajlar', 0);
/** Has the list and open threads fetch what they lack. */
export const kacaniSor = () => kacanBox.set(kacanBox.get() + 1);

const ayniMi = (a: unknown, b: unknown) => String(a ?? '') === String(b ?? '');
const virgullu = (idler: unknown[]) => idler.join(',');

const pushKuyrugu = ertelenenKuyruk<Mesaj>({
  delay: PUSH_FLUSH_DELAY,
  onFlush: async (mesajlar) => {
    const idler = virgullu(mesajlar.map(({ id }) => id));
    return (await araclar?.gonder('v2/mesajlar/push', { idler })) ?? false;
  },
});
const okudumKuyrugu = ertelenenKuyruk<{ konusmaId: Sayi; mesajId: Sayi }>({
  delay: OKUDUM_FLUSH_DELAY,
  onFlush: async (okunanlar) => {
    const olduMu = await araclar?.gonder('v2/mesajlar/okudum', {
      idler: virgullu(okunanlar.map(({ mesajId }) => mesajId)),
      konusmaIdleri: virgullu(okunanlar.map(({ konusmaId }) => konusmaId)),
    });
    if (!olduMu) return false;
    // Until now the service has told the list and the member record that they are unread.
    for (const id of new Set(okunanlar.map(({ konusmaId }) => konusmaId))) okunmusGoster(id);
    uyeYoklayici.current?.yenile('okudum');
    return true;
  },
});

/** Somebody has read in a group. It may be the member on another phone: the list asks once the others are quiet. */
const grupOkumalari = ertelenenKuyruk<Sayi>({
  delay: GRUBU_SORMA_GECIKMESI,
  onFlush: async () => {
    kacaniSor();
    return true;
  },
});

/** The member has read the conversation up to this message, here or on another phone. */
function okumus(konusmaId: Sayi, sonId: Sayi) {
  for (const [id, konusma] of okunmayanlar) {
    if (ayniMi(konusma, konusmaId) && nu(id) <= nu(sonId)) okunmayanlar.delete(id);
  }
}

/** Shows a conversation as read, unless something in it is not. */
function okunmusGoster(konusmaid: Sayi) {
  if ([...okunmayanlar.values()].some((id) => ayniMi(id, konusmaid))) return;
  araclar?.konusmaDegisti({ konusmaid, gorulme: '1', okunma: '1' });
}

/** Shows a message in every open thread of its conversation; false when there is none. */
export function sohbetlereEkle(mesaj: Mesaj): boolean {
  const acik = [...sohbetler].filter(({ current }) => ayniMi(current?.konusmaId, mesaj.konusmaid));
  for (const { current } of acik) current?.mesajEkle?.(mesaj);
  return acik.length > 0;
}

function yaziyorBitti(konusmaId: string) {
  clearTimeout(yaziyorlar.get(konusmaId));
  yaziyorlar.delete(konusmaId);
  store.dispatch(yaziyorIsaretle([konusmaId, false]));
}

const olaylar = {
  connect() {
    const idler = [...katilanlar];
    katilanlar.clear();
    komutlar.joinToplu(idler);
    kacaniSor();
    // A batch that found no connection would wait for the next message.
    void kuyruklariBosalt();
  },
  yeniMesaj(mesaj: Mesaj) {
    if (!mesaj?.konusmaid || !araclar || !sohbetler.size) return;
    const benimMi = ayniMi(mesaj.uye?.id, araclar.uyeId);
    // Whoever writes on another phone has read there what came before.
    if (benimMi) okumus(mesaj.konusmaid, mesaj.id);
    else okunmayanlar.set(`${mesaj.id}`, mesaj.konusmaid);
    araclar.mesajDegisti(mesaj);
    if (sohbetlereEkle(mesaj)) return;
    const okundu = benimMi ? '1' : 0;
    araclar.konusmaDegisti({
      konusmaid: mesaj.konusmaid,
      mesaj,
      gorulme: okundu,
      okunma: okundu,
    });
  },
  okundu(id: Sayi) {
    const konusmaId = okunmayanlar.get(`${id}`);
    // In a group it may not be the member who has: the own mark is still to come.
    if (konusmaId && gruplar.has(`${konusmaId}`)) return grupOkumalari.enqueue(id);
    araclar?.mesajDegisti({ id, durum: '1' });
    if (konusmaId) {
      okumus(konusmaId, id);
      okunmusGoster(konusmaId);
    }
    pushKuyrugu.discard((giden) => ayniMi(giden.id, id) && !gruplar.has(`${giden.konusmaid}`));
  },
  silindi(id: Sayi) {
    araclar?.mesajDegisti({ id, silindi: 1 });
    // The list lacks the one before it.
    kacaniSor();
  },
  guncellendi: (mesajId: Sayi, konusmaId: Sayi) => void araclar?.yenidenCek(konusmaId, mesajId),
  yaziyor(id: Sayi, uyeId: Sayi) {
    if (ayniMi(uyeId, araclar?.uyeId)) return;
    const konusmaId = String(id);
    clearTimeout(yaziyorlar.get(konusmaId));
    store.dispatch(yaziyorIsaretle([konusmaId, true]));
    yaziyorlar.set(
      konusmaId,
      setTimeout(() => yaziyorBitti(konusmaId), YAZIYOR_RESET_DELAY),
    );
  },
};

let gelenOlaylar: (() => void)[] = [];
let toplama: ReturnType<typeof setTimeout> | undefined;

function gelenleriIsle() {
  toplama = gelenOlaylar.length ? setTimeout(gelenleriIsle, TOPLAMA_ARASI) : undefined;
  for (let isle = gelenOlaylar.shift(); isle; isle = gelenOlaylar.shift()) isle();
}

/** The connection, once somebody needs it. */
function soket() {
  // A thread may ask before `araclar` know its member.
  const baglanti = initSocket(uyeKutusu.get().uye.id);
  if (!baglanti || baglanti.hasListeners('yeniMesaj')) return baglanti;
  for (const [olay, isle] of Object.entries(olaylar)) {
    baglanti.on(olay, (...degerler: unknown[]) => {
      gelenOlaylar.push(() => (isle as (...degerler: unknown[]) => void)(...degerler));
      if (!toplama) gelenleriIsle();
    });
  }
  return baglanti;
}

/** Once for each message of a run. */
function ilkKezMi(olay: string, konusmaId: Sayi, mesajId: Sayi): boolean {
  const anahtar = `${olay} ${konusmaId} ${mesajId}`;
  if (bildirilenler.has(anahtar)) return false;
  bildirilenler.add(anahtar);
  return true;
}

const komutlar = {
  join(konusmaId: Sayi) {
    if (!nu(konusmaId) || katilanlar.has(String(konusmaId))) return;
    katilanlar.add(String(konusmaId));
    const baglanti = soket();
    // Else the connection joins all of them once it is up.
    if (baglanti?.connected) baglanti.emit('join_room', konusmaId);
  },
  joinToplu(idler: Sayi[]) {
    // Also without new ones: it tells a list that could not be read when to try again.
    const baglanti = soket();
    const yeniler = idler.map(String).filter((id) => nu(id) && !katilanlar.has(id));
    if (!yeniler.length) return;
    for (const id of yeniler) katilanlar.add(id);
    const sirali = [...yeniler].sort((a, b) => Number(a) - Number(b));
    if (baglanti?.connected) baglanti.emit('join_rooms', virgullu(sirali));
  },
  /** Tells the others of a message that the service has stored. */
  sendMessageSocket(mesaj: Mesaj) {
    soket()?.emit('send_message', mesaj.konusmaid, mesaj);
    pushKuyrugu.enqueue(mesaj);
  },
  okudum(konusmaId: Sayi, mesajId: Sayi) {
    const baglanti = soket();
    if (!baglanti || !ilkKezMi('okudum', konusmaId, mesajId)) return;
    okumus(konusmaId, mesajId);
    araclar?.mesajDegisti({ id: mesajId, durum: '1' });
    baglanti.emit('okudum', konusmaId, mesajId);
    okudumKuyrugu.enqueue({ konusmaId, mesajId });
  },
  sildim(konusmaId: Sayi, mesajId: Sayi) {
    if (ilkKezMi('sildim', konusmaId, mesajId)) soket()?.emit('sildim', konusmaId, mesajId);
  },
  guncelledim: (konusmaId: Sayi, mesajId: Sayi) =>
    void soket()?.emit('gunceledim', konusmaId, mesajId),
  // Of no use later.
  yaziyorum: (konusmaId: Sayi) => void soket()?.volatile.emit('yaziyorum', konusmaId),
};
export type MesajlarSocketKomutlari = typeof komutlar;

/** Sends and hears messages; the same for every view of a sign-in, and silent once that has ended. */
export const useMesajlarSocket = oturumBasina(
  (suruyorMu): RefObject<MesajlarSocketKomutlari> => ({
    current: Object.fromEntries(
      Object.entries(komutlar).map(([ad, komut]: [string, (...degerler: never[]) => void]) => [
        ad,
        (...degerler: never[]) => {
          if (suruyorMu()) komut(...degerler);
        },
      ]),
    ) as MesajlarSocketKomutlari,
  }),
);

const eskidenGidenler = {
  goster: sohbetlereEkle,
  sonuclandi(eskiId: string, gelen?: object | null) {
    const sonuc = gelen ? { ...gelen, isGonderiliyor: false } : { id: eskiId, silindi: 1 };
    araclar?.mesajDegisti({ ...sonuc, eskiId });
  },
};

/** Lets incoming messages reach the thread of a page; returns how to end it. */
export const sohbetKaydet = (sohbet: MesajlarIslemRef) => {
  sohbetler.add(sohbet);
  return () => void sohbetler.delete(sohbet);
};

/** Tells which conversations are groups. */
export function gruplariTani(konusmalar: Partial<Konusma>[]) {
  for (const { konusmaid, isGrup } of konusmalar) if (nu(isGrup)) gruplar.add(`${konusmaid}`);
}

export function araclariVer(yeni: Araclar) {
  if (araclar?.uyeId && !ayniMi(araclar.uyeId, yeni.uyeId)) oturumuKapat();
  araclar = yeni;
  if (yeni.uyeId) medyayiBirak ??= yoldakiMedyayiKoru(yeni.uyeId, eskidenGidenler);
}

export const okunanlariBildir = () => okudumKuyrugu.bosalt();
export const kuyruklariBosalt = () => Promise.all([pushKuyrugu.bosalt(), okunanlariBildir()]);

/** Nothing of the member stays for the next one. */
export function oturumuKapat() {
  medyayiBirak?.();
  medyayiBirak = undefined;
  soketiBirak();
  clearTimeout(toplama);
  toplama = undefined;
  gelenOlaylar = [];
  pushKuyrugu.reset();
  okudumKuyrugu.reset();
  grupOkumalari.reset();
  katilanlar.clear();
  bildirilenler.clear();
  okunmayanlar.clear();
  store.dispatch(konusmaGeciciMesajlarGuncelle({}));
  for (const konusmaId of yaziyorlar.keys()) yaziyorBitti(konusmaId);
}
