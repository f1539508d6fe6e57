/*
 * Holds search results by key beside the current search word. Saving under a key replaces what was
 * there, and results under other keys keep their references.
 */
import { dilimYap } from '../base/dilimYap';

type AramaDurumu = { aramaSonuclari: Record<string, unknown>; aramaKelime: string };

const bos: AramaDurumu = { aramaSonuclari: {}, aramaKelime: '' };

export const { actions: aramaIslemleri, reducer: aramaReducer } = dilimYap('arama', bos, {
  aramalariKaydet: (durum: AramaDurumu, { sonuclar, key }: { sonuclar: unknown; key: string }) => ({
    ...durum,
    aramaSonuclari: { ...durum.aramaSonuclari, [key]: sonuclar },
  }),
  aramaKelimeKaydet: (durum: AramaDurumu, aramaKelime: string) => ({ ...durum, aramaKelime }),
});
