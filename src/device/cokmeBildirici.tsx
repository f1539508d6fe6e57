import { Component, type ComponentType, type ErrorInfo, type ReactNode } from 'react';
import type { CokmeAyarlari } from './cokmeBildiriciTuru';
import { gonder } from './gonder';
import { hatalariDinle } from './hatalariDinle';
import { kaydet } from './kayit';

let ayarlar: CokmeAyarlari | undefined;

/** Gives the sending, if the error is sent. */
function bildir(hata: unknown, bilesenler?: string): Promise<void> | undefined {
  if (!ayarlar) return undefined;
  const { adres, ornekleme, ortam, surum, filtre } = ayarlar;
  const { name, message, stack } = hata instanceof Error ? hata : new Error(String(hata));
  const rapor = filtre({ ad: name, mesaj: message, yigin: stack, bilesenler, ortam, surum });
  if (!rapor) return undefined;
  kaydet('cokmeBildirici', 'bildir', rapor);
  return adres && Math.random() < ornekleme ? gonder(adres, rapor) : undefined;
}

const TEKRAR_ARASI = 10_000;

/** Reports what is thrown while drawing below it, and draws the app afresh. */
class HataSiniri extends Component<{ children: ReactNode }, { coktuMu: boolean }> {
  override state = { coktuMu: false };
  sonCokme = Number.NEGATIVE_INFINITY;

  static getDerivedStateFromError = () => ({ coktuMu: true });

  override componentDidCatch(hata: unknown, bilgi: ErrorInfo) {
    bildir(hata, bilgi.componentStack ?? undefined);
    // An error that comes back at once would go on for ever.
    const simdi = Date.now();
    if (simdi - this.sonCokme > TEKRAR_ARASI) this.setState({ coktuMu: false });
    this.sonCokme = simdi;
  }

  override render() {
    return this.state.coktuMu ? null : this.props.children;
  }
}

export const cokmeBildirici = {
  baslat: (yeni: CokmeAyarlari) => {
    ayarlar = yeni;
    hatalariDinle(bildir);
  },
  bildir,
  sar: (Kok: ComponentType) => () => (
    <HataSiniri>
      <Kok />
    </HataSiniri>
  ),
  /** For the debug screens: shows that reports arrive. */
  denemeCokmesi: () => bildir(new Error('Test crash')),
};
