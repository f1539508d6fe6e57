/*
 * Draws a two-state button from a record and carries out its press. basildi decides whether to ask
 * first; cevir then publishes the expected state at once, sends the request and publishes what the
 * answer makes of it. The button holds no state of its own, so the caller must feed the published
 * record back in as `veri`.
 */
import { memo } from 'react';
import { useApiGet } from '../../../api/useApiGet';
import { useSetOkurDegisim } from '../../../api/useSetGonderiDegisim';
import { gidenIslem, gidenVarMi } from '../../../base/gidenIslem';
import { nu } from '../../../base/nu';
import { platformAlert } from '../../../device/screen/platformAlert';
import { useCeviri } from '../../../lang/useCeviri';
import type { ApiCevabi } from '../../../records/ApiCevabi';
import type { ButonAjaxVerisi } from '../../../records/butonAjax';
import type { Okur } from '../../../records/okur';
import { useMesajBilgi } from '../../../state/message/useMesaj';
import { Buton } from '../../../ui/button/Buton';

type Props = {
  veri: ButonAjaxVerisi;
  /** Publishes what a press makes of the record, and what the service makes of it afterwards. */
  yayinla: (yeni: ButonAjaxVerisi) => void;
  onBasarili?: () => void;
  /** Nobody has answered: the record is to be read again. */
  onCevapsiz?: () => void;
  className?: string;
};
type Cevap = ApiCevabi & {
  yeniButon?: ButonAjaxVerisi | null;
  okur?: Partial<Okur> | null;
  degisenOkur?: Partial<Okur> | null;
};

function ButonAjaxHam({ veri, yayinla, onBasarili, onCevapsiz, className }: Props) {
  const { lutfenBekleyiniz, hayir, evet } = useCeviri('ortak');
  const mesajBilgi = useMesajBilgi();
  const apiGet = useApiGet();
  const okurYayinla = useSetOkurDegisim();
  const durum = nu(veri.durum);
  const { bir, iki, link, onayYazisi } = veri;

  const cevir = async () => {
    // A second press while the same link is under way only brings a message; otherwise two
    // requests could overlap.
    if (link && gidenVarMi(link)) return mesajBilgi(`${lutfenBekleyiniz}.`);
    // Chosen by the state before the press, and shown even when there is no link to call.
    const mesaj = { 1: veri.birMesaj, 2: veri.ikiMesaj }[durum];
    if (mesaj) mesajBilgi(mesaj);
    if (!link) return;
    // State 2 goes to '1', any other to '2'.
    const yeni = { ...veri, durum: durum === 2 ? '1' : '2' };
    // The new state is published before the request, so the button reacts at once. An error puts
    // back the record held at the press; success prefers the service's own button over the guess.
    // Reader records are passed on in either case.
    const cevapsiz = await gidenIslem(link, true, async () => {
      yayinla(yeni);
      const cevap = await apiGet<Cevap>(link);
      yayinla(cevap.hata ? veri : (cevap.yeniButon ?? yeni));
      if (!cevap.hata) onBasarili?.();
      for (const okur of [cevap.okur, cevap.degisenOkur]) if (okur) okurYayinla(okur);
      return cevap.cevapsiz;
    });
    if (cevapsiz) onCevapsiz?.();
  };
  const basildi = () => {
    if (!bir) return;
    // The question is asked only in the state that `onay` names: with onay '2', a press in state 2
    // asks, one in state 1 acts directly.
    if (!onayYazisi || !link || durum !== nu(veri.onay)) return void cevir();
    platformAlert(
      '',
      onayYazisi,
      [
        { text: hayir, style: 'cancel' },
        { text: evet, onPress: () => void cevir() },
      ],
      { cancelable: true },
    );
  };
  return (
    <Buton
      size="small-medium"
      className={className}
      active={!!bir && durum !== 1}
      disabled={!!nu(veri.disabled)}
      onPress={basildi}
    >
      {bir && (durum === 1 ? bir : iki)}
    </Buton>
  );
}

/** A button that the service describes whole: its labels, its state and what a press asks for. */
export const ButonAjax = memo(ButonAjaxHam);
