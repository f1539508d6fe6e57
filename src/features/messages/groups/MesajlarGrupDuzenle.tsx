import { useResimPostV2 } from '../../../api/useDosyaPost';
import { useIstekPost } from '../../../api/useIstekPost';
import { gidenIslem, gidenVarMi, useGiden } from '../../../base/gidenIslem';
import { nu } from '../../../base/nu';
import { useIsMounted } from '../../../base/useIsMounted';
import { useKayitDurumu } from '../../../base/useKayitDurumu';
import { Input } from '../../../forms/Input';
import { InputSwitchV2 } from '../../../forms/InputSwitchV2';
import { useYaziTaslagi } from '../../../forms/useYaziTaslagi';
import { useCeviri } from '../../../lang/useCeviri';
import { useMediaSelect } from '../../../media/pick/useMediaSelect';
import type { Konusma, KonusmaGrubu } from '../../../records/konusma';
import { useMesajHata } from '../../../state/message/useMesaj';
import { useUyeId } from '../../../state/useUyeBilgileri';
import { Buton } from '../../../ui/button/Buton';
import { Dugme } from '../../../ui/Dugme';
import { IkonMtDuzenleBos } from '../../../ui/icon/ikonlar';
import { Kap } from '../../../ui/Kap';
import { OkurResmi } from '../../../ui/picture/OkurResmi';
import { AcilirMenuScroll } from '../../../ui/sheet/AcilirMenuScroll';
import { useSetKonusmaDegisim } from '../core/useMesajDegisim';

type Props = { grup: KonusmaGrubu; onDuzenle: () => void };
const yol = 'v2/mesajlar/gruplar/duzenle';

/** The name, picture and rules of a group. */
export function MesajlarGrupDuzenle({ grup, onDuzenle }: Props) {
  const { mesajlarGrupDuzenle: m } = useCeviri('ortak');
  const istekPost = useIstekPost();
  const resimPost = useResimPostV2();
  const mesajHata = useMesajHata();
  const konusmaDegisti = useSetKonusmaDegisim();
  const { selectedMedia, selectFromGallery } = useMediaSelect({ nativeAllowEditing: true });
  const taslakAdi = `grup-${grup.id}-${useUyeId()}`;
  const [baslik, baslikTaslagi] = useYaziTaslagi(`${taslakAdi}-baslik`, grup.baslik ?? '');
  const [aciklama, aciklamaTaslagi] = useYaziTaslagi(`${taslakAdi}-aciklama`, grup.aciklama ?? '');
  const kayitliHerkes = !!nu(grup.herkesDavetEtsin);
  const [herkes, setHerkes] = useKayitDurumu(kayitliHerkes, kayitliHerkes);
  const kaydediliyor = !!useGiden(taslakAdi);
  const acikMi = useIsMounted();
  const resim = selectedMedia[0]?.uri;
  if (!grup.id) return null;

  const kaydet = async () => {
    const veri = {
      grupId: grup.id,
      baslik,
      aciklama,
      isResim: resim ? '1' : '0',
      herkesDavetEtsin: herkes ? '1' : '0',
    };
    const { _sonuc } = resim ? await resimPost(yol, resim, veri) : await istekPost(yol, veri);
    const konusma = _sonuc?.konusma as Konusma | undefined;
    if (!konusma) return;
    baslikTaslagi.gonderildi(baslik);
    aciklamaTaslagi.gonderildi(aciklama);
    konusmaDegisti(konusma);
    if (acikMi.current) onDuzenle();
  };
  const kaydetBasildi = () => {
    if (!baslik) mesajHata(m.baslikBos);
    else if (gidenVarMi(taslakAdi)) mesajHata(m.bekleyiniz);
    else void gidenIslem(taslakAdi, true, kaydet);
  };
  return (
    <AcilirMenuScroll contentClassName="p-4 gap-3">
      <Dugme
        className="self-center"
        accessTitle={m.duzenle}
        disabled={kaydediliyor}
        onPress={() => void selectFromGallery()}
      >
        <OkurResmi r={resim ?? grup.resim} w={80} />
        <Kap className="absolute top right wh-7 rounded-full bg-gri flex-center">
          <IkonMtDuzenleBos fontSize={16} />
        </Kap>
      </Dugme>
      <Input
        baslik={m.adi}
        value={baslik}
        disabled={kaydediliyor}
        onChangeText={baslikTaslagi.yaz}
      />
      <Input
        cokluSatir
        baslik={m.aciklama}
        value={aciklama}
        disabled={kaydediliyor}
        onChangeText={aciklamaTaslagi.yaz}
      />
      <InputSwitchV2 baslik={m.herkesDavetEtsin} value={herkes} onValueChange={setHerkes} />
      <Buton className="self-end" loading={kaydediliyor} onPress={kaydetBasildi}>
        {m.kaydet}
      </Buton>
    </AcilirMenuScroll>
  );
}
