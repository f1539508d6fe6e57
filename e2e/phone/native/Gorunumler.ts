import { Dugum } from './Dugum';
import type { Motor, Nesne } from './Motor';
import { type Kutu, yerlestir } from './yerlesim';

export const EKRAN = { en: 390, boy: 844 };
type OlayAlici = (tutamak: unknown, ad: string, yuk: unknown) => void;
type Isaret = object;

/** What the phone shows: React Native's views, their places and their events. */
export class Gorunumler {
  private kokler = new Map<number, Dugum[]>();
  private dugumler = new WeakMap<Isaret, Dugum>();
  private olayAlici: OlayAlici | undefined;
  private oncelik = 0;
  private yerlesikMi = true;
  private bildirildiMi = true;
  private bildirilen = new Map<number, string>();
  private kutular = new Map<number, Kutu>();
  private ustler = new Map<number, Dugum>();
  /** What animations have set since, by view. */
  readonly canli = new Map<number, Nesne>();
  /** Commands that views got, such as "focus" or "scrollTo". */
  readonly komutlar: { etiket: number; ad: string; girdiler: unknown[] }[] = [];

  constructor(private readonly motor: Motor) {}

  get hepsi(): Dugum[] {
    const liste: Dugum[] = [];
    const gez = (dugum: Dugum) => {
      liste.push(dugum);
      dugum.cocuklar.forEach(gez);
    };
    for (const kok of this.kokler.values()) kok.forEach(gez);
    return liste;
  }

  dugum = (isaret: Isaret) => {
    const dugum = this.dugumler.get(isaret);
    if (!dugum) throw new Error('The phone got something else in the place of a view');
    return dugum;
  };
  /** Makes another object stand for the same view. */
  kopyaAl = (kaynak: unknown, kopya: Isaret) => {
    const dugum = typeof kaynak === 'object' && kaynak ? this.dugumler.get(kaynak) : undefined;
    if (dugum) this.dugumler.set(kopya, dugum);
  };
  ust(dugum: Dugum) {
    this.yerlestir();
    return this.ustler.get(dugum.etiket);
  }

  private ver(dugum: Dugum): Isaret {
    const isaret = this.motor.ver({}) as Isaret;
    this.dugumler.set(isaret, dugum);
    return isaret;
  }

  /** Where a view is on the screen, moved by scrolling and animations. */
  kutu(dugum: Dugum): Kutu {
    this.yerlestir();
    const sonuc = { ...(this.kutular.get(dugum.etiket) ?? { x: 0, y: 0, en: 0, boy: 0 }) };
    for (let d: Dugum | undefined = dugum; d; d = this.ust(d)) {
      if (d !== dugum) {
        const { x = 0, y = 0 } = this.kutular.get(d.etiket) ?? {};
        sonuc.x += x;
        sonuc.y += y;
      }
      const donusum = this.canli.get(d.etiket)?.transform ?? d.ozellikler.transform;
      if (!Array.isArray(donusum)) continue;
      for (const { translateX = 0, translateY = 0 } of donusum) {
        sonuc.x += Number(translateX) || 0;
        sonuc.y += Number(translateY) || 0;
      }
    }
    return sonuc;
  }

  olay(dugum: Dugum, ad: string, yuk: Nesne) {
    this.oncelik = 2;
    try {
      this.olayAlici?.(dugum.tutamak, ad, this.motor.ver(yuk));
    } finally {
      this.oncelik = 0;
    }
  }

  /** Done as soon as somebody asks for a place: React Native measures in the same breath in which it draws. */
  private yerlestir() {
    if (this.yerlesikMi) return;
    this.yerlesikMi = true;
    this.ustler.clear();
    this.kutular.clear();
    for (const kok of this.kokler.values()) {
      for (const [etiket, kutu] of yerlestir(kok, EKRAN.en, EKRAN.boy))
        this.kutular.set(etiket, kutu);
    }
    for (const dugum of this.hepsi)
      for (const c of dugum.cocuklar) this.ustler.set(c.etiket, dugum);
  }

