/*
 * Runs update checks and downloads for a debug screen, keeping a status line, the data under it
 * and the last check. Both actions are wrapped by dene, so a failure ends up in the same state and
 * an alert instead of being thrown at the caller.
 */
import { useState } from 'react';
import { platformAlert } from '../../../device/screen/platformAlert';
import { guncelleme } from '../../../device/system/guncelleme';

/** Checks for updates and brings them, telling each step. */
export function useGuncellemeDebug() {
  const [durum, setDurum] = useState('');
  const [json, setJson] = useState<object>();
  const [sonKontrol, setSonKontrol] = useState<object>();

  const goster = (yeniDurum: string, kayit: object) => {
    setDurum(yeniDurum);
    setJson(kayit);
  };
  // Returns the function to run later; ad serves only to head the failure.
  const dene = (ad: string, islem: () => Promise<void>) => async () => {
    try {
      if (!guncelleme.bilgi.isEnabled) throw new Error('Bu derleme güncelleme almıyor.');
      await islem();
    } catch (hata) {
      // Anything can be thrown. Null becomes an empty object so that destructuring works, and a
      // thrown text "x" gives the message "x".
      const { message = String(hata), code } = (hata ?? {}) as { message?: string; code?: string };
      platformAlert('', `Hata: ${message}`);
      goster(`${ad}: HATA`, { error: String(hata), message, code });
      setSonKontrol({ error: message });
    }
  };
  const kontrolEt = dene('Kontrol', async () => {
    setDurum('Kontrol ediliyor...');
    const sonuc = await guncelleme.kontrolEt();
    setSonKontrol(sonuc);
    goster(sonuc.isAvailable ? '✅ Güncelleme VAR' : '❌ Güncelleme YOK', sonuc);
  });
  const yukle = dene('İndirme', async () => {
    // Checks afresh, so loading works without an earlier press on the check button.
    const sonuc = await guncelleme.kontrolEt();
    setSonKontrol(sonuc);
    if (!sonuc.isAvailable) return goster('Güncelleme yok', sonuc);
    setDurum('Güncelleme bulundu, indiriliyor...');
    await guncelleme.indir();
    setDurum('İndirildi, yeniden başlatılıyor...');
    // Reached only after the download has finished; a failed one goes to the catch in dene and no
    // restart follows.
    await guncelleme.yenidenBaslat();
  });
  return { durum, json, sonKontrol, goster, kontrolEt, yukle };
}
