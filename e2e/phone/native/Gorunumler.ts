/*
 * Stands in for the screen of the phone: it keeps the tree of views that React draws and answers
 * where a view lies, what a finger touches and what can be seen. React builds Dugum objects
 * through fabric and holds only marks for them, until completeRoot puts a finished tree in place.
 * That makes the old layout invalid; yerlestir works out a new one at the next question, and
 * yerleriBildir tells the views. Changes by animations are kept apart in canli, by etiket, and
 * laid over the drawn tree.
 */
import { Dugum } from './Dugum';
import { pencereMi } from './ekran';
import type { Motor, Nesne } from './Motor';
import { type Kutu, yerlestir } from './yerlesim';

/**
 * Properties that leave the layout as it is: the listed names and whatever ends in Color, such as
 * backgroundColor. A change of width is not among them and calls for a new layout.
 */
const YERI_DEGISTIRMEYEN = /^(transform|opacity|zIndex|pointerEvents)$|Color$/;

type OlayAlici = (tutamak: unknown, ad: string, yuk: unknown) => void;
type Isaret = object;

/** What the phone shows: React Native's views, their places and their events. */
export class Gorunumler {
  private kokler = new Map<number, Dugum[]>();
  private dugumler = new WeakMap<Isaret, Dugum>();
  private olayAlici: OlayAlici | undefined;
  /**
   * Is 2 while an event is being handed out and 0 otherwise.
   */
  private oncelik = 0;
  private liste: Dugum[] | undefined;
  private yerlesikMi = true;
  private bildirildiMi = true;
  /**
   * The place last told to each view, as text, so that a view hears of it again only when it
   * differs.
   */
  private bildirilen = new Map<number, string>();
  private kutular = new Map<number, Kutu>();
  /**
   * Parents by the etiket of the child, because a Dugum is replaced at each change while its
   * etiket stays.
   */
  private ustler = new Map<number, Dugum>();
  /** What animations have set since, by view. */
  readonly canli = new Map<number, Nesne>();
  /** How far scroll views are scrolled. */
  private readonly kaymalar = new Map<number, { x: number; y: number }>();
  /** Carries out what the app tells a view to do, such as "focus" or "scrollTo". */
  komut: (dugum: Dugum, ad: string, girdiler: unknown[]) => void = () => {};

  constructor(private readonly motor: Motor) {}

