import type { Kitap } from '../../../../api/kayit/kitap';
import { useCeviri } from '../../../../lang/useCeviri';
import { useLinkKitap } from '../../../../nav/links/useLinkKitap';
import { useUyeDurum } from '../../../../state/useUyeBilgileri';
import { FiltreListe } from '../../../../ui/filter/FiltreListe';
import { FiltreListeYatay } from '../../../../ui/filter/FiltreListeYatay';
import { FiltrelerBase } from '../../../../ui/filter/FiltrelerBase';
import { IkonFiltre } from '../../../../ui/icon/ikonlar';
import type { KitapCekIstegi } from '../useKitapIstegi';

const BENIM = 'benimkiler';
const TAKIP = 'sadece-takip-ettiklerim';

const gonderiSiralari = ['en-yeniler', 'one-cikanlar', 'en-begenilenler', 'en-eskiler'] as const;
const siralar = {
  iletiler: gonderiSiralari,
  videolar: gonderiSiralari,
  alintilar: ['en-yeniler', 'one-cikanlar', 'alintiSayfaSayisi', 'en-begenilenler', 'en-eskiler'],
  incelemeler: [
    'en-yeniler',
    'one-cikanlar',
    'incelemeYuksekPuan',
    'incelemeDusukPuan',
    'en-begenilenler',
    'en-eskiler',
  ],
  okurlar: ['okuyanlar', 'begenenler', 'okuyacaklar', 'su-anda-okuyanlar', 'yarim-birakanlar'],
} as const;

type Props = { bolum: string; params: KitapCekIstegi; kitap: Partial<Kitap> };

/** Whose posts a section shows, and in what order. */
export function KitapFiltreler({ bolum, params, kitap }: Props) {
  const adlar = useCeviri('bolumler');
  const uyeDurum = useUyeDurum();
  const kitapLinki = useLinkKitap();
  const siraLinki = (s?: string) =>
    kitapLinki({ kitap, id: kitap.id, seo_adi: kitap.seo_adi, bolum, s });
  const { s, q } = params;
  const sirasi = Object.hasOwn(siralar, bolum) ? siralar[bolum as keyof typeof siralar] : [];
  const kiminMi = uyeDurum && bolum !== 'okurlar' && sirasi.length > 0;
  return (
    <FiltrelerBase>
      {kiminMi && (
        <FiltreListe
          Ikon={IkonFiltre}
          baslik={adlar.filtrele}
          active={s === BENIM || s === TAKIP}
          liste={[
            { title: adlar.tumu, active: s !== BENIM && s !== TAKIP, onPress: siraLinki() },
            { title: adlar.benimkiler, active: s === BENIM, onPress: siraLinki(BENIM) },
            { title: adlar['takip-ettiklerim'], active: s === TAKIP, onPress: siraLinki(TAKIP) },
          ]}
        />
      )}
      <FiltreListeYatay
        liste={sirasi.map((sira) => ({
          title: adlar[sira],
          active: s === sira && !q,
          onPress: siraLinki(sira),
        }))}
      />
    </FiltrelerBase>
  );
}
