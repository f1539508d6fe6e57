/*
 * Draws a row of things to press, one for each kind of window or message that opens over a page.
 * The toasts and the question come from hooks, so these are called at the top of the component and
 * their functions are used later, in the press handlers. Uyari is a plain function and needs no
 * hook. The sheet wraps its own trigger, while the others are opened by a button's onPress.
 */
import { AcilirMenuListe } from '../../ui/AcilirMenuListe';
import { Buton } from '../../ui/Buton';
import { IkonMtCopKutusuBos, IkonMtKaydetBos } from '../../ui/ikonlar';
import { Kap } from '../../ui/Kap';
import { Uyari } from '../../ui/Uyari';
import { useMesaj } from '../../ui/useMesaj';
import { useSetAlertModal } from '../../ui/useSetAlertModal';
import { Yazi } from '../../ui/Yazi';

export const baslik = 'Sheets, questions and toasts';

export default function Pencereler() {
  const { mesajBilgi, mesajHata } = useMesaj();
  const sor = useSetAlertModal();
  return (
    <Kap className="flex-row flex-wrap items-center gap-2">
      <AcilirMenuListe
        baslik="İleti"
        liste={[
          { title: 'Kaydet', IkonR: IkonMtKaydetBos, onPress: () => mesajBilgi('Kaydedildi') },
          { title: 'Sil', IkonR: IkonMtCopKutusuBos, kirmizi: true, bilgi: 'Geri alınamaz' },
        ]}
      >
        <Yazi active>Sheet</Yazi>
      </AcilirMenuListe>
      <Buton
        variant="cizgi"
        onPress={() =>
          sor({
            baslik: 'Emin misiniz?',
            bilgi: 'Taslak silinecek.',
            // Nothing is deleted: the answer only brings up a toast, which shows the question and
            // the toast one after the other.
            onTamam: () => mesajBilgi('Silindi'),
          })
        }
      >
        Question
      </Buton>
      <Buton variant="cizgi" onPress={() => mesajBilgi('Kitaplığınıza eklendi')}>
        Toast
      </Buton>
      <Buton variant="cizgi" onPress={() => mesajHata('Bağlantı kurulamadı')}>
        Error toast
      </Buton>
      <Buton variant="cizgi" onPress={() => Uyari('Bu sürüm artık desteklenmiyor.', 'Güncelleme')}>
        Phone dialog
      </Buton>
    </Kap>
  );
}
