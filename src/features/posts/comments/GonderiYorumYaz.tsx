/*
 * Lets a member write a comment on a post, from the kept draft to the changes that follow a send.
 * useTaslakGonder holds the text and runs the send with the callbacks given here, while the row
 * below only shows its state and calls kaydet. After a send the post's count goes up, the member's
 * details are refreshed and the interaction is reported.
 */
import type { RefObject } from 'react';
import { useApiPost } from '../../../api/useApiPost';
import { useKayitDegistir } from '../../../api/useKayitDegistir';
import { sayisi } from '../../../base/sayisi';
import type { InputIslemRef } from '../../../forms/inputProps';
import { useCeviri } from '../../../lang/useCeviri';
import { useEkMetin } from '../../../lang/useEkMetin';
import type { Sayi } from '../../../records/degerler';
import type { Gonderi } from '../../../records/gonderi';
import { useUyeBilgileriYenile, useUyeId } from '../../../state/useUyeBilgileri';
import { useGonderiEtkilesimEkle } from '../reports/useGonderiEtkilesimEkle';
import { useGonderiStyle } from '../useGonderiStyle';
import { useGelinceOdaklan } from './useGelinceOdaklan';
import { useTaslakGonder } from './useTaslakGonder';
import { YorumYazKapisi } from './YorumYazKapisi';
import { YorumYazSatiri, type YorumYazSatiriProps } from './YorumYazSatiri';

/**
 * Has to be the number setSirala takes for newest first, or a comment just sent could land far
 * from view.
 */
const YENIDEN_ESKIYE = 1;

/**
 * Adds the picture size and the labels to the row. They follow the spread, so they win over props
 * of the same name.
 */
function GonderiYorumYazInput(p: YorumYazSatiriProps) {
  const { yorumYazinPlaceholder } = useCeviri('okurlar');
  const { paylas } = useCeviri('ortak');
  const { yorumProfilResim } = useGonderiStyle();
  return (
    <YorumYazSatiri
      {...p}
      resimBoyu={yorumProfilResim}
      placeholder={yorumYazinPlaceholder}
      butonBaslik={paylas}
    />
  );
}

type Props = {
  gonderi: Gonderi;
  islemid: Sayi;
  yorumYapDisable?: string;
  /** Orders the comments anew, so that the sent one shows. */
  setSirala: (sirala: number) => void;
  yorumYazIslemRef: InputIslemRef;
  yorumYazRef?: RefObject<unknown>;
  /** The reader came to write. */
  odaklan?: boolean;
};

/** Where members comment on a post. */
export function GonderiYorumYaz(p: Props) {
  const { gonderi, islemid, yorumYazIslemRef } = p;
  const ek = useEkMetin();
  const apiPost = useApiPost();
  const uyeYenile = useUyeBilgileriYenile();
  const etkilesimEkle = useGonderiEtkilesimEkle();
  const { guncel, degistir } = useKayitDegistir('gonderi', gonderi);
  // The draft's key joins the member's id and islemid: 7 and 52 give gonderiYorumYazTaslak7-52, so
  // drafts don't mix between members or posts.
  const { yazi, taslak, loading, ulasmisMi, kaydet } = useTaslakGonder({
    anahtar: `gonderiYorumYazTaslak${useUyeId()}-${islemid}`,
    bosMesaji: ek('yorumYazin'),
    gonder: (yorum) => apiPost('gonderi_yorum_kaydet', { islemid, yorum }),
    // A reply that carries hata counts as a failed send.
    oldu: ({ hata }) => !hata,
    onGonderildi: () => {
      // The count is read again through guncel() after the send, since it may have changed
      // meanwhile. sayisi comes before the sum because a Sayi can be text, and '4' + 1 would give
      // '41' in place of 5.
      degistir({ yorumSayisi: sayisi(guncel().yorumSayisi) + 1 });
      uyeYenile('yorum-yap');
      etkilesimEkle({ gonderi, turu: 'yorumYap' });
    },
    goster: () => p.setSirala(YENIDEN_ESKIYE),
  });
  useGelinceOdaklan(p.odaklan, yorumYazIslemRef);

  // The gate decides whether the field is shown; the hooks above run either way.
  return (
    <YorumYazKapisi
      gonderi={gonderi}
      yorumYapDisable={p.yorumYapDisable}
      girisMesaji={ek('yorumIcinGiris')}
    >
      <GonderiYorumYazInput
        yorum={yazi}
        setYorum={taslak.yaz}
        yorumKaydet={kaydet}
        loading={loading}
        ulasmisMi={ulasmisMi}
        yorumYazRef={p.yorumYazRef}
        yorumYazIslemRef={yorumYazIslemRef}
      />
    </YorumYazKapisi>
  );
}
