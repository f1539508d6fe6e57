/*
 * Draws the bar shared by a running recording and one that failed to go out: a bin, the length as
 * a clock reading and an arrow. It keeps no state of its own, so the caller supplies the seconds
 * and decides what both buttons do.
 */
import { useCeviri } from '../../../lang/useCeviri';
import { IkonMtCopKutusuBos, IkonMtYukariOk } from '../../../ui/icon/ikonlar';
import { Yazi } from '../../../ui/Yazi';
import { InputIkonu } from '../thread/InputIkonu';
import { MesajInputBase } from '../thread/MesajInputBase';
import { saniyeToZaman } from './saniyeToZaman';

/**
 * saniye may have a fraction, as saniyeToZaman rounds it.
 */
type Props = { saniye: number; vazgec: () => void; gonder: () => void };

/** A recording in the place of the text field: to throw away, or to send. */
export function SesCubugu({ saniye, vazgec, gonder }: Props) {
  const m = useCeviri('ortak');
  return (
    <MesajInputBase bg="bg-mavi" className="rounded-full justify-between">
      <InputIkonu
        Ikon={IkonMtCopKutusuBos}
        color="beyaz-gunduz"
        accessTitle={m.vazgec}
        onPress={vazgec}
      />
      <Yazi color="beyaz-gunduz">{saniyeToZaman(saniye)}</Yazi>
      <InputIkonu
        Ikon={IkonMtYukariOk}
        fontSize={24}
        color="beyaz-gunduz"
        accessTitle={m.gonderMesaj}
        onPress={gonder}
      />
    </MesajInputBase>
  );
}
