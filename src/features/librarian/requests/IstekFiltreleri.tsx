/*
 * Draws the filter chips of the request list and writes each choice into the navigation params. It
 * keeps no state of its own: the choice comes in through `secim`, a press sets params, and the
 * chips change when the parent renders with the new values. A chosen reader narrows the bar to
 * that reader's chip and its cross, and the other groups return when the reader is removed.
 */
import { nu } from '../../../base/nu';
import { Filtre } from '../../../forms/filter/Filtre';
import { FiltreCarpi } from '../../../forms/filter/FiltreCarpi';
import { FiltreListe } from '../../../forms/filter/FiltreListe';
import { FiltrelerBase } from '../../../forms/filter/FiltrelerBase';
import { HizliAramaModal } from '../../../forms/search/HizliAramaModal';
import { useCeviri } from '../../../lang/useCeviri';
import { useEkMetin } from '../../../lang/useEkMetin';
import { paramKaldir, useSetParams } from '../../../links/page/useSetParams';
import type { YolParams } from '../../../links/routes/YolParams';
import type { Sayi } from '../../../records/degerler';
import type { Okur } from '../../../records/okur';
import { IkonMtKisiBos } from '../../../ui/icon/ikonlar';

/**
 * An empty string stands for no choice. Ids are compared through `nu`, so a `turId` of '4' matches
 * a kind whose id is the number 4.
 */
export type IstekSecimi = { tur: string; turId: string; okurId: string; kutuphaneci: string };
export type IstekTuru = { id?: Sayi; baslik?: string };

type Props = { secim: IstekSecimi; sahip?: Partial<Okur> | null; turler: IstekTuru[] };

/** The chips above the requests. What they choose stands in the screen's params. */
export function IstekFiltreleri({ secim, sahip, turler }: Props) {
  const { tur, turId, okurId, kutuphaneci } = secim;
  const { bekleyenler, kciistekkeri } = useCeviri('kutuphanecilik');
  const ek = useEkMetin();
  const ayarla = useSetParams();
  // `sahip` comes from the list's last answer and can outlast the param it belonged to. Requiring
  // `okurId` as well takes the name off the chip as soon as the param is gone.
  const bilinen = okurId && sahip?.id ? sahip : undefined;
  // The default of a pair is written as an empty param: `{ tur: '' }` makes `!tur` true, which
  // lights the first chip again.
  const secenek = (title: string, active: boolean, params: YolParams) => ({
    title,
    active,
    onPress: ayarla(params),
  });
  return (
    <FiltrelerBase>
      <HizliAramaModal
        sadece="okur"
        onSecildi={({ id }) => ayarla({ okurId: id }).onPress()}
        accessTitle={ek('istekSahibi')}
      >
        <Filtre
          Ikon={IkonMtKisiBos}
          baslik={bilinen ? `${ek('istekSahibi')}: ${bilinen.adi}` : ek('istekSahibi')}
          resim={bilinen?.resim}
          active={!!bilinen}
        />
      </HizliAramaModal>
      {bilinen && <FiltreCarpi onPress={ayarla({ okurId: paramKaldir })} />}
      {!nu(okurId) && (
        <>
          <FiltreListe
            liste={[
              secenek(bekleyenler, !tur, { tur: '' }),
              secenek(ek('cozumlenenler'), tur === 'cozumlenenler', { tur: 'cozumlenenler' }),
            ]}
          />
          <FiltreListe
            liste={[
              secenek(ek('okurIstekleri'), !kutuphaneci, { kutuphaneci: '' }),
              secenek(kciistekkeri, kutuphaneci === '1', { kutuphaneci: '1' }),
            ]}
          />
          {turler.length > 0 && (
            <FiltreListe
              liste={turler.map(({ id, baslik = '' }) =>
                secenek(baslik, nu(turId) === nu(id), { turId: id }),
              )}
            />
          )}
        </>
      )}
    </FiltrelerBase>
  );
}
