/*
 * Offers the buttons under a quote and leaves the work to its caller. An edited quote has only the
 * update button, a new one can also be kept as a draft, and a kept draft can be removed after a
 * confirmation.
 */
import { useCeviri } from '../../../../lang/useCeviri';
import { useSetAlertModal } from '../../../../state/message/useSetAlertModal';
import { Buton } from '../../../../ui/button/Buton';
import { Kap } from '../../../../ui/Kap';

type Props = {
  id: string;
  taslakId: string;
  disabled: boolean;
  gonderiliyor: boolean;
  /**
   * 1 keeps the quote as a draft, 0 publishes it or updates a published one.
   */
  gonder: (taslak: 0 | 1) => void;
  kaldir: () => void;
};

/** Publishes a quote, keeps it as a draft or throws the draft away. */
export function AlintiDugmeleri({ id, taslakId, disabled, gonderiliyor, gonder, kaldir }: Props) {
  const m = useCeviri('alintilar');
  const setAlertModal = useSetAlertModal();
  // An id wins over a taslakId: with both set, neither draft button is drawn.
  const taslakMi = !!taslakId && !id;
  return (
    <Kap className="flex-row flex-wrap gap-2">
      {!id && (
        <Buton variant="gri" disabled={disabled} onPress={() => gonder(1)}>
          {taslakMi ? m.taslakGuncelle : m.taslakKaydet}
        </Buton>
      )}
      {taslakMi && (
        <Buton
          variant="gri"
          disabled={disabled}
          onPress={() => setAlertModal({ baslik: m.kaldir, bilgi: m.tasSilOnay, onTamam: kaldir })}
        >
          {m.KALDIR}
        </Buton>
      )}
      <Buton
        className="grow-1 min-w-25"
        variant={gonderiliyor ? 'gri' : undefined}
        loading={gonderiliyor}
        disabled={disabled}
        onPress={() => gonder(0)}
      >
        {id ? m.GUNCELLE : m.PAYLAS}
      </Buton>
    </Kap>
  );
}
