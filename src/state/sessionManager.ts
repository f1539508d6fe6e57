import { cerezCek, cerezKaydet } from '../base/cerez';
import { config } from '../base/config/config';
import { platformBilgileri } from '../base/config/platformBilgileri';
import { createStateBox } from '../base/createStateBox';
import { logSsr } from '../base/log/logSsr';

const log = logSsr('sessionManage2r');

/** Names this installation; no secret. */
export function fullUniqKodOlustur() {
  const { web, ios, android } = platformBilgileri.sistem;
  const harf = (web && 'W') || (ios && 'I') || (android && 'A') || 'X';
  const rastgele = Math.random().toString(36).slice(2, 11);
  const kod = (Date.now().toString(36) + rastgele).slice(0, 12);
  return `${harf}${config.surum.slice(-1)}-${kod}`.toUpperCase();
}

/** The sign-in token of the run; whatever belongs to one member follows it. */
export const oturumKoduBox = createStateBox<string | null>('oturumKodu', null);

const bitmedenler = new Set<() => void>();
/** What still waits to be sent for the member is told here, and leaves before the sign-in changes. */
export function oturumBitmeden(gonder: () => void) {
  bitmedenler.add(gonder);
  return () => void bitmedenler.delete(gonder);
}

let oturumSirasi = 0;
let oturum = { kodu: oturumKoduBox.get };
let cihazKodu: string | null = null;
let hazirMi = false;
let suren: Promise<void> | undefined;
let kapiyiAc: (deger: 'ok') => void;
const kapi = new Promise<'ok'>((ac) => {
  kapiyiAc = ac;
});

async function geriYukle() {
  oturumKoduBox.set(await cerezCek(config.cerezHesapJetonKey));
  const sakliKod = await cerezCek(config.cerezCihazKoduKey);
  cihazKodu = sakliKod ?? cihazKodu ?? fullUniqKodOlustur();
  if (!sakliKod) {
    // A phone that can't write keeps the code for this run; every request waits for the gate.
    await cerezKaydet(config.cerezCihazKoduKey, cihazKodu).catch((hata) => log(hata));
  }
  hazirMi = true;
  kapiyiAc('ok');
}

/** Who sends the requests: the member's token and this installation's code. */
export const sessionManager = {
  initialize: async (force = false): Promise<void> => {
    if (hazirMi && !force && !suren) return;
    suren ??= geriYukle().finally(() => {
      suren = undefined;
    });
    await suren;
  },
  isReady: () => hazirMi,
  ready: () => kapi,
  getOturumKodu: oturumKoduBox.get,
  /** The sign-in that holds. It keeps its code when it ends, for as long as anybody still sends in its name. */
  getOturum: () => oturum,
  getCihazKodu: () => cihazKodu,
  /** Raised by each login and logout, not by the stored sign-in that a run begins with. */
  getOturumSirasi: () => oturumSirasi,
  /** In memory only: the caller keeps the stored copy in step. */
  setOturumKodu: (kod: string) => {
    sessionManager.bekleyenleriGonder();
    const biten = oturumKoduBox.get();
    oturum.kodu = () => biten;
    oturum = { kodu: oturumKoduBox.get };
    oturumSirasi++;
    oturumKoduBox.set(kod);
  },
  bekleyenleriGonder: () => {
    for (const gonder of bitmedenler) gonder();
  },
  isGirisVar: async () => {
    await sessionManager.initialize();
    return !!oturumKoduBox.get();
  },
};
