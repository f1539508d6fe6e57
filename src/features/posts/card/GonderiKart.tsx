/*
 * Builds a post card inside one pressable surface: warnings, top, body, buttons and the heart of a
 * double tap. The card owns a ref that it hands to the parts below, to the double-tap hook and to
 * the accessibility hook, so they can reach the actions of the buttons without props going back
 * up. Card and body report taps to the same hook, whose counter shows the heart.
 */
import { memo, useRef, useState } from 'react';
import { doluOgeler } from '../../../base/doluOgeler';
import { Dugme } from '../../../ui/Dugme';
import { GonderiUyarilar } from '../body/GonderiUyarilar';
import { GonderiDebug } from '../debug/GonderiDebug';
import { GonderiDebugPuan5 } from '../debug/GonderiDebugPuan5';
import type { GonderiStyle, UxTuru } from '../gonderiStyleBul';
import type { GonderiIslemleri } from './GonderiIslemRef';
import { GonderiKalp } from './GonderiKalp';
import { GonderiKartAlti } from './GonderiKartAlti';
import { GonderiKartGovdesi } from './GonderiKartGovdesi';
import { GonderiKartUstu } from './GonderiKartUstu';
import { GonderiKisaLinkler } from './GonderiKisaLinkler';
import { GonderiUyariKutusu } from './GonderiUyariKutusu';
import type { GonderiProps } from './gonderiProps';
import { useCiftBegen } from './useCiftBegen';
import { useGonderiDebugAcik } from './useGonderiDebugAcik';
import { useGonderiErisimi } from './useGonderiErisimi';
import { useGonderiKartLinki } from './useGonderiKartLinki';

type Props = GonderiProps & { uxTuru: UxTuru; styles: GonderiStyle };

/**
 * In these modes the card has no bottom border.
 */
const cizgisizler = new Set(['gonderiDetay', 'minimal', 'yatay', 'takipler']);

function GonderiKartHam({ gonderiVeri: gonderi, uxTuru, styles, uxYer, ...p }: Props) {
  const { id, uye, uyari, uyarilar, _debug } = gonderi;
  // This is null until the buttons have been drawn, and filling it causes no redraw. Read it when
  // an event happens, not while rendering.
  const gonderiIslemRef = useRef<GonderiIslemleri>(null);
  const { basildi, ciftTiklandi, kalpSirasi } = useCiftBegen(id, gonderiIslemRef);
  const linkGonderi = useGonderiKartLinki(gonderi);
  const erisim = useGonderiErisimi(linkGonderi, gonderiIslemRef);
  const debug = useGonderiDebugAcik();
  // A list hands the card to other posts, whose warnings are still closed.
  const [acilanUyari, setAcilanUyari] = useState<string>();

  // The two flags overlap only on 'minimal'. A 'yatay' card is short but still takes presses; an
  // 'ekranGoruntusu' card takes none but isn't short.
  const kisaMi = uxTuru === 'minimal' || uxTuru === 'yatay';
  const ciftsizMi = uxTuru === 'minimal' || uxTuru === 'ekranGoruntusu';
  // Comparing ids closes the warning without a reset: if it was opened on post 5 and the card now
  // holds post 8, "5" differs from "8" and the body stays hidden. `String` lets numeric and text
  // ids compare alike.
  const uyariAcik = acilanUyari === String(id);
  const notlar = kisaMi ? [] : doluOgeler(uyarilar);
  const ortak = { gonderi, uxTuru, styles };
  // `erisim` is spread last, so its props win over those set before it. A warning with a title
  // replaces only the body until it is opened; the top and the buttons stay visible.
  return (
    <Dugme
      noButtonRole
      className={`bg-ana pt-${uxTuru === 'gonderiDetay' ? 2 : styles.yanBosluk} w-full overflow-hidden ${cizgisizler.has(uxTuru) ? '' : 'border-cizgi border-b'} ${p.className ?? ''}`}
      // In a list a post is one element; on its own page each of its parts is.
      accessible={uxTuru === 'gonderiDetay' ? false : undefined}
      onPress={ciftsizMi ? undefined : basildi}
      {...erisim}
    >
      {notlar.length > 0 && <GonderiUyarilar uyarilar={notlar} style={styles} />}
      {kisaMi && (
        <GonderiKisaLinkler
          uye={uye}
          linkGonderi={linkGonderi}
          disabled={!!p.disabled}
          styles={styles}
        />
      )}
      {!!_debug && debug.gonderi && <GonderiDebug gonderi={gonderi} _debug={_debug} />}
      <GonderiKartUstu {...ortak} uxYer={uxYer} linkGonderi={linkGonderi} />
      {!!uyari?.baslik && (
        <GonderiUyariKutusu
          uyari={uyari}
          acik={uyariAcik}
          degistir={() => setAcilanUyari(uyariAcik ? undefined : String(id))}
        />
      )}
      {(!uyari?.baslik || uyariAcik) && (
        <GonderiKartGovdesi
          {...ortak}
          {...p}
          gonderiIslemRef={gonderiIslemRef}
          ciftTiklandi={ciftTiklandi}
        />
      )}
      <GonderiKartAlti {...ortak} gonderiIslemRef={gonderiIslemRef} />
      {kalpSirasi > 0 && <GonderiKalp sira={kalpSirasi} />}
      {debug.puan && <GonderiDebugPuan5 gonderi={gonderi} />}
    </Dugme>
  );
}

/** Puts a post together from its parts, by the way it is shown. */
export const GonderiKart = memo(GonderiKartHam);
