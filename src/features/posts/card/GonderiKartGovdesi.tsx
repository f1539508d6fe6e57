/*
 * Builds the body of a post card in a fixed order: pictures, video, book page, title, then the
 * text that suits the kind of post. GonderiKartGovdesi decides which of the upper parts appear,
 * then hands all its props to TurGovdesi, which picks one of three text layouts. The press
 * actions, the ref and the on-screen flags come from the caller and are only passed down.
 */
import { emptyObject } from '../../../base/emptyObject';
import type { Gonderi } from '../../../records/gonderi';
import { GonderiBaslik } from '../body/GonderiBaslik';
import { GonderiIcerik } from '../body/GonderiIcerik';
import { GonderiIcerikAlt } from '../body/GonderiIcerikAlt';
import { GonderiIncelemelerAlt } from '../body/GonderiIncelemelerAlt';
import { GonderiKitapSayfa } from '../body/GonderiKitapSayfa';
import { GonderiSozlerAlt } from '../body/GonderiSozlerAlt';
import { incelemeMi } from '../body/gonderiMetni';
import type { GonderiStyle, UxTuru } from '../gonderiStyleBul';
import { GonderiResimlerBase } from '../photos/GonderiResimlerBase';
import { GonderiVideo } from '../video/GonderiVideo';
import type { GonderiIslemRef } from './GonderiIslemRef';
import type { GonderiProps } from './gonderiProps';

type Props = Omit<GonderiProps, 'gonderiVeri' | 'uxTuru'> & {
  gonderi: Gonderi;
  uxTuru: UxTuru;
  styles: GonderiStyle;
  gonderiIslemRef: GonderiIslemRef;
  ciftTiklandi: () => void;
};

function TurGovdesi(p: Props) {
  const { gonderi, uxTuru, styles, metinVariant } = p;
  // Shared by all three layouts. GonderiIcerikAlt stands outside it: it takes the style as styles
  // and gets no metinVariant.
  const metin = { uxTuru, metinVariant, style: styles };
  // The first match wins: a record that incelemeMi accepts never reaches the 'sozler' test, and
  // one that matches neither gets the general pair at the end.
  if (incelemeMi(gonderi)) {
    return (
      <GonderiIncelemelerAlt gonderi={gonderi} noIncelemeKitap={p.noIncelemeKitap} {...metin} />
    );
  }
  if (gonderi.turu === 'sozler') return <GonderiSozlerAlt gonderi={gonderi} {...metin} />;
  return (
    <>
      <GonderiIcerik veri={gonderi} {...metin} />
      <GonderiIcerikAlt
        veri={gonderi}
        styles={styles}
        uxTuru={uxTuru}
        isOnEkran={p.isOnEkran}
        isOnEkranaYakin={p.isOnEkranaYakin}
        onHedefiDuzenle={p.onHedefiDuzenle}
        onHedefiKaldir={p.onHedefiKaldir}
      />
    </>
  );
}

/** What a post shows and says; a content warning hides all of it. */
export function GonderiKartGovdesi(p: Props) {
  const { gonderi, uxTuru, styles, gonderiIslemRef } = p;
  const { alt, sayfa } = gonderi;
  // With a filled sayfa, 'minimal' loses the book page but keeps the title, while 'yatay' loses
  // both. A review shows no book page in any layout.
  const sayfaVarMi =
    !emptyObject(sayfa) && uxTuru !== 'minimal' && uxTuru !== 'yatay' && !incelemeMi(gonderi);
  return (
    <>
      {!!alt?.resimler && (
        <GonderiResimlerBase
          resimler={alt.resimler}
          gonderi={gonderi}
          style={styles}
          uxTuru={uxTuru}
          onCiftTiklandi={p.ciftTiklandi}
        />
      )}
      {!!alt?.videolar?.video?.video && (
        <GonderiVideo
          ekraniDoldur={false}
          gonderi={gonderi}
          uxTuru={uxTuru}
          gonderiIslemRef={gonderiIslemRef}
          isOnEkran={p.isOnEkran}
          isOnEkranaYakin={p.isOnEkranaYakin}
        />
      )}
      {sayfaVarMi && <GonderiKitapSayfa veri={gonderi} styles={styles} />}
      {uxTuru !== 'yatay' && <GonderiBaslik gonderi={gonderi} style={styles} />}
      <TurGovdesi {...p} />
    </>
  );
}
