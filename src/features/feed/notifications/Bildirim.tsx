/*
 * Draws one notification: pictures with a badge on the left, the sentence in the middle, and a
 * cover, portrait or follow button after it. The record's uyeler name those who acted, with its
 * single uye standing in when that list is empty. The follow and request buttons work on uye
 * alone. A request that was turned down draws nothing.
 */
import { memo } from 'react';
import { doluOgeler } from '../../../base/doluOgeler';
import { metni } from '../../../base/metni';
import { nu } from '../../../base/nu';
import { useCeviri } from '../../../lang/useCeviri';
import { useLinkFromApi } from '../../../links/useLinkFromApi';
import { useLinkOkurV2Dynamic } from '../../../links/useLinkOkurV2Dynamic';
import { KitapResmi } from '../../../media/KitapResmi';
import type { Okur } from '../../../records/okur';
import { OkurOnayIkons } from '../../../ui/icon/OkurOnayIkons';
import { JsonView } from '../../../ui/JsonView';
import { Kap } from '../../../ui/Kap';
import { OkurResmi } from '../../../ui/picture/OkurResmi';
import { YazarResmi } from '../../../ui/picture/YazarResmi';
import { useZaman } from '../../../ui/time/useZaman';
import { Yazi } from '../../../ui/Yazi';
import { YaziLink } from '../../../ui/YaziLink';
import { OkurIstekButon } from '../../readers/OkurIstekButon';
import { OkurTakipButon } from '../../readers/OkurTakipButon';
import { BildirimBase } from './BildirimBase';
import { BildirimResimleri } from './BildirimResimleri';
import { BildirimTuruBadge } from './BildirimTuruBadge';
import { type BildirimKaydi, bildirimResimGen, bildirimYaziFontSize as YAZI } from './bildirim';

/**
 * Widths of the picture beside the text: a book's cover or an author's portrait.
 */
const KAPAK = 32;
const PORTRE = 36;

/**
 * Returns a fragment and no box, so the name and its marks flow on inside the surrounding text.
 */
function OkurAdi({ okur }: { okur: Partial<Okur> }) {
  const okurLinki = useLinkOkurV2Dynamic();
  return (
    <>
      <YaziLink noTextClass fb fontSize={YAZI} onPress={okurLinki(okur)}>
        {okur.adi}
      </YaziLink>
      <OkurOnayIkons okur={okur} fontSize={YAZI} />
    </>
  );
}

/** Who did what, and when, in one flowing text. */
function BildirimYazisi({ veri }: { veri: BildirimKaydi }) {
  const { baglacVe, digerOkur, numberToWords } = useCeviri('ortak');
  const { yazi: zaman } = useZaman({ tarihSaat: veri.tarihsaat, mini: true });
  // Two readers at most are named. The number of the others comes from kalanSayi and not from the
  // length of the list.
  const [ilk, ikinci] = doluOgeler(veri.uyeler);
  const kalan = nu(veri.kalanSayi);
  const yazi = metni(veri.yazi);
  // With readers A and B and kalanSayi 0 this reads "A and B", then the text. With kalanSayi 3 it
  // reads "A, B and", three in words, the word for other readers, then the text. With A alone it
  // is "A, " and the text, and the comma goes when the text is empty. Without a second reader
  // kalanSayi is ignored.
  return (
    <Yazi fontSize={YAZI}>
      <OkurAdi okur={ilk ?? veri.uye ?? {}} />
      {ikinci ? (
        <>
          {kalan > 0 ? ', ' : ` ${baglacVe} `}
          <OkurAdi okur={ikinci} />
          {kalan > 0 ? (
            <>
              {` ${baglacVe} `}
              <Yazi noTextClass fb fontSize={YAZI}>{`${numberToWords(kalan)} ${digerOkur} `}</Yazi>
            </>
          ) : (
            ' '
          )}
        </>
      ) : (
        !!yazi && ', '
      )}
      {yazi}
      <Yazi noTextClass silik fontSize={YAZI}>{` ${zaman}`}</Yazi>
    </Yazi>
  );
}

/**
 * It is exported through memo, so a new veri object or another debugOpen redraws it, but a record
 * changed in place does not by itself.
 */
function BildirimHam({ veri, debugOpen = false }: { veri: BildirimKaydi; debugOpen?: boolean }) {
  const apiLinki = useLinkFromApi();
  const okurLinki = useLinkOkurV2Dynamic();
  const { bildiri, resim, link } = veri;
  const uye = veri.uye ?? {};
  const okurlar = doluOgeler(veri.uyeler);
  // The default applies when the list is empty, so the picture shows the same reader that the text
  // falls back to.
  const [okur = uye] = okurlar;
  const istekMi = bildiri === 'takipIstegi';
  // This has to stay below the hooks: React needs the same hooks to run on each render, also when
  // the row is hidden.
  if (istekMi && nu(uye.istekRedEdildi)) return null;
  // With debugOpen the row's own press is off, and without a link it has none. A request still
  // open (istekVarMi) gets the two answers; one no longer open gets the follow-back button, as
  // 'takipet' does. The picture is taken for a cover when isResimKitap is set and for a portrait
  // otherwise.
  return (
    <BildirimBase noPress={debugOpen} onPress={link ? apiLinki(link) : undefined}>
      <Kap className="self-start">
        {okurlar.length > 1 ? (
          <BildirimResimleri okurlar={okurlar} />
        ) : (
          <OkurResmi r={okur.resim} w={bildirimResimGen} alt={okur.adi} onPress={okurLinki(okur)} />
        )}
        <BildirimTuruBadge bildiriTuru={bildiri} />
      </Kap>
      {/* On a narrow phone the two answers to a request go under its text. */}
      <Kap className="flex-1 flex-row flex-wrap gap-3">
        <Kap className="flex-1 min-w-25 min-h-10 justify-center">
          <BildirimYazisi veri={veri} />
          {debugOpen && <JsonView json={veri} />}
        </Kap>
        {!!resim &&
          (nu(veri.isResimKitap) ? (
            <KitapResmi r={resim} w={KAPAK} />
          ) : (
            <YazarResmi r={resim} w={PORTRE} />
          ))}
        {(istekMi || bildiri === 'takipet') && (
          <Kap className="h-10 justify-center">
            {istekMi && nu(uye.istekVarMi) ? (
              <OkurIstekButon okur={uye} />
            ) : (
              <OkurTakipButon okur={uye} size="small-medium" isGeriTakipEtYazisi />
            )}
          </Kap>
        )}
      </Kap>
    </BildirimBase>
  );
}

/** Something that happened around the member. */
export const Bildirim = memo(BildirimHam);
