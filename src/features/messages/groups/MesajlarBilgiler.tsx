/*
 * Draws the detail page of one conversation: a header with picture and name, the form of the group
 * behind a button for whoever may edit it, and the options below. The page starts from the
 * conversation that the router cache holds for this route, if there is one, and asks the service
 * for it by id. The answer takes its place through `setKonusma`, so header and options are drawn
 * from the same record.
 */
import { useState } from 'react';
import { useIstekGetPage } from '../../../api/useIstekGetPage';
import { nu } from '../../../base/nu';
import { useCeviri } from '../../../lang/useCeviri';
import { useGetParams } from '../../../links/page/useGetParams';
import { useGetRouterCache } from '../../../links/page/useGetRouterCache';
import { useLinkOkurV2 } from '../../../links/useLinkOkurV2';
import type { Sayi } from '../../../records/degerler';
import type { Konusma } from '../../../records/konusma';
import { useOneGelince } from '../../../state/useOneGelince';
import { Buton } from '../../../ui/button/Buton';
import { Dugme } from '../../../ui/Dugme';
import { OkurOnayIkons } from '../../../ui/icon/OkurOnayIkons';
import { Kap } from '../../../ui/Kap';
import { MesajYaz } from '../../../ui/page/MesajYaz';
import { UstMenu } from '../../../ui/page/UstMenu';
import { Yukleniyor } from '../../../ui/page/Yukleniyor';
import { OkurResmi } from '../../../ui/picture/OkurResmi';
import { Scroll } from '../../../ui/Scroll';
import { AcilirMenu } from '../../../ui/sheet/AcilirMenu';
import { Metin } from '../../../ui/text/Metin';
import { Yazi } from '../../../ui/Yazi';
import { useKonusmaGuncel } from '../core/useKonusmaGuncel';
import { useKonusmaResmi } from '../core/useKonusmaResmi';
import { KonusmaSecenekleri } from '../options/KonusmaSecenekleri';
import { MesajlarGrupDuzenle } from './MesajlarGrupDuzenle';

const RESIM = 80;

function BilgiBasligi({ konusma }: { konusma: Konusma }) {
  const { isGrup, grup, uye } = konusma;
  const { duzenle } = useCeviri('ortak');
  const resim = useKonusmaResmi(konusma);
  // Hooks must run at every drawing, so a group, which may have no `uye`, gets a link made from an
  // empty object. `noPress` below keeps that link from being followed.
  const okurLinki = useLinkOkurV2(uye ?? {});
  const grupMu = !!nu(isGrup);
  return (
    <Kap className="items-center gap-2 p-4">
      <Dugme
        className="max-w-full items-center gap-2"
        onPress={okurLinki}
        noPress={grupMu || !uye?.id}
        accessTitle={uye?.adi}
      >
        <OkurResmi r={resim} w={RESIM} />
        <Kap className="max-w-full flex-row items-center gap-1">
          <Yazi fb textCenter satirSayisi={2} fontSize={18} className="shrink-1">
            {uye?.adi || grup?.baslik}
          </Yazi>
          {uye?.id ? <OkurOnayIkons okur={uye} fontSize={16} /> : null}
        </Kap>
      </Dugme>
      {!!nu(grup?.yetkiDuzenle) && (
        <AcilirMenu
          nativeIsHasInput
          baslik={grup?.baslik}
          icerik={({ setHiddenVisible }) => (
            <MesajlarGrupDuzenle grup={grup ?? {}} onDuzenle={setHiddenVisible} />
          )}
        >
          <Buton noPress size="small" variant="text">
            {duzenle}
          </Buton>
        </AcilirMenu>
      )}
      {grup?.aciklamaParse && <Metin parse={grup.aciklamaParse} className="text-center" />}
    </Kap>
  );
}

/** Whom a conversation is with, and what can be done with it. */
export function MesajlarBilgiler() {
  const { birHataOlustu, yenidenDene } = useCeviri('ortak');
  const { id } = useGetParams<{ id: Sayi }>();
  // Useful for a first drawing without waiting; a page opened straight from an address has nothing
  // here and shows the loading sign until the answer is in.
  const verilen = useGetRouterCache<{ konusma: Konusma }>('mesajlar/[id]/bilgiler')?.konusma;
  // `useState` looks at its argument at the first drawing alone, so `ilk` stays the same object
  // even if the router cache gives another one later.
  const [ilk] = useState(verilen);
  const [konusma, setKonusma] = useKonusmaGuncel(ilk);
  const { hata, isLoading, yenile } = useIstekGetPage<{ konusma?: Konusma }>(
    'v2/mesajlar/bilgiler',
    { id },
    {
      disabled: !id,
      onBasarili: ({ _sonuc }) => {
        // An answer without a conversation leaves what is shown as it is.
        if (_sonuc?.konusma) setKonusma(_sonuc.konusma);
      },
    },
  );
  // Another administrator, or another phone, may have changed the group.
  useOneGelince(() => yenile(true));
  // A conversation in hand comes before loading and error. When a later reading fails, the header
  // and options therefore stay; the error with its button to try again appears just where there is
  // nothing else to show.
  return (
    <Kap className="flex-1 bg-ana">
      <UstMenu />
      {konusma?.konusmaid ? (
        <Scroll>
          <BilgiBasligi konusma={konusma} />
          <KonusmaSecenekleri konusma={konusma} />
        </Scroll>
      ) : isLoading ? (
        <Yukleniyor />
      ) : (
        !!hata && (
          <MesajYaz
            baslik={birHataOlustu}
            bilgi={hata}
            butonBaslik={yenidenDene}
            butonOnPress={() => void yenile()}
          />
        )
      )}
    </Kap>
  );
}
