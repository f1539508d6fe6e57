/*
 * Draws the card that replaces a hidden post, with an undo button and, at first, two further rows:
 * show less of the author, and open the feed settings. What the card shows follows from the post's
 * record: oneriGizleUye holds the author once the member has asked for less of them. Each change
 * goes through gonder, which writes the record first, then asks the service and takes the change
 * back on an error.
 */
import { useApiGet } from '../../../api/useApiGet';
import { useKayitDegistir } from '../../../api/useKayitDegistir';
import { gidenIslem } from '../../../base/gidenIslem';
import { metni } from '../../../base/metni';
import { analizLog } from '../../../device/reports/analizLog';
import { useCeviri } from '../../../lang/useCeviri';
import { useLinkHesapAyarlari } from '../../../links/useLinkHesapAyarlari';
import type { Gonderi } from '../../../records/gonderi';
import { uyeKutusu } from '../../../state/uyeKutusu';
import type { BasmaEylemi } from '../../../ui/basmaEylemi';
import { Dugme } from '../../../ui/Dugme';
import { Kap } from '../../../ui/Kap';
import { Yazi } from '../../../ui/Yazi';
import type { GonderiStyle } from '../gonderiStyleBul';
import { useGonderiEtkilesimEkle } from '../reports/useGonderiEtkilesimEkle';

const Satir = ({ children, onPress }: { children: string; onPress: BasmaEylemi }) => (
  <Dugme className="p-4 border-t border-cizgi active:bg-button-selected" onPress={onPress}>
    <Yazi fm fontSize={14}>
      {children}
    </Yazi>
  </Dugme>
);

type Props = { gonderi: Gonderi; styles: GonderiStyle };

/** Stands in the place of a post that the member hid from the feed. */
export function GonderiOneriGizle({ gonderi, styles }: Props) {
  const m = useCeviri('ortak');
  const apiGet = useApiGet();
  const { degistir } = useKayitDegistir('gonderi', gonderi);
  const etkilesimEkle = useGonderiEtkilesimEkle();
  const ayarlar = useLinkHesapAyarlari();
  const { id, uye, ustYaziTuru = '', oneriGizleUye } = gonderi;

  // Logs the event once plainly and, if the post has a ustYaziTuru, once more with it:
  // 'akistaGizleGeriAl' and 'x' give 'akistaGizleGeriAl' and 'akistaGizleGeriAl_x'.
  const bildir = (olay: string) => {
    analizLog(olay);
    if (ustYaziTuru) analizLog(`${olay}_${ustYaziTuru}`);
  };
  /** Shows at once, also in a feed that is read meanwhile, and no longer when the service has refused it. */
  const gonder = (yeni: Partial<Gonderi>, url: string, kim?: Gonderi['id']) =>
    gidenIslem(`oneriGizle ${id}`, true, async () => {
      // degistir hands back the function that undoes this very change, so it has to be kept until
      // the answer is known.
      const vazgec = degistir(yeni);
      const { hata } = await apiGet(url, { id: kim, ustYaziTuru });
      if (hata) vazgec();
    });
  // Undoes one step at a time, the latest first. After hiding the post and then asking for less of
  // its author, the first press clears only oneriGizleUye and the two rows return; the second
  // press brings the post back. Neither waits for the service, so the events are logged even if it
  // refuses.
  const geriAl = () => {
    if (oneriGizleUye) {
      void gonder({ oneriGizleUye: null }, 'v2/oneriler/uyeDahaAzGosterGeriAl', oneriGizleUye.id);
      return bildir('akistaGizleUyeGeriAl');
    }
    // The same endpoint hides a post in useGonderiAkistaGizleIslem. No field of the request names
    // the wanted state.
    void gonder({ oneriGizle: false }, 'gonderi_gizle', id);
    bildir('akistaGizleGeriAl');
    etkilesimEkle({ gonderi, turu: 'gonderiAkistaGizleVazgec' });
  };
  const dahaAzGoster = () => {
    // Keeps the whole author, not just a mark: the card needs the name for its thanks, and geriAl
    // needs the id for its request.
    void gonder({ oneriGizleUye: uye }, 'v2/oneriler/uyeDahaAzGoster', uye?.id);
    bildir('akistaGizleUyeGizle');
  };
  return (
    <Kap className={`mh-4 mv-3 border border-cizgi overflow-hidden rounded-${styles.rounded}`}>
      <Kap className="flex-row items-center gap-3 p-4">
        <Kap className="flex-1">
          <Yazi silik fontSize={14}>
            {oneriGizleUye
              ? m.oneriGizleUyeTesekkur(metni(oneriGizleUye.adi))
              : m.oneriGizleTesekkur}
          </Yazi>
        </Kap>
        <Dugme className="active:opacity-50" hitSlop={12} onPress={geriAl}>
          <Yazi fb silik fontSize={14}>
            {m.geriAl}
          </Yazi>
        </Dugme>
      </Kap>
      {!oneriGizleUye && (
        <>
          <Satir onPress={dahaAzGoster}>{m.oneriGizleUyeButon(metni(uye?.adi))}</Satir>
          <Satir
            onPress={() =>
              ayarlar({ okur: uyeKutusu.get().uye, bolum: 'akis-icerik-ayarlari' }).onPress()
            }
          >
            {m.ayarlar.akisIcerikTerchileri}
          </Satir>
        </>
      )}
    </Kap>
  );
}
