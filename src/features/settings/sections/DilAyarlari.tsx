/*
 * Lets the member choose the language of the interface. The choice is read from a cookie on mount
 * and written back on a press; the app restarts once the write has succeeded, and a failed write
 * shows an error and restarts nothing.
 */
import { useEffect, useState } from 'react';
import { cerezCek, cerezKaydet } from '../../../base/cerez';
import { dilCerezParam } from '../../../lang/diller';
import { useCeviri } from '../../../lang/useCeviri';
import { useMesajHata } from '../../../state/message/useMesaj';
import { IkonMtTamamYuvarlakDolu, IkonSag } from '../../../ui/icon/ikonlar';
import { Kap } from '../../../ui/Kap';
import { AcilirMenuItem } from '../../../ui/sheet/AcilirMenuItem';
import { Yazi } from '../../../ui/Yazi';
import { nativeRestart } from './nativeRestart';

// Each language by its own name.
const diller = [
  ['tr', 'Türkçe'],
  ['en', 'English'],
  ['az', 'Azərbaycanca'],
] as const;

/** The language of the interface. */
export function DilAyarlari() {
  const m = useCeviri('ayarlar');
  const { dilAdlari, birHataOlustu } = useCeviri('ortak');
  const mesajHata = useMesajHata();
  // Undefined until the cookie has been read, so no row is ticked too early.
  const [secili, setSecili] = useState<string>();
  useEffect(() => {
    // A missing cookie falls back to the key of the system default row, which is then ticked.
    cerezCek(dilCerezParam).then((dil) => setSecili(dil ?? ''));
  }, []);
  // The language is chosen while the app starts.
  const sec = (dil: string) =>
    void cerezKaydet(dilCerezParam, dil).then(nativeRestart, () => mesajHata(birHataOlustu));
  // The other rows have two names: for `en` the title is English in any interface language, and
  // `bilgi` is what dilAdlari gives for it.
  const secenekler = [
    { dil: '', title: m.sistem_varsayilan, bilgi: undefined },
    ...diller.map(([dil, title]) => ({ dil, title, bilgi: dilAdlari(dil) })),
  ];
  return (
    <Kap>
      <Kap className="p-4 gap-2 border-b border-cizgi">
        <Yazi fb fontSize={18}>
          {m.arayuz_dili}
        </Yazi>
        <Yazi silik fontSize={15}>
          {m.arayuz_dili_aciklama}
        </Yazi>
      </Kap>
      {secenekler.map(({ dil, title, bilgi }) => (
        <AcilirMenuItem
          key={dil}
          IkonR={IkonSag}
          title={title}
          bilgi={bilgi}
          active={dil === secili}
          SagIkon={dil === secili ? IkonMtTamamYuvarlakDolu : undefined}
          onPress={() => sec(dil)}
        />
      ))}
    </Kap>
  );
}
