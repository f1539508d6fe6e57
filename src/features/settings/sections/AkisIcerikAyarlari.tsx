/*
 * Draws what useIcerikTercihleri delivers: a spinner while it loads, a message with a button when
 * it hands out `yenidenDene`, and otherwise an introduction with one card for each kind of
 * content. The cards save their choices themselves through `ayarla`.
 */
import { useCeviri } from '../../../lang/useCeviri';
import { Kap } from '../../../ui/Kap';
import { MesajYaz } from '../../../ui/page/MesajYaz';
import { Yukleniyor } from '../../../ui/page/Yukleniyor';
import { Yazi } from '../../../ui/Yazi';
import { AkisIcerikItem } from './AkisIcerikItem';
import { useIcerikTercihleri } from './useIcerikTercihleri';

/** How much of each kind of content the member's feed brings. */
export function AkisIcerikAyarlari() {
  const { akisIcerikTercih } = useCeviri('ortak');
  const { loading, liste, soruldu, ayarla, yenidenDene } = useIcerikTercihleri();
  if (loading) return <Yukleniyor className="pv-25" />;
  // `yenidenDene` serves twice: its presence selects this message, and it is the action of the
  // button.
  if (yenidenDene) return <MesajYaz className="pv-25" butonOnPress={yenidenDene} />;
  return (
    <Kap className="p-4 gap-3">
      <Kap className="bg-gri rounded-3 p-4">
        <Yazi silik fontSize={14}>
          {akisIcerikTercih.ustMesaj}
        </Yazi>
      </Kap>
      {liste.map((satir) => (
        <AkisIcerikItem key={satir.turId} satir={satir} soruldu={soruldu} ayarla={ayarla} />
      ))}
    </Kap>
  );
}
