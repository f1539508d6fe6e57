/*
 * Lets a member pick a topic, from suggestions at first and from search results once something is
 * typed. Suggestions are fetched on mount; typing starts a delayed search, whose answer is stored
 * with the text it belongs to. What is shown is worked out anew in each render from the current
 * text, the stored answer and the suggestions, so no separate loading flag is kept. When there is
 * no list for the current text, a retry button or a spinner stands in its place.
 */
import { memo, useEffect, useRef, useState } from 'react';
import { useApiFull } from '../../api/useApiPost';
import { emptyArray } from '../../base/emptyArray';
import { useNonReactiveCallback } from '../../base/useNonReactiveCallback';
import { useCeviri } from '../../lang/useCeviri';
import { KonuResim } from '../../media/KonuResim';
import type { ApiCevabi } from '../../records/ApiCevabi';
import type { Konu } from '../../records/konu';
import { Buton } from '../../ui/button/Buton';
import { Dugme } from '../../ui/Dugme';
import { Kap } from '../../ui/Kap';
import { BaslikV2 } from '../../ui/page/BaslikV2';
import { Yukleniyor } from '../../ui/page/Yukleniyor';
import { AcilirMenuScroll } from '../../ui/sheet/AcilirMenuScroll';
import { Yazi } from '../../ui/Yazi';
import { InputArama } from '../InputArama';
import { useTriger } from '../useTriger';

type Props = { onSecildiItem: (konu: Konu) => void; setHiddenVisible: () => void };

function KonuSatiri({ konu, onPress }: { konu: Konu; onPress: () => void }) {
  const { uyeSayisi } = useCeviri('ortak');
  return (
    <Dugme
      className="flex-row items-center gap-3 ph-4 pv-2 border-t border-cizgi-thin hover:bg-button-hover active:bg-button-selected"
      onPress={onPress}
    >
      <KonuResim konu={konu} width={50} />
      <Kap className="flex-1">
        <Yazi fm>{konu.adi}</Yazi>
        <Yazi silik fontSize={14}>
          {uyeSayisi(konu.uyeSayisi ?? 0)}
          {!!konu.kaynak && ` · ${konu.kaynak}`}
        </Yazi>
      </Kap>
    </Dugme>
  );
}

function InputKonuSecimiHam({ onSecildiItem, setHiddenVisible }: Props) {
  const m = useCeviri('ortak');
  const { apiGet, apiPost } = useApiFull();
  const [yazi, setYazi] = useState('');
  // The answer carries its question, so that a list can be told from one that belongs to an
  // earlier text.
  const [bulunan, setBulunan] = useState<{ aranan: string; liste: Konu[] }>();
  const [oneriler, setOneriler] = useState<Konu[]>();
  /** The text whose topics did not come; the empty one stands for the suggestions. */
  const [hatali, setHatali] = useState<string>();
  const [baslat, vazgec] = useTriger();
  // A ref and not state: `ara` must read the newest question after its await, not the one of its
  // own render.
  const sonAranan = useRef('');

  // A reply without topics becomes an empty list, which ends the spinner; undefined would keep it
  // turning.
  const onerileriCek = useNonReactiveCallback(async () => {
    const { hata, konular } = await apiGet<ApiCevabi & { konular?: Konu[] | null }>('konularV2');
    if (hata) setHatali('');
    else setOneriler(konular ?? []);
  });
  useEffect(() => void onerileriCek(), [onerileriCek]);

  const ara = async (q: string) => {
    sonAranan.current = q;
    const { hata, liste } = await apiPost<ApiCevabi & { liste?: Konu[] | null }>('konuArama', {
      q,
    });
    // Answers may come out of order. With "ro" and then "rom" asked, a late answer to "ro" finds
    // "rom" here and is dropped.
    if (sonAranan.current !== q) return;
    if (hata) setHatali(q);
    else setBulunan({ aranan: q, liste: liste ?? [] });
  };
  // The error is cleared first, so the spinner shows during the new attempt. It goes out at once,
  // without the typing delay.
  const yenidenDene = () => {
    setHatali(undefined);
    void (yazi ? ara(yazi) : onerileriCek());
  };
  const yazildi = (yeni: string) => {
    setYazi(yeni);
    // An emptied field cancels the waiting search. One already sent may still answer, but its list
    // is not shown while the text is empty.
    if (yeni) baslat(() => ara(yeni));
    else vazgec();
  };

  // With "rom" typed and only "ro" answered this is undefined, not the old list. An emptied field
  // gets the suggestions back without a request.
  const gosterilen = yazi ? (bulunan?.aranan === yazi ? bulunan.liste : undefined) : oneriler;
  const bosMu = emptyArray(gosterilen);
  return (
    <AcilirMenuScroll contentClassName="min-h-100 md:w-100" nativeFirstSticky>
      <Kap className="bg-ana ph-4 pb-3">
        <InputArama placeholder={m.konulardaAra} onChangeText={yazildi} />
      </Kap>
      {!gosterilen &&
        (hatali === yazi ? (
          <Buton variant="text" className="self-center mt-10" onPress={yenidenDene}>
            {m.yenidenDene}
          </Buton>
        ) : (
          <Yukleniyor />
        ))}
      {!!gosterilen && !yazi && !bosMu && <BaslikV2>{m.konuOneriler}</BaslikV2>}
      {!!gosterilen && !!yazi && bosMu && (
        <Yazi fm textCenter className="pv-10">
          {m.konuBulunamadi}
        </Yazi>
      )}
      {gosterilen?.map((konu) => (
        <KonuSatiri
          key={konu.id}
          konu={konu}
          onPress={() => {
            onSecildiItem(konu);
            setHiddenVisible();
          }}
        />
      ))}
    </AcilirMenuScroll>
  );
}

/** The body of the topic sheet: a search and some suggestions. */
export const InputKonuSecimi = memo(InputKonuSecimiHam);
