import { temizleNativeAltTabPrefix } from '../../src/base/temizleNativeAltTabPrefix';
import { type Dugum, yazisi } from './native/Dugum';
import { EKRAN } from './native/ekran';
import { Telefon } from './native/Telefon';
import { SITE, type TelefonAyarlari } from './native/TelefonAyarlari';

type Acis = Partial<Omit<TelefonAyarlari, 'os'>> & {
  /** The sample reader who is signed in, such as "ayse". */
  uye?: string;
};
type Aranan = string | RegExp;

const SABIR = 10_000;
// In the middle, or else near an edge.
const BASILACAK_YERLER = [
  [0.5, 0.5],
  [0.5, 0.1],
  [0.5, 0.9],
] as const;

/** A reader with a phone in hand. */
export class Surucu {
  private kasa = new Map<string, string>();
  private telefon: Telefon | undefined;

  constructor(
    readonly os: TelefonAyarlari['os'],
    private readonly servis: string,
    private readonly paket: string,
  ) {}

  private get acik(): Telefon {
    if (!this.telefon) throw new Error('The app is not open yet');
    return this.telefon;
  }
  /** What the app asked of the phone: ['openURL', address], ['alert', title, message], ['leave'] … */
  get cagrilar() {
    return this.acik.cagrilar;
  }

  /** Starts the app. A second start finds what the first has kept. */
  async ac({ uye, dil = 'tr-TR', link, ...digerleri }: Acis = {}) {
    if (uye) this.kasa.set('oturumkodu', `ornek-${uye}`);
    const { os, servis, paket, kasa } = this;
    this.telefon = new Telefon({
      os,
      servis,
      kasa,
      dil,
      ...digerleri,
      link: link && SITE + link,
      paket,
    });
    await this.telefon.baslat();
    this.bak();
  }

  /** Fails if anything has gone wrong. */
  bak() {
    const kusurlar = this.telefon?.kusurlar() ?? [];
    if (kusurlar.length) throw new Error(`On ${this.os}:\n${kusurlar.join('\n')}`);
  }

  async bekle(ms: number) {
    await this.acik.ilerle(ms);
    this.bak();
  }

  private ustteMi(dugum: Dugum): boolean {
    const { gorunumler } = this.acik;
    if (!gorunumler.gorunurMu(dugum)) return false;
    const { x, y, en, boy } = gorunumler.kutu(dugum);
    const alt = this.acik.klavye.ustu();
    return en > 0 && boy > 0 && x < EKRAN.en && x + en > 0 && y + boy / 2 < alt && y + boy > 0;
  }

  /** Texts and labelled views that are on the screen, the topmost last. */
  private gorunenler(): { dugum: Dugum; yazi: string }[] {
    return this.acik.gorunumler.hepsi.flatMap((dugum) => {
      const { accessibilityLabel, placeholder, text } = dugum.ozellikler;
      const yazilar = [accessibilityLabel, placeholder, text];
      if (dugum.tur === 'RCTText') yazilar.push(yazisi(dugum));
      const adli = yazilar.filter((yazi) => typeof yazi === 'string' && yazi) as string[];
      return adli.length && this.ustteMi(dugum) ? adli.map((yazi) => ({ dugum, yazi })) : [];
    });
  }
  private uyanlar(aranan: Aranan): Dugum[] {
    return this.gorunenler()
      .filter(({ yazi }) =>
        typeof aranan === 'string' ? yazi.trim() === aranan : aranan.test(yazi),
      )
      .map(({ dugum }) => dugum);
  }
  private bul = (aranan: Aranan) => this.uyanlar(aranan).at(-1);

