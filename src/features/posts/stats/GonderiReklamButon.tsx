/*
 * Draws the bar of a sponsored post and chooses what a press on it does. A follow has its own
 * component, because its label depends on the state that the follow hook keeps; the other kinds
 * share one that leaves the press to useReklamEylemi. Both take their label from the same function
 * and draw the same bar.
 */
import { memo, useRef } from 'react';
import { useCeviri } from '../../../lang/useCeviri';
import type { Gonderi } from '../../../records/gonderi';
import type { AcilirMenuIslemleri } from '../../../ui/sheet/acilirMenuProps';
import { UyeKitapModal } from '../../books/UyeKitapModal';
import { YeniMesajModal } from '../../messages/YeniMesajModal';
import { useOkurTakip } from '../../readers/useOkurTakip';
import type { GonderiIslemRef } from '../card/GonderiIslemRef';
import type { UxTuru } from '../gonderiStyleBul';
import { useGonderiEtkilesimEkle } from '../reports/useGonderiEtkilesimEkle';
import { GonderiReklamCubugu } from './GonderiReklamCubugu';
import { reklamButonYazisi } from './reklamButonYazisi';
import { useReklamEylemi } from './useReklamEylemi';

type Props = { uxTuru: UxTuru; gonderi: Gonderi; gonderiIslemRef: GonderiIslemRef };

/**
 * Kept outside the component so that the hook gets the same object on each render.
 */
const gonderidenTakip = { fromGonderi: 1 };

function TakipCubugu({ gonderi, uxTuru }: Props) {
  const m = useCeviri('ortak');
  const etkilesimEkle = useGonderiEtkilesimEkle();
  const { isActive, onPress } = useOkurTakip({
    okur: gonderi.uye,
    isGeriTakipEtYazisi: false,
    ekParams: gonderidenTakip,
    // Reported from the hook's callback and not from the press, so a press that changes nothing
    // isn't counted.
    onChange: () => etkilesimEkle({ gonderi, turu: 'reklamButonTiklandi' }),
  });
  return (
    <GonderiReklamCubugu
      yazi={reklamButonYazisi(m, gonderi, isActive)}
      uxTuru={uxTuru}
      onPress={() => onPress?.()}
    />
  );
}

function EylemCubugu({ gonderi, uxTuru, gonderiIslemRef }: Props) {
  const m = useCeviri('ortak');
  // Shared by the action and the sheets below, which is how a press can open one. Only two kinds
  // mount a sheet; for the others the ref stays null.
  const menuRef = useRef<AcilirMenuIslemleri>(null);
  const basildi = useReklamEylemi({ gonderi, gonderiIslemRef, menuRef });
  const { uye = {}, reklamButon: { tur, kitap = {} } = {} } = gonderi;
  return (
    <>
      <GonderiReklamCubugu
        yazi={reklamButonYazisi(m, gonderi, false)}
        uxTuru={uxTuru}
        onPress={basildi}
      />
      {tur === 'kitapOkuyacaklarinaEkle' && <UyeKitapModal kitap={kitap} menuRef={menuRef} />}
      {tur === 'mesajGonder' && <YeniMesajModal okur={uye} yeniMesajInitial="" menuRef={menuRef} />}
    </>
  );
}

function GonderiReklamButonHam(p: Props) {
  const { id, reklamButon } = p.gonderi;
  if (!reklamButon?.tur) return null;
  // Two components instead of a condition inside one, as hooks can't be called conditionally: the
  // follow hook runs only for follow ads.
  const Cubuk = reklamButon.tur === 'beniTakipEt' ? TakipCubugu : EylemCubugu;
  // A list hands the card to other posts: their bars start plain.
  return <Cubuk key={id} {...p} />;
}

/** What a sponsored post asks the reader to do. */
export const GonderiReklamButon = memo(GonderiReklamButonHam);
