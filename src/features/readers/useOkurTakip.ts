/*
 * Turns the takipButon of a reader's record into the state of a button. A follow and the lifting
 * of a block each have a request configuration, and useApiButon runs the one that applies. What
 * the service answers is published as a change to the reader's record, so the button gets its next
 * state from there. A button of another kind never sends a request: it shows a message or stays
 * disabled.
 */
import { useMemo, useState } from 'react';
import { useSetDataDegisim } from '../../api/useSetDataDegisim';
import { keyler } from '../../base/config/keyler';
import { consoleLog } from '../../base/log/consoleLog';
import { nu } from '../../base/nu';
import { useCeviri } from '../../lang/useCeviri';
import type { Okur } from '../../records/okur';
import { useMesaj } from '../../state/message/useMesaj';
import { useUyeBilgileriYenile } from '../../state/useUyeBilgileri';
import type { ApiButonConfig } from '../../ui/button/apiButonConfig';
import { type ApiButonDurumu, useApiButon } from '../../ui/button/useApiButon';
import { zamanSimdiUnix } from '../../ui/time/zamanSimdiUnix';
import { cevaptakiEngel, cevaptakiTakip, ISTEK_GONDERILDI, takipteMi } from './cevaptakiOkur';

type Istek = {
  okur?: Partial<Okur> | null;
  debug?: boolean;
  /** May read "follow back". */
  isGeriTakipEtYazisi?: boolean;
  ekParams?: Record<string, unknown>;
  onChange?: (takipEdiyorMu: boolean) => void;
};

/** The follow button of a reader: follows, asks to follow, lifts a block, or says why it can't. */
export function useOkurTakip({
  okur,
  debug,
  isGeriTakipEtYazisi,
  ekParams,
  onChange,
}: Istek): ApiButonDurumu {
  const metinler = useCeviri('okurlar');
  const { mesajHata } = useMesaj();
  const degisimYayinla = useSetDataDegisim();
  const uyeYenile = useUyeBilgileriYenile();
  // biome-ignore lint/correctness/useExhaustiveDependencies: as the reader was when first shown here
  const gizliydi = useMemo(() => nu(okur?.isGizli) === 1, [okur?.id]);
  // gizliydi above is worked out again only for another id, so a change of isGizli on the same
  // reader leaves the wording as it was.
  const takipButon = okur?.takipButon;
  const turu = takipButon?.turu;
  // The record may still say "blocked" after the block has been lifted here.
  const [kaldirilan, setKaldirilan] = useState<object>();
  // The lifted block is remembered by the takipButon object itself, not by a flag. Once a record
  // brings a new takipButon, the comparison fails and its own turu counts again.
  const engelKalkti = !!takipButon && turu === 'engelKaldir' && kaldirilan === takipButon;

  // After a block is lifted here the old record's status no longer holds, so '1' takes its place;
  // a missing or zero status also becomes '1'.
  const takipDurumu = engelKalkti ? '1' : String(takipButon?.takipDurumu || '1');
  const normalProps = {
    baslik:
      takipButon?.seniTakipEdiyor && isGeriTakipEtYazisi ? metinler.geriTakipEt : metinler.takipEt,
  };
  const birakmaSorusu = gizliydi
    ? metinler.takipEdiliyorIstekOnayMesaj
    : metinler.takipEdiliyorOnayMesaj;

  // The active title is needed before the press too: with a private reader not yet followed, it
  // already reads as a request sent. Withdrawing a request that is still pending asks no question,
  // as onPressOnayYazisi is then undefined.
  const takip: ApiButonConfig = {
    url: `okurTakipEt?id=${okur?.id}`,
    ekApiProps: ekParams,
    isActive: takipteMi(takipDurumu),
    cevaptakiTaraf: cevaptakiTakip,
    normalProps: engelKalkti
      ? { ...normalProps, onPressMesaj: metinler.onTakipMesaj(okur?.kadi ?? '') }
      : normalProps,
    activeProps: {
      baslik:
        takipDurumu === ISTEK_GONDERILDI || (!takipteMi(takipDurumu) && gizliydi)
          ? metinler.istekGonderildi
          : metinler.takipEdiliyor,
      onPressOnayYazisi: takipDurumu === ISTEK_GONDERILDI ? undefined : birakmaSorusu,
    },
    // The record is published first, if the reply has one; the caller then learns the new state,
    // and the member's own details are refreshed.
    onApiBasarili: ({ sonuclar, yeniIsActive }) => {
      if (sonuclar.okur) degisimYayinla('okur', sonuclar.okur as object);
      onChange?.(yeniIsActive);
      uyeYenile('okurTakipEt');
    },
  };
  const engel: ApiButonConfig = {
    url: `okurEngelle?id=${okur?.id}`,
    ekApiProps: ekParams,
    isActive: true,
    cevaptakiTaraf: cevaptakiEngel,
    normalProps,
    activeProps: {
      baslik: metinler.engelledin,
      onPressOnayYazisi: metinler.engelledinOnayMesaj,
    },
    // Marks the block as lifted before looking for a record, so the button turns into a follow
    // button even when the reply has none.
    onApiBasarili: ({ sonuclar }) => {
      setKaldirilan(takipButon);
      if (!sonuclar.okur) return;
      degisimYayinla('okur', {
        ...(sonuclar.okur as object),
        [keyler.okurIcerikYenileKey]: zamanSimdiUnix(),
      });
    },
  };
  // Called for every kind, as a hook must run on each render; its result is used only for the two
  // kinds that send requests.
  const durum = useApiButon({
    config: turu === 'engelKaldir' && !engelKalkti ? engel : takip,
    debug,
  });

  if (turu === 'takip' || turu === 'engelKaldir') return durum;
  const sabit = { seciliProps: { baslik: metinler.takipEt }, isActive: false, hataVarMi: false };
  if (turu === 'hata') {
    return {
      ...sabit,
      disabled: false,
      loading: false,
      onPress: () => mesajHata(takipButon?.mesaj ?? ''),
    };
  }
  // A record without takipButon passes silently, while an unknown turu is logged. Both end as a
  // disabled button.
  if (takipButon) consoleLog('useOkurTakip', turu, okur);
  return { ...sabit, disabled: true, hataVarMi: true };
}
