/*
 * Describes the save button to `useApiButon` in one config: the request, the two looks and what
 * follows a success. The saved state is not kept here. It is read from the record's `kaydetDurum`,
 * and a success writes the new value back through `degistir`, from where the next render takes it.
 */
import { useKayitDegistir } from '../../../api/useKayitDegistir';
import { nu } from '../../../base/nu';
import { useCeviri } from '../../../lang/useCeviri';
import { useEkMetin } from '../../../lang/useEkMetin';
import type { Gonderi } from '../../../records/gonderi';
import { useKaydetmeDegistirildi } from '../../../state/useKaydetmeDegistirildi';
import { useApiButon } from '../../../ui/button/useApiButon';
import { IkonMtKaydetBos, IkonMtKaydetDolu } from '../../../ui/icon/ikonlar';
import { useGonderiEtkilesimEkle } from '../reports/useGonderiEtkilesimEkle';

const KAYITLI = 2;

/** Keeps a post among the member's saved items, or takes it out. */
export function useGonderiKaydet({
  gonderi,
  butonDisable,
}: {
  gonderi: Gonderi;
  butonDisable?: boolean;
}) {
  const m = useCeviri('ortak');
  const ek = useEkMetin();
  const kaydetmeDegistirildi = useKaydetmeDegistirildi();
  const etkilesimEkle = useGonderiEtkilesimEkle();
  const { degistir } = useKayitDegistir('gonderi', gonderi);
  // The save request names the content by `icerikid` and `turu`, while the read in `onCevapsiz`
  // goes by the post's own `id`.
  const { icerikid, turu, buton } = gonderi;
  return useApiButon({
    config: {
      url: 'kaydet',
      ekApiProps: { id: icerikid, t: turu },
      isActive: nu(buton?.kaydetDurum) === KAYITLI,
      disabled: butonDisable,
      normalProps: {
        baslik: m.kaydet,
        Ikon: IkonMtKaydetBos,
        onPressMesaj: ek('gonderiKaydedildi'),
      },
      activeProps: {
        baslik: m.kaydetmektenVazgec,
        Ikon: IkonMtKaydetDolu,
        onPressMesaj: ek('gonderiKaydedilenlerdenCikti'),
      },
      onApiBasarili: ({ yeniIsActive }) => {
        kaydetmeDegistirildi(turu);
        // Has to agree with `KAYITLI`: '2' passes through `nu`, equals 2 and makes the button
        // active, while '1' does not.
        degistir({ buton: { kaydetDurum: yeniIsActive ? '2' : '1' } });
        etkilesimEkle({ gonderi, turu: yeniIsActive ? 'kaydet' : 'kaydetVazgec' });
      },
      onCevapsiz: (kayitOku) => kayitOku('gonderi', 'gonderi', { islemid: gonderi.id }),
    },
  });
}
