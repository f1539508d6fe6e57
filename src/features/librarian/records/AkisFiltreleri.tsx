/*
 * Draws the filters above the feed and keeps no state of its own: the values come in through
 * `secim`, and each input reports its change through `sec`. A report carries just the field that
 * changed, such as { tur: 'moderatorluk' }, so the owner must leave the other two as they are.
 */
import { InputIcerik } from '../../../forms/content/InputIcerik';
import { InputSelectV2 } from '../../../forms/select/InputSelectV2';
import { useCeviri } from '../../../lang/useCeviri';
import { BaslikV2 } from '../../../ui/page/BaslikV2';
import { Baslik } from '../Baslik';
import { IcerikBase } from '../IcerikBase';

/**
 * An empty string is a choice here and not a missing value: for `tur` it is the entry that picks
 * no kind, for `sirala` it means newest first, with 'asc' for oldest first.
 */
export type AkisSecimi = { tur: string; okurId: string; sirala: string };
type Props = { secim: AkisSecimi; sec: (yeni: Partial<AkisSecimi>) => void };

/**
 * For the first two inputs; the last one leaves out the right margin.
 */
const alan = 'w-50 mr-yuzde-2 mb-3';

/** Whose work the feed shows, which kind of it, and in what order. */
export function AkisFiltreleri({ secim, sec }: Props) {
  const m = useCeviri('kutuphanecilik');
  return (
    <>
      <Baslik>{m.filtrele}</Baslik>
      <IcerikBase row wrap>
        <InputIcerik
          baseClassName={alan}
          turu="okurlar"
          limit={1}
          butonYazi={m.islemiYapan}
          value={secim.okurId}
          onChangeText={(okurId) => sec({ okurId })}
        />
        <InputSelectV2
          baseClassName={alan}
          modalBaslik={m.islemTuru}
          value={secim.tur}
          onChangeText={(tur) => sec({ tur })}
          values={[
            { label: m.islemTuru, value: '' },
            { label: m.moderatorluk, value: 'moderatorluk' },
            { label: m.kutuphanecilik, value: 'kutuphanecilik' },
          ]}
        />
        <InputSelectV2
          baseClassName="w-50 mb-3"
          modalBaslik={m.siralama}
          value={secim.sirala}
          onChangeText={(sirala) => sec({ sirala })}
          values={[
            { label: m.enYeniler, value: '' },
            { label: m.enEskiler, value: 'asc' },
          ]}
        />
      </IcerikBase>
      <BaslikV2>{m.kayitlar}</BaslikV2>
    </>
  );
}
