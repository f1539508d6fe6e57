import { useRef, useState } from 'react';
import { emptyArray } from '../../base/emptyArray';
import { getStateRef } from '../../base/getStateRef';
import { focusHooksInputInMenu } from '../../base/odak';
import { useCeviri } from '../../lang/useCeviri';
import { useEkMetin } from '../../lang/useEkMetin';
import { Dugme } from '../../ui/Dugme';
import { IkonSolYukariOk } from '../../ui/icon/ikonlar';
import { Kap } from '../../ui/Kap';
import { YaziYukleniyor } from '../../ui/page/YaziYukleniyor';
import { AcilirMenuScroll } from '../../ui/sheet/AcilirMenuScroll';
import { Yazi } from '../../ui/Yazi';
import { InputArama } from '../InputArama';
import type { AramaIcerigi, AramaItem } from './AramaItem';
import { AramaSatiri } from './AramaSatiri';
import { type AramaEkParams, useApiArama } from './useApiArama';

export type HizliAramaIcerikProps = {
  /** The one kind that is searched. */
  sadece?: string;
  placeholder?: string;
  defaultQ?: string;
  ekParams?: AramaEkParams;
  onSecildi: (icerik: AramaIcerigi, turu: string) => void;
};

const placeholderlar = {
  hikaye: 'hikayelerdeAra',
  dil: 'dillerdeAra',
  kitap: 'kitaplardeAra',
  konu: 'konulardeAra',
  okur: 'okurlardeAra',
  tur: 'kitapTurlerideAra',
  ulke: 'ulkelerdeAra',
  yazar: 'yazarlardeAra',
} as const;

const anahtar = ({ turu, icerik }: AramaItem, sira: number) =>
  `i-${sira}-${turu}-${icerik?.id ?? sira}`;

const BosSatirlar = () =>
  Array.from({ length: 9 }, (_, sira) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: they are all alike
    <Kap key={sira} className="flex-row items-center gap-3 ph-4 pv-2">
      <Kap className="wh-10 rounded-2 bg-gri" />
      <Kap className="flex-1">
        <YaziYukleniyor className="w-25" />
        <YaziYukleniyor fontSize={13} className="w-60 max-w-yuzde-75" />
      </Kap>
    </Kap>
  ));

/** The search box of a picker and what it finds. */
export function HizliAramaIcerik({
  sadece,
  placeholder,
  defaultQ = '',
  ekParams,
  onSecildi,
}: HizliAramaIcerikProps) {
  const ceviri = useCeviri('ortak');
  const ek = useEkMetin();
  const inputRef = useRef<unknown>(null);
  const [q, setQ] = useState(defaultQ);
  const { loading, dataRef2, dataDegisim } = useApiArama({ query: q, sadece, ekParams });
  const sonuclar = getStateRef(dataRef2, dataDegisim) ?? [];
  const varsayilan =
    sadece && Object.hasOwn(placeholderlar, sadece)
      ? ceviri[placeholderlar[sadece as keyof typeof placeholderlar]]
      : ceviri.nerevotaAra;

  return (
    <AcilirMenuScroll nativeFirstSticky>
      <Kap className="bg-ana ph-4 pb-2">
        <InputArama
          value={q}
          onChangeText={setQ}
          placeholder={placeholder || varsayilan}
          inputRef={inputRef}
          noTrigger
          noVazgec
          barkod={!sadece || sadece === 'kitap'}
        />
      </Kap>
      {loading && <BosSatirlar />}
      {!loading && !!q && emptyArray(sonuclar) && (
        <Yazi silik textCenter className="pv-10">
          {ek('kayitBulunamadi')}
        </Yazi>
      )}
      {!loading &&
        sonuclar.map((item, sira) => (
          <Kap key={anahtar(item, sira)} className="flex-row items-center">
            <Dugme
              className="flex-1 flex-row items-center ph-4 pv-2 hover:bg-button-hover active:bg-button-selected"
              onPress={() => item.icerik && onSecildi(item.icerik, item.turu ?? '')}
            >
              <AramaSatiri item={item} />
            </Dugme>
            {!!item.name && (
              <Dugme
                className="p-4"
                accessTitle={item.name}
                onPress={() => {
                  setQ(item.name ?? '');
                  focusHooksInputInMenu(inputRef);
                }}
              >
                <IkonSolYukariOk fontSize={18} silik />
              </Dugme>
            )}
          </Kap>
        ))}
    </AcilirMenuScroll>
  );
}
