/*
 * Connects the reply field to its draft, its request and the comment it answers. The text lives in
 * `useTaslakGonder` under `anahtar`; the field reads it as `yazi`, writes through `taslak.yaz` and
 * sends with `kaydet`. An answer that holds a reply raises the comment's reply count and is then
 * handed to `onYorumYazildi`. The whole field stands inside `YorumYazKapisi`, which decides
 * whether it is drawn at all.
 */
import type { RefObject } from 'react';
import { useApiPost } from '../../../api/useApiPost';
import { useKayitDegistir } from '../../../api/useKayitDegistir';
import { sayisi } from '../../../base/sayisi';
import type { InputIslemRef } from '../../../forms/inputProps';
import { useCeviri } from '../../../lang/useCeviri';
import { useEkMetin } from '../../../lang/useEkMetin';
import type { ApiCevabi } from '../../../records/ApiCevabi';
import type { Gonderi } from '../../../records/gonderi';
import type { Yorum } from '../../../records/yorum';
import { useGonderiStyle } from '../useGonderiStyle';
import { useGelinceOdaklan } from './useGelinceOdaklan';
import { useTaslakGonder } from './useTaslakGonder';
import { YorumYazKapisi } from './YorumYazKapisi';
import { YorumYazSatiri, type YorumYazSatiriProps } from './YorumYazSatiri';

type YanitCevabi = ApiCevabi<{ yanit?: Yorum }> & { yanit?: Yorum };
/**
 * The reply may lie at the top of the answer or inside `_sonuc`, and the top one wins. Undefined
 * means that neither place has one.
 */
const gelenYanit = ({ yanit, _sonuc }: YanitCevabi) => yanit ?? _sonuc?.yanit;

function YorumYanitYazInput(p: YorumYazSatiriProps) {
  const { yanitYazinPlaceholder, yanitla } = useCeviri('okurlar');
  const { smallYorumResim } = useGonderiStyle();
  return (
    <YorumYazSatiri
      {...p}
      resimBoyu={smallYorumResim}
      placeholder={yanitYazinPlaceholder}
      butonBaslik={yanitla}
    />
  );
}

type Props = {
  yorumItem: Yorum;
  gonderi: Gonderi;
  /** Why the comment can't be answered. */
  yorumYapDisable?: string;
  /** Names the draft of this comment's replies. */
  anahtar: string;
  yorumYazRef?: RefObject<unknown>;
  yorumYazIslemRef: InputIslemRef;
  /**
   * Called without a reply when the request went unanswered: the text may have arrived, so the
   * view should be ready for both cases.
   */
  onYorumYazildi: (yanit?: Yorum) => void;
  /** Stands in the field when there is no draft. */
  ilkYazi?: string;
  /** The reader came to write. */
  odaklan?: boolean;
};

/** Where members answer a comment. */
export function YorumYanitYaz(p: Props) {
  const { yorumItem, yorumYazIslemRef } = p;
  const ek = useEkMetin();
  const apiPost = useApiPost();
  const { guncel, degistir } = useKayitDegistir('gonderiYorum', yorumItem);
  const { yazi, taslak, loading, ulasmisMi, kaydet } = useTaslakGonder({
    anahtar: p.anahtar,
    ilkYazi: p.ilkYazi,
    bosMesaji: ek('yorumYazin'),
    gonder: (yanit) =>
      apiPost<YanitCevabi>('v2/gonderiler/yorumlar/yanitlar/kaydet', {
        yorumId: yorumItem.id,
        yanit,
      }),
    // Only a reply in the answer counts as success. Without one the draft is not marked as sent
    // and the count stays as it was.
    oldu: (cevap) => !!gelenYanit(cevap),
    // Runs once, in the view that sent the text, while `goster` runs in every open view with the
    // same `anahtar`; counting there would add one for each view. `guncel()` is read when the
    // answer arrives, so a count that rose from 4 to 5 meanwhile becomes 6, not 5.
    onGonderildi: () => void degistir({ yorumSayisi: sayisi(guncel().yorumSayisi) + 1 }),
    goster: (cevap) => p.onYorumYazildi(gelenYanit(cevap)),
  });
  useGelinceOdaklan(p.odaklan, yorumYazIslemRef);

  return (
    <YorumYazKapisi
      gonderi={p.gonderi}
      yorumYapDisable={p.yorumYapDisable}
      girisMesaji={ek('yanitIcinGiris')}
    >
      <YorumYanitYazInput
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
