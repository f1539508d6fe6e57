/*
 * Posts a reaction and puts the message that comes back in place of the shown one, then tells the
 * socket that it was updated. The key made from the message id marks a reaction as under way, for
 * this hook and for whoever else asks by that key.
 */
import { useIstekPost } from '../../../api/useIstekPost';
import { gidenIslem, gidenVarMi } from '../../../base/gidenIslem';
import { useNonReactiveCallback } from '../../../base/useNonReactiveCallback';
import type { Mesaj } from '../../../records/konusma';
import { titret } from '../../../ui/titret';
import { useMesajlarSocket } from '../core/mesajlarSoketi';
import { useSetMesajDegisim } from '../core/useMesajDegisim';

export const KALP = '❤️';

/** Names a reaction on its way to the service. */
export const emojiAnahtari = ({ id }: Mesaj) => `emojile ${id}`;

/** Reacts to a message; nothing shows before the service has answered. */
export function useMesajEmojile() {
  const istekPost = useIstekPost();
  const soket = useMesajlarSocket();
  const mesajDegisti = useSetMesajDegisim();

  return useNonReactiveCallback(async (mesaj: Mesaj, emoji: string, isCift: '0' | '1') => {
    const { id, konusmaid } = mesaj;
    const anahtar = emojiAnahtari(mesaj);
    // The key leaves out the emoji, so a second reaction to the same message is dropped while the
    // first is under way, even with another emoji.
    if (gidenVarMi(anahtar)) return;
    titret('dokunma');
    await gidenIslem(anahtar, emoji, async () => {
      const { _sonuc } = await istekPost<{ mesaj?: Mesaj }>('v2/mesajlar/emojile', {
        mesajId: id,
        emoji,
        isCift,
      });
      // Without a message in the answer, the row keeps its old reactions and the others are told
      // nothing.
      if (!_sonuc?.mesaj) return;
      mesajDegisti(_sonuc.mesaj);
      soket.current.guncelledim(konusmaid, id);
    });
  });
}
