/*
 * Shows one administrator's switch for a topic or a reader, read from and stored in the service.
 * The key joins kind and id, so another subject gets a new component and not the state of the last
 * one.
 */
import { InputSwitchV2 } from '../../forms/InputSwitchV2';
import { useAyarAnahtari } from '../../forms/useAyarAnahtari';
import type { Sayi } from '../../records/degerler';
import { Kap } from '../../ui/Kap';
import { Yazi } from '../../ui/Yazi';

type Props = { id: Sayi; isKonu: boolean };

function KesfetGizle({ id, isKonu }: Props) {
  const yol = isKonu ? 'v2/yonetim/konular' : 'v2/yonetim/uyeler/spam';
  // `okunduMu` is kept apart from the switch's props: it holds the switch back until the stored
  // value is known.
  const { okunduMu, ...anahtar } = useAyarAnahtari({
    okuma: [`${yol}/kgc`, 'isVar'],
    kayit: [`${yol}/kg`, 'isEkle'],
    id,
  });
  return (
    <Kap className="w-full ph-4 pv-2">
      {okunduMu ? <InputSwitchV2 {...anahtar} baslik="KG" /> : <Yazi>Yükleniyor...</Yazi>}
    </Kap>
  );
}

/** Takes a topic or a reader out of the discovery lists. For administrators. */
export const IcerikKG = ({ id, isKonu }: Props) => (
  <KesfetGizle key={`${isKonu} ${id}`} id={id} isKonu={isKonu} />
);
