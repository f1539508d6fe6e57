import { siraYap } from '../../base/siraYap';
import { dosyaBoyu } from '../../device/system/dosyaBoyu';
import type { Sayi } from '../../records/degerler';

/** An upload has no time limit: one whose line has died holds up the next no longer than a very slow line would. */
const EN_AZ_BEKLEME = 120_000;
/** Bytes in a millisecond. */
const EN_YAVAS_HAT = 20;

const sirayla = siraYap();

/** Sends the photos and videos of a conversation one after another: they arrive in the order in which they were picked. */
export const medyaSirasi = <C>(konusmaId: Sayi, dosya: string, gonder: () => Promise<C>) =>
  new Promise<C>((coz) => {
    void sirayla(`${konusmaId}`, async () => {
      const cevap = gonder();
      coz(cevap);
      const sure = EN_AZ_BEKLEME + (await dosyaBoyu(dosya)) / EN_YAVAS_HAT;
      await new Promise((bitti) => {
        const zamanlayici = setTimeout(bitti, sure);
        void cevap.finally(() => {
          clearTimeout(zamanlayici);
          bitti(undefined);
        });
      });
    });
  });
