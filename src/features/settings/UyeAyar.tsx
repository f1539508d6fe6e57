import { useApiGet } from '../../api/useApiGet';
import { useNokta } from '../../api/useNokta';
import { doluOgeler } from '../../base/doluOgeler';
import { useEffectOnlyUpdate } from '../../base/etkiler';
import { gidenIslem, useGiden } from '../../base/gidenIslem';
import { metni } from '../../base/metni';
import { nu } from '../../base/nu';
import { useKaynaktan } from '../../base/useKaynaktan';
import type { Sayi } from '../../records/degerler';
import { noktalar } from '../../state/noktalar';
import { ButonWithIkon } from '../../ui/button/ButonWithIkon';
import { IkonMtAsagiYon } from '../../ui/icon/ikonlar';
import { Kap } from '../../ui/Kap';
import { AcilirMenu } from '../../ui/sheet/AcilirMenu';
import { AcilirMenuItem } from '../../ui/sheet/AcilirMenuItem';
import { AcilirMenuScroll } from '../../ui/sheet/AcilirMenuScroll';
import { Yazi } from '../../ui/Yazi';
import { ayarIslemi } from './ayarIslemi';

type Yazili = string | { yazi?: string };
type Deger = { deger?: Yazili; yazi?: string; bilgi?: string; cevap?: Sayi };

/** A setting of the member, with all its answers, as the service sends it. */
export type UyeAyarKaydi = {
  id?: Sayi;
  soru?: string;
  cevap?: Sayi;
  deger?: Yazili;
  degerler?: Deger[];
};

type Props = {
  veri: UyeAyarKaydi;
  /** Hears every change that the member makes, and its end when the service refuses it. */
  onChangeVeri?: (veri: UyeAyarKaydi) => void;
  className?: string;
};

const MESAJ_AYARI = 32;
/** What the service agreed to last, by setting. */
const kabuller = new Map<string, Pick<UyeAyarKaydi, 'cevap' | 'deger'>>();
const yazisi = (deger?: Yazili) => metni(typeof deger === 'object' ? deger?.yazi : deger);

/** The choice of one setting, saved as soon as it is made. */
export default function UyeAyar({ veri, onChangeVeri, className }: Props) {
  const apiGet = useApiGet();
  const [ayar, setAyar] = useKaynaktan(veri);
  const anahtar = ayarIslemi(ayar.id);
  const gonderiyor = !!useGiden(anahtar);
  const [nokta, noktaGoruldu] = useNokta(
    nu(ayar.id) === MESAJ_AYARI ? noktalar.mesajAyarlar : undefined,
  );
  const degistir = (yeni: UyeAyarKaydi) => {
    setAyar(yeni);
    onChangeVeri?.(yeni);
  };
  useEffectOnlyUpdate(() => {
    const kabul = gonderiyor ? undefined : kabuller.get(anahtar);
    // Chosen in a view that has gone: the record of this one did not know of it.
    if (kabul && String(kabul.cevap) !== String(ayar.cevap)) degistir({ ...ayar, ...kabul });
  }, [gonderiyor]);
  const secili = yazisi(ayar.deger);
  if (!secili) return null;

  const sec = async (secilen: Deger) => {
    if (String(secilen.cevap) === String(ayar.cevap)) return;
    const yeni = { ...ayar, ...secilen, deger: secilen.deger ?? secilen.yazi };
    degistir(yeni);
    await gidenIslem(anahtar, true, async () => {
      const { hata } = await apiGet('uyeAyarDegistir', { id: ayar.id, cevap: secilen.cevap });
      if (!hata) return kabuller.set(anahtar, { cevap: yeni.cevap, deger: yeni.deger });
      kabuller.delete(anahtar);
      degistir(ayar);
    });
  };

  return (
    <AcilirMenu
      className={className}
      disabled={gonderiyor}
      onOpen={noktaGoruldu}
      icerik={({ setHiddenVisible }) => (
        <AcilirMenuScroll contentClassName="ph-4 pt-2 gap-1">
          <Kap className="w-full lg:max-w-75">
            {!!ayar.soru && (
              <Yazi fb className="ph-4 pb-2">
                {ayar.soru}
              </Yazi>
            )}
            {doluOgeler(ayar.degerler).map((deger) => {
              const title = yazisi(deger.deger) || metni(deger.yazi);
              return (
                <AcilirMenuItem
                  key={`${deger.cevap}`}
                  title={title}
                  bilgi={deger.bilgi}
                  active={title === secili}
                  onPress={() => void sec(deger)}
                  setHiddenVisible={setHiddenVisible}
                />
              );
            })}
          </Kap>
        </AcilirMenuScroll>
      )}
    >
      <ButonWithIkon
        noPress
        active
        loading={gonderiyor}
        nokta={nokta}
        IkonSag={IkonMtAsagiYon}
        ikonSagFontSize={16}
      >
        {secili}
      </ButonWithIkon>
    </AcilirMenu>
  );
}
