/*
 * Shows an entry for a post that was taken down: the time, a box about the broken rule, a button
 * that hides the entry, and the post itself. The box, with its links to the rules and to an
 * objection, appears only for an entry with a report id other than zero. Hiding goes through a
 * hook that supplies the press handler and the progress, and once it is done the entry draws
 * nothing.
 */
import { sayisi } from '../../../base/sayisi';
import { useEkMetin } from '../../../lang/useEkMetin';
import { useLinkHakkinda } from '../../../links/useLinkHakkinda';
import { useSabitEkranAc } from '../../../links/useLinkSabitEkran';
import type { Sayi } from '../../../records/degerler';
import type { Gonderi as GonderiKaydi } from '../../../records/gonderi';
import { gunduzTemasi } from '../../../style/temaPaletleri';
import { Buton } from '../../../ui/button/Buton';
import { Kap } from '../../../ui/Kap';
import { OrtaBase } from '../../../ui/page/sayfaKutulari';
import { Zaman } from '../../../ui/time/Zaman';
import { Yazi } from '../../../ui/Yazi';
import { Gonderi } from '../../posts/Gonderi';
import { useCopGizle } from './useCopGizle';

/**
 * Only `id` is certain to be there. The component tests the report, the title and the post one by
 * one, so an entry may show little more than its time and the hide button.
 */
export type CopOgesi = {
  id: Sayi;
  /** The report after which the post went; 0 when it went for another reason. */
  sikayetid?: Sayi;
  /** Unix seconds. */
  tarihsaat?: Sayi;
  /**
   * Shown together with `nedenAciklama` or not at all: if either is empty, the inner frame is left
   * out and the general notice stands alone.
   */
  nedenBaslik?: string;
  nedenAciklama?: string;
  /**
   * Drawn as a small label above the post, and also when `gonderi` itself is absent.
   */
  gonderiBaslik?: string;
  gonderi?: GonderiKaydi;
};

/**
 * Taken from the day palette by name and not from the current theme, and used under texts and
 * borders coloured `beyaz-gunduz`; change the two together to keep the text readable. Built once
 * here, so renders share one object.
 */
const uyariZemini = { backgroundColor: gunduzTemasi.uyariBackground };

const Etiket = ({ children }: { children: string }) => (
  <Yazi silik fontSize={12} className="mb-1">
    {children}
  </Yazi>
);

function IhlalKutusu({ veri }: { veri: CopOgesi }) {
  const { sikayetid, nedenBaslik, nedenAciklama } = veri;
  const ek = useEkMetin();
  const hakkinda = useLinkHakkinda();
  // This function opens the screen when it is called, so the button below wraps it in an arrow.
  // `hakkinda` works the other way: it is called while drawing and its result is the press
  // handler.
  const itirazEt = useSabitEkranAc<{ sikayetId?: Sayi; nedenBaslik?: string }>('ItirazEt');
  // Both buttons take equal shares of the row through `flex-1`; the first adds a minimum width on
  // top.
  const buton = 'flex-1 ph-1 rounded-full border border-beyaz-gunduz';
  return (
    <Kap className="rounded-4 p-4 gap-3" style2={uyariZemini}>
      <Yazi fontSize={12} color="beyaz-gunduz">
        {ek('ihlalBilgisi')}
      </Yazi>
      {!!nedenBaslik && !!nedenAciklama && (
        <Kap className="border border-beyaz-gunduz rounded-2 p-3">
          <Yazi fontSize={12} color="beyaz-gunduz">
            <Yazi fb fontSize={12} color="beyaz-gunduz">
              {ek('ihlalEdilenKural')}
            </Yazi>
            {nedenBaslik}
          </Yazi>
          <Yazi fontSize={12} color="beyaz-gunduz">
            {nedenAciklama}
          </Yazi>
        </Kap>
      )}
      <Kap className="flex-row gap-2">
        <Buton
          variant="kirmizi"
          size="small-xl"
          // The longer label: on a small phone it takes some of the other's room.
          className={`${buton} min-w-40`}
          onPress={hakkinda({ seo: 'topluluk-kurallari' })}
        >
          {ek('toplulukKurallari')}
        </Buton>
        <Buton
          variant="kirmizi"
          size="small-xl"
          className={buton}
          onPress={() => itirazEt({ sikayetId: sikayetid, nedenBaslik })}
        >
          {ek('itirazEt')}
        </Buton>
      </Kap>
    </Kap>
  );
}

/**
 * The two screen flags play no part in this component; they are passed on to the post.
 */
type Props = { veri: CopOgesi; isOnEkran?: boolean; isOnEkranaYakin?: boolean };

/** A post that was taken down, why, and what its author can do. */
export function Cop({ veri, isOnEkran, isOnEkranaYakin }: Props) {
  const { id, sikayetid, tarihsaat, gonderiBaslik, gonderi } = veri;
  const ek = useEkMetin();
  // `sor` is the button's press handler, and `gizleniyor` blocks the button while hiding runs, so
  // a second press cannot start it again.
  const { gizlendi, gizleniyor, sor } = useCopGizle(id);
  // Removes the entry from view at once, without the parent having to take it out of its data. It
  // follows the hooks so that their order stays the same from render to render.
  if (gizlendi) return null;
  // Kept in a variable because the button shows it in two forms: as it is, and with '...' added
  // while hiding runs.
  const gizle = ek('gizleButonu');
  return (
    <OrtaBase>
      <Kap className="ph-4 gap-3">
        <Kap>
          <Etiket>{ek('copZamani')}</Etiket>
          <Zaman fontSize={14}>{tarihsaat}</Zaman>
        </Kap>
        {!!sayisi(sikayetid) && <IhlalKutusu veri={veri} />}
        <Kap>
          <Etiket>{ek('copIslemi')}</Etiket>
          <Buton size="small" className="w-20 self-start" disabled={gizleniyor} onPress={sor}>
            {gizleniyor ? `${gizle}...` : gizle}
          </Buton>
        </Kap>
        {!!gonderiBaslik && <Etiket>{gonderiBaslik}</Etiket>}
      </Kap>
      {gonderi && (
        <Gonderi gonderiVeri={gonderi} isOnEkran={isOnEkran} isOnEkranaYakin={isOnEkranaYakin} />
      )}
    </OrtaBase>
  );
}
