import { memo, useState } from 'react';
import { useApiGet } from '../../../api/useApiGet';
import { useSetOkurDegisim } from '../../../api/useSetGonderiDegisim';
import { useDeepEffectOnlyUpdate } from '../../../base/etkiler';
import { gidenIslem, gidenVarMi } from '../../../base/gidenIslem';
import { nu } from '../../../base/nu';
import { platformAlert } from '../../../device/screen/platformAlert';
import { useCeviri } from '../../../lang/useCeviri';
import type { ApiCevabi } from '../../../records/ApiCevabi';
import type { ButonAjaxVerisi } from '../../../records/butonAjax';
import type { Okur } from '../../../records/okur';
import { useMesajBilgi } from '../../../state/message/useMesaj';
import { Buton } from '../../../ui/button/Buton';

type Props = {
  veri: ButonAjaxVerisi;
  /** Hears what a press makes of the record, and what the service makes of it afterwards. */
  onDegisti?: (yeni: ButonAjaxVerisi) => void;
  onBasarili?: () => void;
  className?: string;
};
type Cevap = ApiCevabi & {
  yeniButon?: ButonAjaxVerisi | null;
  okur?: Partial<Okur> | null;
  degisenOkur?: Partial<Okur> | null;
};

function ButonAjaxHam({ veri, onDegisti, onBasarili, className }: Props) {
  const { lutfenBekleyiniz, hayir, evet } = useCeviri('ortak');
  const mesajBilgi = useMesajBilgi();
  const apiGet = useApiGet();
  const okurYayinla = useSetOkurDegisim();
  const [buton, setButon] = useState(veri);
  useDeepEffectOnlyUpdate(() => setButon(veri), [veri]);

  const durum = nu(buton.durum);
  const { bir, iki, link, onayYazisi } = buton;

  const goster = (yeni: ButonAjaxVerisi) => {
    setButon(yeni);
    onDegisti?.(yeni);
  };
  const cevir = async () => {
    if (link && gidenVarMi(link)) return mesajBilgi(`${lutfenBekleyiniz}.`);
    const mesaj = { 1: buton.birMesaj, 2: buton.ikiMesaj }[durum];
    if (mesaj) mesajBilgi(mesaj);
    if (!link) return;
    const yeni = { ...buton, durum: durum === 2 ? '1' : '2' };
    await gidenIslem(link, true, async () => {
      goster(yeni);
      const cevap = await apiGet<Cevap>(link);
      goster(cevap.hata ? buton : (cevap.yeniButon ?? yeni));
      if (!cevap.hata) onBasarili?.();
      for (const okur of [cevap.okur, cevap.degisenOkur]) if (okur) okurYayinla(okur);
    });
  };
  const basildi = () => {
    if (!bir) return;
    if (!onayYazisi || !link || durum !== nu(buton.onay)) return void cevir();
    platformAlert(
      '',
      onayYazisi,
      [
        { text: hayir, style: 'cancel' },
        { text: evet, onPress: () => void cevir() },
      ],
      { cancelable: true },
    );
  };
  return (
    <Buton
      size="small-medium"
      className={className}
      active={!!bir && durum !== 1}
      disabled={!!nu(buton.disabled)}
      onPress={basildi}
    >
      {bir && (durum === 1 ? bir : iki)}
    </Buton>
  );
}

/** A button that the service describes whole: its labels, its state and what a press asks for. */
export const ButonAjax = memo(ButonAjaxHam);
