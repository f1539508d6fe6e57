import { Component, type ComponentType, type ErrorInfo, type ReactNode } from 'react';
import type { CokmeAyarlari } from './cokmeBildiriciTuru';
import { gonder } from './gonder';
import { hatalariDinle } from './hatalariDinle';
import { kaydet } from './kayit';

let ayarlar: CokmeAyarlari | undefined;

function bildir(hata: unknown, bilesenler?: string) {
  if (!ayarlar) return;
  const { adres, ornekleme, ortam, surum, filtre } = ayarlar;
  const { name, message, stack } = hata instanceof Error ? hata : new Error(String(hata));
  const rapor = filtre({ ad: name, mesaj: message, yigin: stack, bilesenler, ortam, surum });
  if (!rapor) return;
  kaydet('cokmeBildirici', 'bildir', rapor);
  if (adres && Math.random() < ornekleme) gonder(adres, rapor);
}

/** Reports what is thrown while drawing below it. */
class HataSiniri extends Component<{ children: ReactNode }, { coktuMu: boolean }> {
  override state = { coktuMu: false };

  static getDerivedStateFromError = () => ({ coktuMu: true });

  override componentDidCatch(hata: unknown, bilgi: ErrorInfo) {
    bildir(hata, bilgi.componentStack ?? undefined);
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
