import { useState } from 'react';
import { dbYazici } from '../../../base/dbYazici';
import { useEffectOnlyUpdate } from '../../../base/etkiler';
import { useUyeId } from '../../../state/useUyeBilgileri';
import { type HikayeTaslagi, hikayeTaslagiAnahtari } from './hikayeTaslagi';

function taslakYap(anahtar: string) {
  let taslak: HikayeTaslagi | undefined;
  let bittiMi = false;
  const sakla = dbYazici(anahtar, () => !bittiMi && taslak);
  return {
    yaz(yeni: HikayeTaslagi | undefined) {
      taslak = yeni;
      sakla();
    },
    /** The story has been sent, or given up. */
    bitir() {
      bittiMi = true;
      sakla();
    },
  };
}

/** Keeps on the phone what is told about a new story; `doluMu`: some of it would be missed. */
export function useHikayeTaslagi(yeniMi: boolean, doluMu: boolean, taslak: HikayeTaslagi) {
  const uyeId = useUyeId();
  const [kayit] = useState(() => (yeniMi ? taslakYap(hikayeTaslagiAnahtari(uyeId)) : undefined));
  useEffectOnlyUpdate(
    () => kayit?.yaz(doluMu ? taslak : undefined),
    [doluMu, taslak.alanlar, taslak.konular],
  );
  return kayit?.bitir;
}
