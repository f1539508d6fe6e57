/*
 * Shows a post's score figures in a card that fetches them again when pressed. usePuanlar loads
 * them on mount and on each press, and Puanlar chooses between a plain text card and the list of
 * figures. The exported component mounts Puanlar only while useDebugAcik allows it, so a hidden
 * panel asks the server for nothing.
 */
import { useEffect, useState } from 'react';
import { useApiV2Get } from '../../../api/useApiGet';
import { doluOgeler } from '../../../base/doluOgeler';
import { gonderiPuan5DebugBox } from '../../../base/log/gonderiDebugBox';
import { useNonReactiveCallback } from '../../../base/useNonReactiveCallback';
import { useCeviri } from '../../../lang/useCeviri';
import { useLinkGonderiAnalizSonuclari } from '../../../links/useLinkGonderiAnalizSonuclari';
import type { ApiCevabi } from '../../../records/ApiCevabi';
import type { Sayi } from '../../../records/degerler';
import type { Gonderi } from '../../../records/gonderi';
import { ButonIkon } from '../../../ui/button/ButonIkon';
import { Dugme } from '../../../ui/Dugme';
import { IkonMtCarpi, IkonMtKod } from '../../../ui/icon/ikonlar';
import { Kap } from '../../../ui/Kap';
import { Yazi } from '../../../ui/Yazi';
import { useDebugAcik } from './useDebugAcik';

type Props = { gonderi: Gonderi };
type Puan = { key?: string; value?: Sayi };

/**
 * The effect lists yukle but not id. A change of post is covered by the key on Puanlar, which
 * remounts it and so starts a new load with empty figures.
 */
function usePuanlar(id: Sayi) {
  const apiGet = useApiV2Get();
  const [puanlar, setPuanlar] = useState<Puan[]>([]);
  // Starts as true, so the first render says that figures are loading and not that there are none.
  const [loading, setLoading] = useState(true);
  const yukle = useNonReactiveCallback(async () => {
    setLoading(true);
    const { sonuc } = await apiGet<ApiCevabi & { sonuc?: Puan[] }>({
      url: 'gonderiler/diger/puanDebug',
      data: { id },
    });
    // An answer without sonuc keeps the earlier figures; an empty list replaces them, and the card
    // turns into the text form.
    if (sonuc) setPuanlar(doluOgeler(sonuc));
    setLoading(false);
  });
  useEffect(() => void yukle(), [yukle]);
  return { puanlar, loading, yukle };
}

function Puanlar({ gonderi }: Props) {
  const { yukleniyor, kapat, sonuclar } = useCeviri('ortak');
  const analizAc = useLinkGonderiAnalizSonuclari();
  const { puanlar, loading, yukle } = usePuanlar(gonderi.id);
  // Tests the list and not loading, so during a refresh the old figures stay in view and only the
  // background changes.
  if (!puanlar.length) {
    return (
      <Kap className="bg-gri rounded-3 p-3 mh-4 mb-3">
        <Yazi textCenter fontSize={14}>
          {loading ? yukleniyor : 'Puan Veri Yok'}
        </Yazi>
      </Kap>
    );
  }
  // In React Native a pressable is by default a single accessibility element, which would hide the
  // two icon buttons inside it from a screen reader. Setting accessible to false leaves them
  // reachable one by one.
  return (
    <Dugme
      className={`flex-row items-center gap-2 rounded-3 p-3 mh-4 mb-3 ${loading ? 'bg-button-selected' : 'bg-button-hover'}`}
      accessible={false}
      onPress={() => void yukle()}
    >
      <Kap className="flex-1 flex-row flex-wrap gap-3">
        {puanlar.map(({ key, value }) => (
          <Kap key={key}>
            <Yazi fontSize={13}>{key}</Yazi>
            <Yazi fm fontSize={16}>
              {String(value ?? '')}
            </Yazi>
          </Kap>
        ))}
      </Kap>
      <ButonIkon
        Ikon={IkonMtKod}
        variant="cizgi"
        accessTitle={sonuclar}
        onPress={() => analizAc({ islemId: gonderi.id, gonderi })}
      />
      <ButonIkon
        Ikon={IkonMtCarpi}
        variant="cizgi"
        accessTitle={kapat}
        onPress={() => gonderiPuan5DebugBox.set(false)}
      />
    </Dugme>
  );
}

/** The figures by which the service ranks a post. */
export function GonderiDebugPuan5({ gonderi }: Props) {
  const acik = useDebugAcik(gonderiPuan5DebugBox);
  // A list hands the card to other posts: each has its own figures.
  return acik ? <Puanlar key={gonderi.id} gonderi={gonderi} /> : null;
}
