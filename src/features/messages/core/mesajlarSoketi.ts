import type { RefObject } from 'react';
import { createStateBox } from '../../../base/createStateBox';
import { nu } from '../../../base/nu';
import type { Sayi } from '../../../records/degerler';
import type { Konusma, Mesaj } from '../../../records/konusma';
import { konusmaGeciciMesajlarGuncelle, yaziyorIsaretle } from '../../../state/genelSlice';
import { oturumBasina } from '../../../state/oturumaBagli';
import { store } from '../../../state/store';
import { oturumSorucusu } from '../../../state/useOturumSuruyorMu';
import { uyeYoklayici } from '../../../state/uyeKutusu';
import { ertelenenKuyruk } from './ertelenenKuyruk';
import { initSocket, soketiBirak } from './soketIstemcisi';
import { yoldakiMedyayiKoru } from './yoldakiMedya';

const PUSH_FLUSH_DELAY = 5000;
const OKUDUM_FLUSH_DELAY = 3000;
const YAZIYOR_RESET_DELAY = 1500;
/** As often as the member record is read, which counts what is unread. */
const OKUYANI_SORMA_ARASI = 20_000;
/** What comes within this time is shown at once: a screen that is told of each message by itself may never finish. */
const TOPLAMA_ARASI = 150;

/** An open thread, or {} while the page shows none. */
export type MesajlarIslemRef = RefObject<{
  konusmaId?: Sayi;
  /** `bekleyenlereEkle` false: another thread has counted the message already. */
  mesajEkle?: (mesaj: Mesaj, bekleyenlereEkle?: boolean) => void;
} | null>;

type Araclar = {
  uyeId?: Sayi;
  mesajDegisti: (mesaj: Partial<Mesaj>) => void;
  konusmaDegisti: (konusma: Partial<Konusma>) => void;
  /** True once the service has taken it. */
  gonder: (yol: string, veri: object) => Promise<boolean>;
  /** Gives the message as the service has it. */
  yenidenCek: (konusmaId: Sayi, mesajId: Sayi) => Promise<Mesaj | undefined>;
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
/** Conversations that the service is soon asked about, and whether somebody has read on in them since. */
const sorulacaklar = new Map<string, boolean>();
/** Read marks made before there was a connection. */
let bekleyenOkumalar: [konusmaId: Sayi, mesajId: Sayi][] = [];

/** Counts how often messages may have been missed. */
export const kacanBox = createStateBox('kacanMesajlar', 0);
/** Has open threads fetch what they lack. */
export const kacaniSor = () => kacanBox.set(kacanBox.get() + 1);

const ayniMi = (a: unknown, b: unknown) => String(a ?? '') === String(b ?? '');
const virgullu = (idler: unknown[]) => idler.join(',');

const pushKuyrugu = ertelenenKuyruk<Sayi>({
  delay: PUSH_FLUSH_DELAY,
  onFlush: async (idler) =>
    (await araclar?.gonder('v2/mesajlar/push', { idler: virgullu(idler) })) ?? false,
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
    const kalanlar = new Set([...okunmayanlar.values()].map(String));
    for (const konusmaid of new Set(okunanlar.map(({ konusmaId }) => konusmaId))) {
      if (kalanlar.has(`${konusmaid}`)) continue;
      araclar?.konusmaDegisti({ konusmaid, gorulme: '1', okunma: '1' });
    }
    uyeYoklayici.current?.yenile('okudum');
    return true;
  },
});

/** The member has read the conversation up to this message, on another phone. */
function okumus(konusmaId: Sayi, sonId: Sayi) {
  for (const [id, konusma] of okunmayanlar) {
    if (ayniMi(konusma, konusmaId) && nu(id) <= nu(sonId)) okunmayanlar.delete(id);
  }
}

/** Somebody has read in the conversation. It may be the member on another phone, which tells the service a little later. */
function okuyaniSor(konusmaId: string) {
  if (sorulacaklar.has(konusmaId)) return void sorulacaklar.set(konusmaId, true);
  sorulacaklar.set(konusmaId, false);
  const suruyorMu = oturumSorucusu();
  setTimeout(async () => {
    if (!suruyorMu()) return;
    const [sonId] = [...okunmayanlar].findLast(([, id]) => ayniMi(id, konusmaId)) ?? [];
    const mesaj = sonId && (await araclar?.yenidenCek(konusmaId, sonId));
    if (mesaj && nu(mesaj.durum)) okumus(konusmaId, sonId);
    const yineMi = sorulacaklar.get(konusmaId);
    sorulacaklar.delete(konusmaId);
    if (yineMi) okuyaniSor(konusmaId);
  }, OKUYANI_SORMA_ARASI);
}

/** Shows a message in every open thread of its conversation; false when there is none. */
export function sohbetlereEkle(mesaj: Mesaj): boolean {
  const acik = [...sohbetler].filter(({ current }) => ayniMi(current?.konusmaId, mesaj.konusmaid));
  for (const [sira, { current }] of acik.entries()) current?.mesajEkle?.(mesaj, sira === 0);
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
    // In a group somebody else may have read it: the member's own mark is still to come.
    const konusmaId = okunmayanlar.get(`${id}`);
    if (konusmaId) okuyaniSor(`${konusmaId}`);
    else araclar?.mesajDegisti({ id, durum: '1' });
    pushKuyrugu.discard((bekleyen) => ayniMi(bekleyen, id));
  },
  silindi: (id: Sayi) => araclar?.mesajDegisti({ id, silindi: 1 }),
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
  const baglanti = initSocket(araclar?.uyeId);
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
    pushKuyrugu.enqueue(mesaj.id);
  },
  okudum(konusmaId: Sayi, mesajId: Sayi) {
    const baglanti = soket();
    if (!baglanti) return void bekleyenOkumalar.push([konusmaId, mesajId]);
    if (!ilkKezMi('okudum', konusmaId, mesajId)) return;
    okunmayanlar.delete(`${mesajId}`);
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

export const sohbetKaydet = (sohbet: MesajlarIslemRef) => {
  sohbetler.add(sohbet);
  return () => void sohbetler.delete(sohbet);
};

export function araclariVer(yeni: Araclar) {
  // A thread may have joined just before its member was known.
  if (araclar?.uyeId && !ayniMi(araclar.uyeId, yeni.uyeId)) oturumuKapat();
  araclar = yeni;
  if (!yeni.uyeId) return;
  medyayiBirak ??= yoldakiMedyayiKoru(yeni.uyeId, eskidenGidenler);
  if (katilanlar.size) soket();
  const okumalar = bekleyenOkumalar;
  bekleyenOkumalar = [];
  for (const okuma of okumalar) komutlar.okudum(...okuma);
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
  sorulacaklar.clear();
  katilanlar.clear();
  bildirilenler.clear();
  okunmayanlar.clear();
  bekleyenOkumalar = [];
  store.dispatch(konusmaGeciciMesajlarGuncelle({}));
  for (const konusmaId of yaziyorlar.keys()) yaziyorBitti(konusmaId);
}
