/*
 * Gives back a function that draws the sheet rows for a story's cover: one to pick a new picture,
 * and one to remove the present one if there is any. Picking goes through `useResimYukle`,
 * removing through an alert and then a request. A successful upload and a removal both end in
 * `onDegisti`, where the caller can bring its story up to date.
 */
import { useApiV2Get } from '../../../api/useApiGet';
import { useCeviri } from '../../../lang/useCeviri';
import { useResimYukle } from '../../../media/pick/useResimYukle';
import type { HikayemItem } from '../../../records/hikaye';
import { useMesajBilgi } from '../../../state/message/useMesaj';
import { useSetAlertModal } from '../../../state/message/useSetAlertModal';
import { IkonKamera } from '../../../ui/icon/ikonlar';
import { AcilirMenuItem } from '../../../ui/sheet/AcilirMenuItem';

type Istek = { item: Partial<HikayemItem>; onDegisti?: () => void };

/** The rows of a sheet that change a story's cover. */
export function useHikayeResimYonet({ item, onDegisti }: Istek) {
  const { id = '', resim } = item;
  const m = useCeviri('ortak').hikayeResim;
  const apiGet = useApiV2Get();
  const mesajBilgi = useMesajBilgi();
  const setAlertModal = useSetAlertModal();
  const { galeri } = useResimYukle({
    tablo: 'hikayeler',
    id,
    // Tells the member that the upload runs; `onDegisti` waits for the server's success below.
    onResimSecildi: () => mesajBilgi(m.resimYukleniyor),
    onApiBasarili: () => onDegisti?.(),
  });

  const kaldir = async () => {
    await apiGet({ url: 'hikayeler/resimKaldir', data: { id } });
    // Also without an answer: the cover may have gone.
    onDegisti?.();
  };
  const kaldirSor = () =>
    setAlertModal({
      baslik: m.resimKaldirBaslik,
      bilgi: m.resimKaldirBilgi,
      tamamYazisi: m.tamamYazisi,
      onTamam: () => void kaldir(),
    });
  // Takes the sheet's closer as an argument, since the hook itself is called without it; each row
  // passes it on.
  return (setHiddenVisible: () => void) => (
    <>
      <AcilirMenuItem
        title={m.resimDegistir}
        IkonR={IkonKamera}
        setHiddenVisible={setHiddenVisible}
        onPress={galeri}
      />
      {!!resim && (
        <AcilirMenuItem
          title={m.resmiKaldir}
          IkonR={IkonKamera}
          setHiddenVisible={setHiddenVisible}
          onPress={kaldirSor}
        />
      )}
    </>
  );
}
