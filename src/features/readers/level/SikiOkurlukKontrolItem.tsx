/*
 * Draws one check of a level: its wording and result from the service, its icon and explanation
 * from the table of kinds. The row itself is the button that folds the explanation, so a kind
 * without one cannot be pressed and has no arrow. An unconfirmed email address is the one case
 * where a link to the account settings takes the place of the result text.
 */
import { useState } from 'react';
import { useCeviri } from '../../../lang/useCeviri';
import { useEkMetin } from '../../../lang/useEkMetin';
import { useLinkHesapAyarlari } from '../../../links/useLinkHesapAyarlari';
import { useUyeBilgileri } from '../../../state/useUyeBilgileri';
import { Dugme } from '../../../ui/Dugme';
import { IkonAsagi, IkonMtCarpi, IkonMtTamam, IkonYukari } from '../../../ui/icon/ikonlar';
import { Kap } from '../../../ui/Kap';
import { Yazi } from '../../../ui/Yazi';
import { kontrolTuruBul } from './kontrolTurleri';
import type { OkurlukKontrolu } from './okurlukVerileri';

/**
 * Leads to the `hesap` part of the member's settings. It takes the signed-in member from the
 * state, not the reader whose level is shown.
 */
function EpostaOnayla() {
  const { onayla } = useCeviri('okurlar');
  const okur = useUyeBilgileri();
  const hesapAyarlari = useLinkHesapAyarlari();
  return (
    <Dugme hitSlop={10} onPress={hesapAyarlari({ okur, bolum: 'hesap' })}>
      <Yazi fb fontSize={16}>
        {onayla}
      </Yazi>
    </Dugme>
  );
}

/** One thing that a level asks for, and whether the reader has it. */
export function SikiOkurlukKontrolItem({ item }: { item: OkurlukKontrolu }) {
  const { turu, satir, sonuc, sonucYazi } = item;
  const ek = useEkMetin();
  // Starting value only: an unmet check begins with its explanation open, a met one begins folded.
  const [acikMi, setAcikMi] = useState(!sonuc);
  // An unknown or absent `turu` still gives an icon but no `aciklama`, which is what the tests
  // below depend on.
  const { Ikon, aciklama, bekleyenMi } = kontrolTuruBul(turu);
  const SonucIkonu = sonuc ? IkonMtTamam : IkonMtCarpi;
  const OkIkonu = acikMi ? IkonYukari : IkonAsagi;
  const renk = sonuc ? 'yesil' : 'kirmizi';
  // The explanation is put together from parts, and `filter(Boolean)` drops those that do not
  // apply. For `sikayet` with `sonuc` false, two texts are joined by a space; with `sonuc` true
  // only the first remains.
  return (
    <Dugme
      className={`rounded-3 border-2 p-3 gap-2 ${sonuc ? 'border-transparent' : 'border-cizgi'}`}
      onPress={() => setAcikMi(!acikMi)}
      noPress={!aciklama}
    >
      <Kap className="flex-row gap-2">
        <Ikon fontSize={20} />
        <Yazi fm fontSize={15} className="flex-1">
          {satir}
        </Yazi>
      </Kap>
      <Kap className="flex-row items-center justify-end gap-2">
        {turu === 'eposta' && !sonuc ? (
          <EpostaOnayla />
        ) : (
          <Yazi fontSize={16} color={renk} className="shrink-1">
            {sonucYazi}
          </Yazi>
        )}
        <SonucIkonu fontSize={16} color={renk} />
        {!!aciklama && <OkIkonu fontSize={16} silik />}
      </Kap>
      {!!aciklama && acikMi && (
        <Yazi silik fontSize={14}>
          {[ek(aciklama), bekleyenMi && !sonuc && ek('kontrolBekleme')].filter(Boolean).join(' ')}
        </Yazi>
      )}
    </Dugme>
  );
}