  /** Where a finger can touch it, and what it touches there: another view may lie above. */
  private basilacak(aranan: Aranan) {
    const { gorunumler } = this.acik;
    for (const dugum of this.uyanlar(aranan).toReversed()) {
      const { x, y, en, boy } = gorunumler.kutu(dugum);
      for (const [yatay, dikey] of BASILACAK_YERLER) {
        const yer = { x: x + en * yatay, y: y + boy * dikey };
        const altta = gorunumler.dokunulan(yer.x, yer.y);
        if (!altta) continue;
        if (gorunumler.icindeMi(altta, dugum) || gorunumler.icindeMi(dugum, altta)) {
          return { dugum: altta, yer };
        }
      }
    }
    return undefined;
  }

  private async olana(neyi: string, oldu: () => unknown) {
    const { saat } = this.acik;
    const son = saat.simdi + SABIR;
    while (!oldu()) {
      if (saat.simdi >= son) {
        const gorunen = this.gorunenler().map(({ yazi }) => yazi);
        throw new Error(
          `${neyi} on ${this.os}. On the screen: ${gorunen.join(' | ') || 'nothing'}`,
        );
      }
      await this.bekle(100);
    }
  }

  /** Waits until the reader sees this text, or a view with this label. */
  async gor(aranan: Aranan): Promise<Dugum> {
    await this.olana(`"${aranan}" does not show`, () => this.bul(aranan));
    return this.bul(aranan) as Dugum;
  }
  /** Waits until it has gone. */
  gorme = (aranan: Aranan) => this.olana(`"${aranan}" still shows`, () => !this.bul(aranan));

  /** Whether a screen reader comes to it. */
  async okunurMu(aranan: Aranan) {
    const { gorunumler } = this.acik;
    for (let d: Dugum | undefined = await this.gor(aranan); d; d = gorunumler.ust(d)) {
      const { accessibilityElementsHidden, importantForAccessibility } = d.ozellikler;
      if (accessibilityElementsHidden || importantForAccessibility === 'no-hide-descendants') {
        return false;
      }
    }
    return true;
  }

  /** Waits for a native view that shows no text, such as a banner. */
  async gorunum(tur: string): Promise<Dugum> {
    const bul = () => this.acik.gorunumler.hepsi.find((dugum) => dugum.tur === tur);
    await this.olana(`No view ${tur}`, bul);
    return bul() as Dugum;
  }
  /** Tells the app what happened in a native view. */
  async olay(...olay: Parameters<Telefon['olay']>) {
    this.acik.olay(...olay);
    await this.bekle(500);
  }

  private get sayfa(): string {
    const { gorunumler } = this.acik;
    const ekranlar = gorunumler.hepsi.filter(
      (dugum) => dugum.ozellikler.screenId && gorunumler.gorunurMu(dugum),
    );
    // The name, and a key of 21 letters.
    const [, ad = ''] = /^(.+)-.{21}$/.exec(String(ekranlar.at(-1)?.ozellikler.screenId)) ?? [];
    return temizleNativeAltTabPrefix(ad);
  }
  /** Waits until a page is on top: "kitap/[idSeo]" for any book's. */
  sayfada = (ad: string) => this.olana(`The page "${ad}" does not open`, () => this.sayfa === ad);

  /** Where it is on the screen. */
  async yeri(aranan: Aranan) {
    return this.acik.gorunumler.kutu(await this.gor(aranan));
  }

  /** Puts a finger on a view. The next events of that finger go out through what is returned. */
  private async dokun(aranan: Aranan) {
    await this.olana(`"${aranan}" cannot be pressed`, () => this.basilacak(aranan));
    const basilan = this.basilacak(aranan);
    if (!basilan) return undefined;
    const { dugum, yer } = basilan;
    const { saat, gorunumler } = this.acik;
    const { x, y } = gorunumler.kutu(dugum);
    const olay = (ad: string, basiliMi: boolean) => {
      const dokunus = {
        identifier: 0,
        target: dugum.etiket,
        pageX: yer.x,
        pageY: yer.y,
        locationX: yer.x - x,
        locationY: yer.y - y,
        timestamp: saat.simdi + 1,
      };
      const basililar = basiliMi ? [dokunus] : [];
      this.acik.olay(dugum, ad, {
        ...dokunus,
        touches: basililar,
        changedTouches: [dokunus],
        targetTouches: basililar,
      });
    };
    olay('topTouchStart', true);
    return { dugum, olay };
  }

