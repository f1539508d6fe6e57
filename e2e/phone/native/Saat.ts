type Is = { id: number; zaman: number; yap: () => void; tekrar?: number };

/** The phone's time. It passes only when it is told to. */
export class Saat {
  simdi = 0;
  private sira = 0;
  private isler: Is[] = [];

  kur = (yap: () => void, ms: unknown = 0, tekrarlaMi = false) => {
    const sure = Math.max(0, Number(ms) || 0);
    const id = ++this.sira;
    const tekrar = tekrarlaMi ? Math.max(1, sure) : undefined;
    this.isler.push({ id, zaman: this.simdi + sure, yap, tekrar });
    return id;
  };
  iptal = (id: unknown) => {
    this.isler = this.isler.filter((is) => is.id !== id);
  };

  /** The next thing to do until then, if there is one. */
  siradaki(sinir: number): (() => void) | undefined {
    let ilk: Is | undefined;
    for (const is of this.isler) {
      if (!ilk || is.zaman < ilk.zaman || (is.zaman === ilk.zaman && is.id < ilk.id)) ilk = is;
    }
    if (!ilk || ilk.zaman > sinir) {
      this.simdi = sinir;
      return undefined;
    }
    this.simdi = Math.max(this.simdi, ilk.zaman);
    if (ilk.tekrar) ilk.zaman += ilk.tekrar;
    else this.iptal(ilk.id);
    return ilk.yap;
  }
}
