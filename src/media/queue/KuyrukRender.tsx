/*
 * Draws a line for each job that is meant for the feed and not yet put away. A press here uploads
 * nothing: it only changes the job's state in the queue, where 'bekliyor' makes KuyrukIsle start
 * the job again and 'goruldu' hides its line.
 */
import { useCeviri } from '../../lang/useCeviri';
import { useLinkDynamic } from '../../links/useLinkDynamic';
import { useUyeId } from '../../state/useUyeBilgileri';
import { Dugme } from '../../ui/Dugme';
import { IkonHata, IkonMtCarpi, IkonMtTamam, IkonSag } from '../../ui/icon/ikonlar';
import { Kap } from '../../ui/Kap';
import { Yazi } from '../../ui/Yazi';
import type { KuyrukIsi } from './KuyrukIsi';
import { useKuyruk } from './KuyrukProvider';
import { useKuyrukGuncelle } from './useKuyrukGuncelle';
import { yarimVideoYaz } from './yarimVideolar';

function KuyrukSatiri({ id, islem, durum, veri }: KuyrukIsi) {
  const { kuyruk: metinler, kapat, yenidenDene } = useCeviri('ortak');
  const uyeId = useUyeId();
  const guncelle = useKuyrukGuncelle();
  const videolarim = useLinkDynamic()('videolarim');
  const hataMi = durum === 'hatali';
  // Only a video's line can be pressed, and not while its file is on the way: a failed one is
  // tried again, another opens the `videolarim` link.
  const basilirMi = islem === 'videoGonder' && durum !== 'isleniyor';
  const goruldu = () => guncelle(id, { durum: 'goruldu' });
  return (
    <Kap className="flex-row items-center gap-2">
      <Dugme
        className="flex-1 flex-row items-center gap-2 ph-3 pv-2 rounded-2 border border-cizgi bg-button-hover active:bg-button-selected"
        noPress={!basilirMi}
        onPress={() => {
          if (hataMi) return guncelle(id, { durum: 'bekliyor' });
          goruldu();
          videolarim.onPress();
        }}
      >
        <Yazi silik fontSize={14} className="flex-1">
          {metinler[islem][durum]}
        </Yazi>
        {durum === 'basarili' && <IkonMtTamam fontSize={18} color="yesil" />}
        {hataMi && <IkonHata fontSize={18} color="kirmizi" />}
        {basilirMi && !hataMi && <IkonSag fontSize={14} silik />}
        {basilirMi && hataMi && (
          <Yazi fb fontSize={12}>
            {yenidenDene}
          </Yazi>
        )}
      </Dugme>
      <Dugme
        className="wh-9 rounded-full flex-center active:bg-button-selected"
        onPress={() => {
          // The job stays in the queue and a running upload goes on; when a video's upload ends,
          // its result replaces 'goruldu' and the line shows again.
          goruldu();
          // Called without a video, this takes it off the member's stored list, so the next start
          // does not offer it again. A line closed during the upload leaves the list alone, since
          // the file may still fail to arrive.
          if (hataMi) void yarimVideoYaz(uyeId, veri.id);
        }}
        accessTitle={kapat}
        hitSlop={4}
      >
        <IkonMtCarpi fontSize={18} silik />
      </Dugme>
    </Kap>
  );
}

/** How the uploads are going that the reader waits for, at the head of the feed. */
export function KuyrukRender() {
  const isler = useKuyruk().filter(
    ({ akistaGoster, durum }) => akistaGoster && durum !== 'goruldu',
  );
  if (!isler.length) return null;
  return (
    <Kap className="gap-2 ph-4 pv-2">
      {isler.map((is) => (
        <KuyrukSatiri key={is.id} {...is} />
      ))}
    </Kap>
  );
}