  async bas(aranan: Aranan, basiliKal = 80) {
    const parmak = await this.dokun(aranan);
    if (!parmak) return;
    await this.acik.ilerle(basiliKal);
    parmak.olay('topTouchEnd', false);
    this.acik.hareketler.basildi(parmak.dugum, basiliKal);
    await this.bekle(500);
  }

  /** Swipes a view sideways, so many points to the right. */
  async cek(aranan: Aranan, uzaklik: number) {
    const parmak = await this.dokun(aranan);
    if (!parmak) return;
    await this.acik.ilerle(50);
    // The recogniser takes the finger from the app's views.
    parmak.olay('topTouchCancel', false);
    this.acik.hareketler.cekildi(parmak.dugum, uzaklik);
    await this.bekle(500);
  }

  /** Scrolls the list on top. */
  async kaydir(adim: number) {
    const { gorunumler } = this.acik;
    const listeler = gorunumler.hepsi.filter(
      (dugum) =>
        /ScrollView$/.test(dugum.tur) &&
        !/Horizontal/.test(dugum.tur) &&
        !dugum.ozellikler.horizontal &&
        this.ustteMi(dugum),
    );
    const uzun = (dugum: Dugum) => gorunumler.kutu(dugum).boy;
    const liste = listeler.reduce((a, b) => (uzun(b) >= uzun(a) ? b : a));
    this.acik.kaydir(liste, 0, gorunumler.kaymasi(liste).y + adim);
    await this.bekle(300);
  }

  /** Scrolls down until it shows. */
  async kaydirarakBul(aranan: Aranan, adim = 400) {
    for (let i = 0; i < 50 && !this.basilacak(aranan); i++) await this.kaydir(adim);
    return this.gor(aranan);
  }

  /** Writes into the field with this label, hint or text, which the keyboard must not cover. */
  async yaz(alan: Aranan, text: string) {
    await this.bas(alan);
    await this.bekle(500);
    const dugum = await this.gor(alan);
    this.acik.olay(dugum, 'topChange', { target: dugum.etiket, text, eventCount: 1 });
    await this.bekle(300);
  }

  /** What happens in the page of the topmost web view, which is not played: "message", "loadingStart" … */
  async webSayfasinda(ad: string, yuk: Record<string, unknown>) {
    const gorunum = this.acik.gorunumler.hepsi.findLast(({ tur }) => tur === 'RNCWebView');
    if (!gorunum) throw new Error(`No web view on ${this.os}`);
    this.acik.olay(gorunum, `top${ad[0]?.toUpperCase()}${ad.slice(1)}`, yuk);
    await this.bekle(500);
  }

  async klavyeyiKapat() {
    this.acik.klavye.birak();
    await this.bekle(500);
  }

  /** Leaves the app for another one, and comes back. */
  async gidipGel() {
    for (const app_state of ['background', 'active']) {
      this.acik.yay('appStateDidChange', { app_state });
      await this.bekle(500);
    }
  }

  /** Opens an address of the site, as another app would hand it over. */
  async git(yol: string) {
    this.acik.yay('url', { url: SITE + yol });
    await this.bekle(500);
  }

  /** Closes the menu on top, as a press beside it does. */
  kapat = () => this.bas('Kapat');

  /** The way back: Android's button, or the one of the page. */
  async geri() {
    if (this.os === 'ios') return this.bas('Geri');
    const pencere = this.acik.gorunumler.pencereler.at(-1);
    if (pencere) this.acik.olay(pencere, 'topRequestClose', {});
    else this.acik.yay('hardwareBackPress');
    await this.bekle(500);
  }
}
