/*
 * Fills the middle of the chapter page's top bar with the chapter's and the story's titles, and
 * opens a sheet for moving around the story. The sheet starts with a link to the story itself and
 * then lists its chapters, the open one marked. Both kinds of row get the same `setHiddenVisible`
 * to close the sheet: the story link as `onPressEk`, the chapter rows through `AcilirMenuItem`.
 */
import { doluOgeler } from '../../../base/doluOgeler';
import { nu } from '../../../base/nu';
import { useLinkHikaye } from '../../../links/useLinkHikaye';
import { useLinkHikayeBolum } from '../../../links/useLinkHikayeBolum';
import { HikayeResim } from '../../../media/HikayeResim';
import type { HikayeBolum } from '../../../records/hikaye';
import { useDarMi } from '../../../style/useWindowSizes';
import { Dugme } from '../../../ui/Dugme';
import { IkonMtHesapOnayDolu, IkonSiralaAsagi } from '../../../ui/icon/ikonlar';
import { Kap } from '../../../ui/Kap';
import { AcilirMenu } from '../../../ui/sheet/AcilirMenu';
import { AcilirMenuItem } from '../../../ui/sheet/AcilirMenuItem';
import { AcilirMenuScroll } from '../../../ui/sheet/AcilirMenuScroll';
import { Yazi } from '../../../ui/Yazi';

type Props = { item: Partial<HikayeBolum> };

/**
 * The chapters come with the record of the open one, so the sheet sends no request for them.
 * Without `hikaye` the story link is left out and the list still shows.
 */
function BolumSecimi({ item, setHiddenVisible }: Props & { setHiddenVisible: () => void }) {
  const { hikaye } = item;
  const hikayeLinki = useLinkHikaye();
  const bolumLinki = useLinkHikayeBolum();
  return (
    <AcilirMenuScroll nativeFirstSticky contentClassName="ph-4">
      <Kap className="bg-ana pb-2">
        {!!hikaye && (
          <Dugme
            className="flex-row items-center gap-3 p-2 rounded-2 active:bg-button-selected"
            onPress={hikayeLinki({ item: hikaye, onPressEk: setHiddenVisible })}
          >
            <HikayeResim item={hikaye} width={32} />
            <Kap className="flex-1">
              <Yazi fb>{hikaye.baslik}</Yazi>
              <Yazi silik fontSize={13}>
                {item.uye?.adi}
              </Yazi>
            </Kap>
          </Dugme>
        )}
      </Kap>
      {doluOgeler(item.bolumler).map((bolum) => {
        // Ids may be text or numbers, so both go through `nu` before they are compared; "12" and
        // 12 are then the same chapter.
        const acikMi = nu(bolum.id) === nu(item.id);
        // `isReplace` asks for the open chapter's page to be replaced, not for another to be
        // stacked on it.
        return (
          <AcilirMenuItem
            key={bolum.id}
            title={bolum.baslik}
            active={acikMi}
            SagIkon={acikMi ? IkonMtHesapOnayDolu : undefined}
            setHiddenVisible={setHiddenVisible}
            onPress={bolumLinki({ item: bolum, isReplace: true })}
          />
        );
      })}
    </AcilirMenuScroll>
  );
}

/** The open chapter and its story in the top bar; a press shows the other chapters. */
export function HikayeBolumProfilBaslik({ item }: Props) {
  // `hikaye` may be missing from the record; the picture is then left out and the second line
  // stays empty.
  const { hikaye, baslik } = item;
  // Between the buttons of a narrow phone the title needs the room.
  const darMi = useDarMi(375);
  return (
    <Kap className="flex-1 h-full flex-row items-center gap-2 overflow-hidden">
      {!!hikaye && !darMi && <HikayeResim item={hikaye} width={24} />}
      <AcilirMenu
        className="flex-1"
        accessTitle={baslik}
        icerik={({ setHiddenVisible }) => (
          <BolumSecimi item={item} setHiddenVisible={setHiddenVisible} />
        )}
      >
        <Kap className="flex-row items-center gap-1">
          <Yazi fb tekSatir fontSize={15} className="shrink-1">
            {baslik}
          </Yazi>
          <IkonSiralaAsagi silik fontSize={16} fontSizeForHeight={15} />
        </Kap>
        <Yazi silik tekSatir fontSize={13}>
          {hikaye?.baslik}
        </Yazi>
      </AcilirMenu>
    </Kap>
  );
}