  /** Tells the views where they have come to lie. False when nothing has changed. */
  yerleriBildir(): boolean {
    if (this.bildirildiMi) return false;
    this.bildirildiMi = true;
    this.yerlestir();
    for (const dugum of this.hepsi) {
      const { onLayout, onTextLayout, fontSize = 14 } = dugum.ozellikler;
      const kutu = this.kutular.get(dugum.etiket);
      if (!kutu || !(onLayout || onTextLayout)) continue;
      const { x, y, en: width, boy: height, satirlar = 1 } = kutu;
      const yeni = [x, y, width, height, satirlar].join();
      if (this.bildirilen.get(dugum.etiket) === yeni) continue;
      this.bildirilen.set(dugum.etiket, yeni);
      if (onLayout) this.olay(dugum, 'topLayout', { layout: { x, y, width, height } });
      if (onTextLayout) {
        const satir = {
          x,
          y,
          width,
          height: height / satirlar,
          text: '',
          ascender: fontSize,
          descender: 0,
          capHeight: fontSize,
          xHeight: fontSize,
        };
        this.olay(dugum, 'topTextLayout', { lines: Array.from({ length: satirlar }, () => satir) });
      }
    }
    return true;
  }

  private olc = (isaret: Isaret) => {
    const { x, y, en, boy } = this.kutu(this.dugum(isaret));
    return [x, y, en, boy] as const;
  };

  /** How React Native reads places, by either of its two ways. */
  readonly olcumler = {
    measure: (isaret: Isaret, cevap: (...s: number[]) => void) => {
      const [x, y, en, boy] = this.olc(isaret);
      cevap(0, 0, en, boy, x, y);
    },
    measureInWindow: (isaret: Isaret, cevap: (...s: number[]) => void) =>
      cevap(...this.olc(isaret)),
    measureLayout: (
      isaret: Isaret,
      ust: Isaret,
      _olmadi: unknown,
      cevap: (...s: number[]) => void,
    ) => {
      const [x, y, en, boy] = this.olc(isaret);
      const [ustX, ustY] = this.olc(ust);
      cevap(x - ustX, y - ustY, en, boy);
    },
    getBoundingClientRect: (isaret: Isaret) => [...this.olc(isaret)],
    setNativeProps: (isaret: Isaret, ozellikler: Nesne) => {
      const { etiket } = this.dugum(isaret);
      this.canli.set(etiket, { ...this.canli.get(etiket), ...ozellikler });
    },
  };

  readonly fabric = {
    createNode: (etiket: number, tur: string, _kok: number, ozellikler: Nesne, tutamak: unknown) =>
      this.ver(new Dugum(etiket, tur, {}, tutamak, []).yenile(ozellikler)),
    cloneNode: (isaret: Isaret) => this.ver(this.dugum(isaret).yenile()),
    cloneNodeWithNewChildren: (isaret: Isaret, yeniler: Isaret[] = []) =>
      this.ver(this.dugum(isaret).yenile({}, yeniler.map(this.dugum))),
    cloneNodeWithNewProps: (isaret: Isaret, ozellikler: Nesne) =>
      this.ver(this.dugum(isaret).yenile(ozellikler)),
    cloneNodeWithNewChildrenAndProps: (isaret: Isaret, bir: Isaret[] | Nesne, iki?: Nesne) => {
      const yeniler = Array.isArray(bir) ? bir.map(this.dugum) : [];
      return this.ver(this.dugum(isaret).yenile(iki ?? (bir as Nesne), yeniler));
    },
    createChildSet: () => [],
    appendChild: (ust: Isaret, cocuk: Isaret) => {
      this.dugum(ust).cocuklar.push(this.dugum(cocuk));
      return ust;
    },
    appendChildToSet: (set: Isaret[], cocuk: Isaret) => {
      set.push(cocuk);
    },
    completeRoot: (kok: number, set: Isaret[]) => {
      this.kokler.set(kok, set.map(this.dugum));
      this.yerlesikMi = false;
      this.bildirildiMi = false;
    },
    registerEventHandler: (alici: OlayAlici) => {
      this.olayAlici = alici;
    },
    ...this.olcumler,
    getRelativeLayoutMetrics: this.olcumler.getBoundingClientRect,
    dispatchCommand: (isaret: Isaret, ad: string, girdiler: unknown[]) => {
      this.komutlar.push({ etiket: this.dugum(isaret).etiket, ad, girdiler });
    },
    configureNextLayoutAnimation: () => {},
    sendAccessibilityEvent: () => {},
    findShadowNodeByTag_DEPRECATED: () => null,
    findNodeAtPoint: () => {},
    compareDocumentPosition: () => 0,
    setIsJSResponder: () => {},
    unstable_DefaultEventPriority: 32,
    unstable_DiscreteEventPriority: 2,
    unstable_ContinuousEventPriority: 8,
    unstable_IdleEventPriority: 268435456,
    unstable_getCurrentEventPriority: () => this.oncelik || 32,
  };
}
