/*
 * Draws a small box with a question about a post, two answers and a cross that closes it. The
 * negative answer goes through useGonderiAkistaGizleIslem, the positive one through
 * useGonderiArti1Islem, and the cross sends its own request. The closed state is kept in the
 * post's record as ilgiKutucugu: 0, not in the component. While one of the two answers is on its
 * way, both answers and the cross are disabled.
 */
import { useIstekGet } from '../../../api/useIstekGet';
import { useKayitDegistir } from '../../../api/useKayitDegistir';
import { derlemeBilgileri } from '../../../base/config/derlemeBilgileri';
import { gidenIslem } from '../../../base/gidenIslem';
import { nu } from '../../../base/nu';
import { useCeviri } from '../../../lang/useCeviri';
import type { Gonderi } from '../../../records/gonderi';
import { Dugme } from '../../../ui/Dugme';
import { IkonMtCarpi, IkonMtTamam } from '../../../ui/icon/ikonlar';
import type { IkonTuru } from '../../../ui/icon/ikonProps';
import { Kap } from '../../../ui/Kap';
import { Yazi } from '../../../ui/Yazi';
import { useGonderiArti1Islem } from '../menu/useGonderiArti1Islem';
import { useGonderiAkistaGizleIslem } from './useGonderiAkistaGizleIslem';

type SecenekProps = { baslik: string; Ikon: IkonTuru; disabled: boolean; onPress: () => void };

const Secenek = ({ baslik, Ikon, disabled, onPress }: SecenekProps) => (
  <Dugme
    className="flex-1 flex-row flex-center gap-2 rounded-2 border border-cizgi pv-2 active:bg-button-selected"
    disabled={disabled}
    onPress={onPress}
  >
    <Ikon fontSize={16} />
    <Yazi fm fontSize={13}>
      {baslik}
    </Yazi>
  </Dugme>
);

/** Asks whether the member wants more of such posts. */
export function GonderiIlgiKutucugu({ gonderi }: { gonderi: Gonderi }) {
  const m = useCeviri('ortak');
  const istekGet = useIstekGet();
  const { id, ustYaziTuru, buton, ilgiKutucugu } = gonderi;
  const { degistir } = useKayitDegistir('gonderi', gonderi);
  // This only changes the record. The component never hides itself on ilgiKutucugu, so whoever
  // renders it has to look at that field.
  const kapat = () => void degistir({ ilgiKutucugu: 0 });
  // Gets no onSuccess, unlike ilgi below: after hiding, the post that the service sends back
  // replaces the record, and that decides what is shown.
  const gizle = useGonderiAkistaGizleIslem({ gonderi, ustYaziTuru, fromKutucuk: true });
  const ilgi = useGonderiArti1Islem({
    gonderi,
    fromKutucuk: true,
    customMesaj: m.ilgiTesekkur,
    onSuccess: kapat,
  });
  // A post that already has its plus one gets no box. The test stands below the hooks because
  // React needs the same hooks in each render.
  if (nu(buton?.arti1) === 1) return null;
  const mesgulMu = gizle.loading || ilgi.loading;
  return (
    <Kap
      className={`mh-4 mb-3 p-3 gap-3 rounded-2 bg-gri ${mesgulMu ? 'opacity-50 pointer-events-none' : ''}`}
    >
      <Kap className="flex-row items-center gap-2">
        <Kap className="flex-1">
          <Yazi silik fontSize={14}>
            {m.gonderiIlgiBaslik}
          </Yazi>
        </Kap>
        {derlemeBilgileri.beta && <Yazi fontSize={12}>{String(ilgiKutucugu)}</Yazi>}
        <Dugme
          hitSlop={12}
          className="active:opacity-50"
          accessTitle={m.kapat}
          disabled={mesgulMu}
          onPress={() =>
            // A feed that is read meanwhile keeps it closed.
            void gidenIslem(`ilgiKutucuguGizle ${id}`, true, () => {
              // Closes before the request is sent, so the member doesn't wait for the service. The
              // answer isn't read here.
              kapat();
              return istekGet(
                'v2/gonderiler/diger/ilgiKutucuguGizle',
                { id },
                { abortOnceki: false },
              );
            })
          }
        >
          <IkonMtCarpi fontSize={14} silik />
        </Dugme>
      </Kap>
      <Kap className="flex-row gap-2">
        <Secenek
          baslik={m.ilgimiCekmiyor}
          Ikon={IkonMtCarpi}
          disabled={mesgulMu}
          onPress={gizle.islem}
        />
        <Secenek
          baslik={m.ilgimiCekiyor}
          Ikon={IkonMtTamam}
          disabled={mesgulMu}
          onPress={ilgi.islem}
        />
      </Kap>
    </Kap>
  );
}
