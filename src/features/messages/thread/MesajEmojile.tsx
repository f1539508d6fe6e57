/*
 * Offers a row of emojis for one message and sends the one that is pressed. The chosen one is
 * marked from the record, and once the call has come back onChange tells the owner, which in the
 * sheet of actions closes it.
 */
import { useGiden } from '../../../base/gidenIslem';
import { useIsMounted } from '../../../base/useIsMounted';
import type { Mesaj } from '../../../records/konusma';
import { Dugme } from '../../../ui/Dugme';
import { KapAnimasyon } from '../../../ui/KapAnimasyon';
import { Scroll } from '../../../ui/Scroll';
import { Yazi } from '../../../ui/Yazi';
import { emojiAnahtari, KALP, useMesajEmojile } from './useMesajEmojile';

const emojiler = [KALP, '😂', '😢', '😡', '🙏', '😍', '😊', '👍', '😭', '😱', '😎'];

/** The reactions that a message can get. */
export function MesajEmojile({ mesaj, onChange }: { mesaj: Mesaj; onChange: () => void }) {
  const emojile = useMesajEmojile();
  // Read by the key of this message, so a reaction on its way locks all of the buttons here but
  // none for other messages.
  const loading = useGiden(emojiAnahtari(mesaj)) !== undefined;
  const acikMi = useIsMounted();
  const sec = async (emoji: string) => {
    // Pressing the emoji that is already given sends an empty one: with 👍 on the message, 👍 sends
    // '' and 😢 sends 😢.
    await emojile(mesaj, emoji === mesaj.benimEmoji ? '' : emoji, '0');
    // The sheet may have been closed during the wait; then there is nothing left to tell.
    if (acikMi.current) onChange();
  };
  return (
    <KapAnimasyon
      girisAnimasyon="fadeIn"
      delayMs={200}
      className="w-full bg-ana rounded-6 overflow-hidden"
    >
      <Scroll horizontal scrollCubukGizle contentClassName="p-1 gap-1">
        {emojiler.map((emoji) => (
          <Dugme
            key={emoji}
            className={`wh-11 rounded-full flex-center ${emoji === mesaj.benimEmoji ? 'bg-button-selected' : 'active:bg-button-selected'}`}
            disabled={loading}
            accessTitle={emoji}
            onPress={() => void sec(emoji)}
          >
            <Yazi fontSize={30}>{emoji}</Yazi>
          </Dugme>
        ))}
      </Scroll>
    </KapAnimasyon>
  );
}
