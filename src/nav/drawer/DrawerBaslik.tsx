/*
 * Draws the heading of a secondary drawer menu with a button that leads back to the main one. The
 * current menu and its setter come from DrawerTuruProvider, so a press here also changes the body
 * that DrawerIc picks.
 */
import { useCeviri } from '../../lang/useCeviri';
import { Dugme } from '../../ui/Dugme';
import { IkonGeri } from '../../ui/icon/ikonlar';
import { Kap } from '../../ui/Kap';
import { Yazi } from '../../ui/Yazi';
import { type DrawerTuru, useGetDrawerTuru, useSetDrawerTuru } from './DrawerTuruProvider';

/** The way back from one of the other menus. */
export function DrawerBaslik({ className = '', mini }: { className?: string; mini?: boolean }) {
  const { kutuphanecilik, reklamlar, yonetim, geri } = useCeviri('ortak');
  const turu = useGetDrawerTuru();
  const setTuru = useSetDrawerTuru();
  // 'lirevo' has no entry because it is the main menu: its lookup gives undefined and no heading
  // is drawn.
  const basliklar: Partial<Record<DrawerTuru, string>> = { kutuphanecilik, reklamlar, yonetim };
  const baslik = basliklar[turu];
  if (!baslik) return null;
  // With mini set, only the back button remains, centred and without the title.
  return (
    <Kap
      className={`flex-row ph-3 ${mini ? 'justify-center ' : ''}items-center mb-2 sticky top bg-ana z-index-1 gap-2 ${className}`}
    >
      <Dugme
        className="ph-4 pv-2 hover:bg-button-hover rounded-4"
        onPress={() => setTuru('lirevo')}
        accessTitle={geri}
      >
        <IkonGeri fontSize={18} />
      </Dugme>
      {!mini && (
        <Yazi fb fontSize={18}>
          {baslik}
        </Yazi>
      )}
    </Kap>
  );
}