  /**
   * All views of all roots, parents before their children. The list is kept until completeRoot
   * drops it.
   */
  get hepsi(): Dugum[] {
    if (this.liste) return this.liste;
    const liste: Dugum[] = [];
    const gez = (dugum: Dugum) => {
      liste.push(dugum);
      dugum.cocuklar.forEach(gez);
    };
    for (const kok of this.kokler.values()) kok.forEach(gez);
    this.liste = liste;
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

  /** Where a view is on the screen: moved by scrolling and animations, or as it was laid out. */
  kutu(dugum: Dugum, hareketliMi = true): Kutu {
    this.yerlestir();
    // A copy, since the walk below adds to it and the laid-out places must stay as they are.
    const sonuc = { ...(this.kutular.get(dugum.etiket) ?? { x: 0, y: 0, en: 0, boy: 0 }) };
    // Places are relative to the parent, so the way up adds them together and takes off what is
    // scrolled: a row at y 500, in a list at y 100 that is scrolled by 450, comes to 150. The
    // scrolling of the view itself is left out, as it moves only what is inside.
    for (let d: Dugum | undefined = dugum; d; d = this.ust(d)) {
      if (pencereMi(d)) {
        // A window begins at the corner of the screen, whatever it was drawn in, so the walk ends
        // here.
        return d === dugum ? { ...sonuc, x: 0, y: 0 } : sonuc;
      }
      if (d !== dugum) {
        const { x = 0, y = 0 } = this.kutular.get(d.etiket) ?? {};
        const kayma = hareketliMi ? this.kaymalar.get(d.etiket) : undefined;
        sonuc.x += x - (kayma?.x ?? 0);
        sonuc.y += y - (kayma?.y ?? 0);
      }
      // A transform set by an animation replaces the drawn one and is not added to it.
      const donusum = this.canli.get(d.etiket)?.transform ?? d.ozellikler.transform;
      if (!hareketliMi || !Array.isArray(donusum)) continue;
      for (const { translateX = 0, translateY = 0 } of donusum) {
        // Only shifts in plain numbers count. A share such as "50%" is not a number and becomes 0.
        sonuc.x += Number(translateX) || 0;
        sonuc.y += Number(translateY) || 0;
      }
    }
    return sonuc;
  }

  /** Pages that are swiped through lie side by side on a phone, here on top of each other. */
  private yandaMi(dugum: Dugum): boolean {
    // Looks only at direct children of a pager. The first view inside such a page is the one
    // marked as hidden from screen readers while another page is in front.
    const [sayfa] = this.ust(dugum)?.tur === 'RNCViewPager' ? dugum.cocuklar : [];
    const { accessibilityElementsHidden, importantForAccessibility } = sayfa?.ozellikler ?? {};
    return !!accessibilityElementsHidden || importantForAccessibility === 'no-hide-descendants';
  }

  /** The view that a finger at this point touches. */
  dokunulan(x: number, y: number): Dugum | undefined {
    const icindeMi = (dugum: Dugum) => {
      const kutu = this.kutu(dugum);
      // The left and top edges belong to the view, the right and bottom ones do not, so two views
      // side by side never share a point.
      return x >= kutu.x && x < kutu.x + kutu.en && y >= kutu.y && y < kutu.y + kutu.boy;
    };
    const katman = ({ ozellikler }: Dugum) => Number(ozellikler.zIndex ?? 0);
    const bul = (dugumler: Dugum[]): Dugum | undefined => {
      // What is drawn last lies on top, so it is tried first, after those with a higher zIndex.
      // The sort keeps the reversed order among equals, and toReversed makes a copy, so cocuklar
      // itself is not reordered.
      for (const dugum of dugumler.toReversed().sort((a, b) => katman(b) - katman(a))) {
        const { pointerEvents, activityState, overflow, display } = dugum.ozellikler;
        const gizliMi = pointerEvents === 'none' || activityState === 0 || display === 'none';
        if (gizliMi || dugum.tur === 'RCTRawText' || pencereMi(dugum)) continue;
        if (this.yandaMi(dugum)) continue;
        const buradaMi = icindeMi(dugum);
        // A child may stick out of its parent and still be touched there, unless the parent cuts
        // off what lies outside.
        if (!buradaMi && overflow && overflow !== 'visible') continue;
        // With box-only the view takes the touch before its children can; with box-none, below,
        // only its children can be touched.
        const icteki = pointerEvents === 'box-only' ? undefined : bul(dugum.cocuklar);
        if (icteki) return icteki;
        if (buradaMi && pointerEvents !== 'box-none') return dugum;
      }
      return undefined;
    };
    // An open window takes all touches. A point beside its views finds nothing, and not the page
    // underneath.
    const pencere = this.pencereler.at(-1);
    return bul(pencere ? pencere.cocuklar : [...this.kokler.values()].flat());
  }
  get pencereler() {
    return this.hepsi.filter((dugum) => pencereMi(dugum) && dugum.ozellikler.visible !== false);
  }

  /** Whether its page is the one on top. */
  gorunurMu(dugum: Dugum): boolean {
    // Stops at the window that holds the view, so a hidden page behind that window does not count.
    for (let d: Dugum | undefined = dugum; d && !pencereMi(d); d = this.ust(d)) {
      if (d.ozellikler.activityState === 0 || this.yandaMi(d)) return false;
      if ((this.canli.get(d.etiket)?.opacity ?? d.ozellikler.opacity) === 0) return false;
      const ust = this.ust(d);
      if (ust?.tur !== 'RNSScreenStack') continue;
      // Only the last page of a pile is seen, and what shows through it.
      const sira = ust.cocuklar.findIndex((c) => c.etiket === d?.etiket);
      const saydamMi = (c: Dugum) => /^transparent/i.test(String(c.ozellikler.stackPresentation));
      // With the pages A, B and C, of which only C is transparent, B is still seen behind C, but A
      // is covered by B.
      if (!ust.cocuklar.slice(sira + 1).every(saydamMi)) return false;
    }
    return true;
  }
  icindeMi(dugum: Dugum, ust: Dugum): boolean {
    for (let d: Dugum | undefined = dugum; d; d = this.ust(d)) {
      // Compared by etiket, since the two may be different versions of the same view. A view also
      // counts as inside itself.
      if (d.etiket === ust.etiket) return true;
    }
    return false;
  }

  yeri = (etiket: number) => {
    const dugum = this.hepsi.find((biri) => biri.etiket === etiket);
    const { x = 0, y = 0, en: width = 0, boy: height = 0 } = dugum ? this.kutu(dugum) : {};
    return { x, y, width, height };
  };

  /** Scrolls as far as there is something, and gives what the app is told of it. */
  kaydir(liste: Dugum, x: number, y: number): Nesne {
    this.yerlestir();
    const bos = { en: 0, boy: 0 };
    const { en, boy } = this.kutular.get(liste.etiket) ?? bos;
    // The last child is taken for the content. A list without children looks for -1 and ends up
    // with the empty size.
    const icerik = this.kutular.get(liste.cocuklar.at(-1)?.etiket ?? -1) ?? bos;
    // Content 1000 high in a list 600 high can be scrolled by 400, so a wish for 900 gives 400.
    // Content shorter than the list makes the limit negative, and the outer max turns that into 0.
    const sinirla = (deger: number, uzun: number) => Math.max(0, Math.min(deger, uzun));
    const yer = { x: sinirla(x, icerik.en - en), y: sinirla(y, icerik.boy - boy) };
    this.kaymalar.set(liste.etiket, yer);
    return {
      contentOffset: yer,
      contentSize: { width: icerik.en, height: icerik.boy },
      layoutMeasurement: { width: en, height: boy },
      contentInset: { top: 0, bottom: 0, left: 0, right: 0 },
      zoomScale: 1,
      target: liste.etiket,
    };
  }
  kaymasi = (liste: Dugum) => this.kaymalar.get(liste.etiket) ?? { x: 0, y: 0 };

  olay(dugum: Dugum, ad: string, yuk: Nesne) {
    // React asks for the priority while it handles the event, so it must be set before the call.
    // The finally takes it back even when a handler throws.
    this.oncelik = 2;
    try {
      this.olayAlici?.(dugum.tutamak, ad, this.motor.ver(yuk));
    } finally {
      this.oncelik = 0;
    }
  }

  private readonly canlilar = new WeakMap<Dugum, { canli?: Nesne; dugum: Dugum }>();
  /** The view as animations have changed it; where they have not, the very same one. */
  private canlandir = (dugum: Dugum): Dugum => {
    if (!this.canli.size) return dugum;
    const cocuklar = dugum.cocuklar.map(this.canlandir);
    const canli = this.canli.get(dugum.etiket);
    // A changed child makes its parent new as well, all the way up, while untouched branches keep
    // their objects.
    const ayniMi = (biri: Dugum) => cocuklar.every((cocuk, i) => cocuk === biri.cocuklar[i]);
    if (!canli && ayniMi(dugum)) return dugum;
    // The same object as last time is not measured again.
    const onceki = this.canlilar.get(dugum);
    // Compared by identity, so whoever changes canli has to put a new object into it, as
    // setNativeProps does. Changing the old one in place would bring back the earlier result.
    if (onceki && onceki.canli === canli && ayniMi(onceki.dugum)) return onceki.dugum;
    const yeni = dugum.yenile(canli, cocuklar);
    this.canlilar.set(dugum, { canli, dugum: yeni });
    return yeni;
  };

  /** Done as soon as somebody asks for a place: React Native measures in the same breath in which it draws. */
  private yerlestir() {
    if (this.yerlesikMi) return;
    this.yerlesikMi = true;
    this.ustler.clear();
    this.kutular.clear();
    for (const kok of this.kokler.values()) {
      const canli = kok.map(this.canlandir);
      for (const [etiket, kutu] of yerlestir(canli)) {
        this.kutular.set(etiket, kutu);
      }
    }
    // Taken from the drawn tree and not from the animated copies, which is why kutu and gorunurMu
    // look into canli themselves.
    for (const dugum of this.hepsi)
      for (const c of dugum.cocuklar) this.ustler.set(c.etiket, dugum);
  }

  /** Tells the views where they have come to lie. False when nothing has changed. */
  yerleriBildir(): boolean {
    if (this.bildirildiMi) return false;
    // Set before the events go out: a handler may draw again, and completeRoot then sets it back
    // to false, so that the next call tells the newer places.
    this.bildirildiMi = true;
    this.yerlestir();
    for (const dugum of this.hepsi) {
      const { onLayout, onTextLayout, fontSize = 14 } = dugum.ozellikler;
      const kutu = this.kutular.get(dugum.etiket);
      if (!kutu || !(onLayout || onTextLayout)) continue;
      const { x, y, en: width, boy: height, satirlar = 1 } = kutu;
      // The number of lines is part of it, as a text can break differently and keep its size.
      const yeni = [x, y, width, height, satirlar].join();
      if (this.bildirilen.get(dugum.etiket) === yeni) continue;
      this.bildirilen.set(dugum.etiket, yeni);
      if (onLayout) this.olay(dugum, 'topLayout', { layout: { x, y, width, height } });
      if (onTextLayout) {
        // The height is shared out evenly: a text 60 high on 3 lines is told as three lines of 20.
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

  private olc = (isaret: Isaret, hareketliMi = true) => {
    const { x, y, en, boy } = this.kutu(this.dugum(isaret), hareketliMi);
    return [x, y, en, boy] as const;
  };

  /** How React Native reads places, by either of its two ways. */
  readonly olcumler = {
    measure: (isaret: Isaret, cevap: (...s: number[]) => void) => {
      const [x, y, en, boy] = this.olc(isaret);
      // React Native expects x, y, width and height first and the place on the page last.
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
      // Both places are taken without scrolling and animations, so the distance between a row and
      // its list stays the same however far the list is scrolled.
      const [x, y, en, boy] = this.olc(isaret, false);
      const [ustX, ustY] = this.olc(ust, false);
      cevap(x - ustX, y - ustY, en, boy);
    },
    getBoundingClientRect: (isaret: Isaret) => [...this.olc(isaret)],
    setNativeProps: (isaret: Isaret, ozellikler: Nesne) => {
      const { etiket } = this.dugum(isaret);
      // Adds to what was set before, so an earlier opacity stays when a transform follows.
      this.canli.set(etiket, { ...this.canli.get(etiket), ...ozellikler });
      if (Object.keys(ozellikler).every((ad) => YERI_DEGISTIRMEYEN.test(ad))) return;
      this.yerlesikMi = false;
      this.bildirildiMi = false;
    },
  };

  readonly fabric = {
    // Begins without properties and goes through yenile, so that those given as null are left out
    // from the start.
    createNode: (etiket: number, tur: string, _kok: number, ozellikler: Nesne, tutamak: unknown) =>
      this.ver(new Dugum(etiket, tur, {}, tutamak, []).yenile(ozellikler)),
    // The clone gets its own list of children, so what is appended to it does not turn up in the
    // older version.
    cloneNode: (isaret: Isaret) => this.ver(this.dugum(isaret).yenile()),
    cloneNodeWithNewChildren: (isaret: Isaret, yeniler: Isaret[] = []) =>
      this.ver(this.dugum(isaret).yenile({}, yeniler.map(this.dugum))),
    cloneNodeWithNewProps: (isaret: Isaret, ozellikler: Nesne) =>
      this.ver(this.dugum(isaret).yenile(ozellikler)),
    // Called either with children and properties or with properties alone. In the second case the
    // clone begins without children.
    cloneNodeWithNewChildrenAndProps: (isaret: Isaret, bir: Isaret[] | Nesne, iki?: Nesne) => {
      const yeniler = Array.isArray(bir) ? bir.map(this.dugum) : [];
      return this.ver(this.dugum(isaret).yenile(iki ?? (bir as Nesne), yeniler));
    },
    createChildSet: () => [],
    appendChild: (ust: Isaret, cocuk: Isaret) => {
      // Changes the view in place instead of making a new version. React does this only with views
      // it has just made and not yet put on the screen.
      this.dugum(ust).cocuklar.push(this.dugum(cocuk));
      return ust;
    },
    appendChildToSet: (set: Isaret[], cocuk: Isaret) => {
      set.push(cocuk);
    },
    completeRoot: (kok: number, set: Isaret[]) => {
      // Replaces the whole former tree of this root. The kept list has to go with it, or hepsi
      // would still give the old versions.
      this.kokler.set(kok, set.map(this.dugum));
      this.liste = undefined;
      this.yerlesikMi = false;
      this.bildirildiMi = false;
    },
    registerEventHandler: (alici: OlayAlici) => {
      this.olayAlici = alici;
    },
    ...this.olcumler,
    getRelativeLayoutMetrics: this.olcumler.getBoundingClientRect,
    dispatchCommand: (isaret: Isaret, ad: string, girdiler: unknown[]) => {
      this.komut(this.dugum(isaret), ad, girdiler);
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
    // Outside of an event oncelik is 0, and the answer is the default priority, 32.
    unstable_getCurrentEventPriority: () => this.oncelik || 32,
  };
}
