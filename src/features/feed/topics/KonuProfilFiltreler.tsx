import { memo } from 'react';
import type { Konu } from '../../../api/kayit/konu';
import { metni } from '../../../base/metni';
import { useCeviri } from '../../../lang/useCeviri';
import { useLinkKonu } from '../../../nav/links/useLinkKonu';
import { useParamsV2 } from '../../../nav/page/useParamsV2';
import { paramKaldir } from '../../../nav/page/useSetParams';
import { konularDefaultBolum } from '../../../nav/routes/routerDefaultParams';
import { useUyeDurum } from '../../../state/useUyeBilgileri';
import { Filtre } from '../../../ui/filter/Filtre';
import { FiltreCarpi } from '../../../ui/filter/FiltreCarpi';
import { FiltreListe } from '../../../ui/filter/FiltreListe';
import { FiltreListeYatay } from '../../../ui/filter/FiltreListeYatay';
import { FiltrelerBase } from '../../../ui/filter/FiltrelerBase';
import { FiltreParamInput } from '../../../ui/filter/FiltreParamInput';
import { IkonMtAraBos } from '../../../ui/icon/ikonlar';
import { gonderiTurleri } from './konuBolumleri';

const siralar = [
  'en-yeniler',
  'size-ozel',
  'one-cikanlar',
  'en-begenilenler',
  'en-eskiler',
  'benimkiler',
  'sadece-takip-ettiklerim',
] as const;

type Props = { bolum: string; konu: Konu };

function KonuProfilFiltrelerHam({ bolum, konu }: Props) {
  const m = useCeviri('bolumler');
  const { ara, gonderilerdeAra } = useCeviri('ortak');
  const uyeDurum = useUyeDurum();
  const konuLinki = useLinkKonu();
  const [params, paramLinki] = useParamsV2<Record<'s' | 'q' | 'uye', unknown>>('konu/[seo_adi]');
  const uye = metni(params.uye);
  const uyeyiBirak = paramLinki({ uye: paramKaldir });
  const turler = gonderiTurleri.map((turu) => ({
    title: turu === konularDefaultBolum ? m.herSey : m[turu],
    active: turu === bolum,
    onPress: konuLinki({ item: konu, bolum: turu }),
  }));
  return (
    <FiltrelerBase>
      {!!uye && (
        <>
          <Filtre active baslik={`@${uye}`} onPress={uyeyiBirak} />
          <FiltreCarpi onPress={uyeyiBirak} />
        </>
      )}
      <FiltreListe
        liste={siralar.map((sirala) => ({
          title: m[sirala],
          active: params.s === sirala && !params.q,
          onPress: konuLinki({ item: konu, bolum, sirala, uye }),
        }))}
      />
      {bolum !== 'videolar' &&
        (uyeDurum ? (
          <FiltreListe active={bolum !== konularDefaultBolum} liste={turler} />
        ) : (
          <FiltreListeYatay liste={turler} />
        ))}
      <FiltreParamInput
        paramKey="q"
        baslik=""
        menuBaslik={ara}
        placeholder={gonderilerdeAra}
        Ikon={IkonMtAraBos}
        ikonArtiFontSize={2}
      />
    </FiltrelerBase>
  );
}

/** Whose posts a topic shows, of what kind and in what order. */
export const KonuProfilFiltreler = memo(KonuProfilFiltrelerHam);
