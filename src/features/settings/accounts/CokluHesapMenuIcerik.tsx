/*
 * Lists the current account, then the linked ones, then a row for adding another. Pressing a
 * linked account switches to it or, in editing mode, asks about removing it; useHesapIslemleri
 * does both and reports when one is under way. The same content works inside a sheet and on a page
 * of its own, and it clears the sheet's shared flag when it goes away.
 */
import { useEffect } from 'react';
import { doluOgeler } from '../../../base/doluOgeler';
import { metni } from '../../../base/metni';
import { useCeviri } from '../../../lang/useCeviri';
import { useAcilirMenuIsIc } from '../../../links/page/AcilirMenuIcContext';
import { useLinkGirisYap } from '../../../links/useLinkGirisYap';
import type { Sayi } from '../../../records/degerler';
import { useCokluHesapListe, useSetCokluHesapMenu } from '../../../state/useCokluHesapListe';
import { useUyeSec } from '../../../state/useUyeBilgileri';
import { IkonMtCopKutusuBos, IkonMtTamamYuvarlakDolu } from '../../../ui/icon/ikonlar';
import { Kap } from '../../../ui/Kap';
import { MesajYazGirisYap } from '../../../ui/page/MesajYazGirisYap';
import { Yukleniyor } from '../../../ui/page/Yukleniyor';
import { Scroll } from '../../../ui/Scroll';
import { AcilirMenuScroll } from '../../../ui/sheet/AcilirMenuScroll';
import { Yazi } from '../../../ui/Yazi';
import { HesapSatiri } from './HesapSatiri';
import { useHesapIslemleri } from './useHesapIslemleri';

/**
 * Each field is optional, so the rows below read them with care.
 */
type BagliHesap = { uye?: { id?: Sayi; kadi?: string; resim?: string }; bilgi?: string };

/** The member's accounts; `duzenlemeModu` unlinks them instead of switching. */
export function CokluHesapMenuIcerik({ duzenlemeModu = false }: { duzenlemeModu?: boolean }) {
  const m = useCeviri('okurlar');
  const { isMenuIci } = useAcilirMenuIsIc();
  const adi = useUyeSec(({ uye }) => uye.adi);
  const kadi = useUyeSec(({ uye }) => uye.kadi);
  const resim = useUyeSec(({ uye }) => uye.resim);
  const { liste, isHesapLimitAsimi } = useCokluHesapListe();
  // A liste that isn't an array counts as no linked accounts.
  const hesaplar = doluOgeler(Array.isArray(liste) ? (liste as BagliHesap[]) : []);
  const setMenuAcik = useSetCokluHesapMenu();
  const girisLinki = useLinkGirisYap();
  // While loading, all rows are disabled and a spinner lies over them, so a second switch or
  // removal can't be started from here.
  const { loading, gecisYap, cikarSor, sayilariYenile } = useHesapIslemleri();
  // Refreshes the counts on mounting and closes the sheet on unmounting. Both functions need a
  // stable identity: a new one would run the cleanup and close the sheet while it is in use.
  useEffect(() => {
    void sayilariYenile();
    return () => setMenuAcik(false);
  }, [sayilariYenile, setMenuAcik]);

  // Without a name there is no member to list accounts for. The return has to stay below the
  // hooks, which must run on each render.
  if (!adi) return <MesajYazGirisYap />;
  // The current account comes from the member's own record and its row has no onPress. It isn't in
  // the number given to limitAsildi: with it and four linked accounts shown, that number is 4.
  const satirlar = (
    <Kap>
      <HesapSatiri
        secili
        title={kadi}
        resim={resim}
        SagIkon={IkonMtTamamYuvarlakDolu}
        sagIkonColor="yesil"
        disabled={loading}
      />
      {hesaplar.map(({ uye, bilgi }) => (
        <HesapSatiri
          key={uye?.id}
          title={uye?.kadi}
          resim={uye?.resim}
          bilgi={metni(bilgi)}
          SagIkon={duzenlemeModu ? IkonMtCopKutusuBos : undefined}
          disabled={loading}
          onPress={() => void (duzenlemeModu ? cikarSor(uye?.id) : gecisYap(uye?.id))}
        />
      ))}
      {isHesapLimitAsimi ? (
        <Yazi fb silik className="p-4">
          {m.limitAsildi(hesaplar.length)}
        </Yazi>
      ) : (
        <HesapSatiri
          ekleMi
          title={m.hesapEkle}
          disabled={loading}
          onPress={() => {
            // Clears the flag before following the link, so the sheet isn't left open over the
            // login page.
            setMenuAcik(false);
            girisLinki().onPress();
          }}
        />
      )}
      {loading && (
        <Kap className="absolute top bottom left right flex-center">
          <Yukleniyor sade />
        </Kap>
      )}
    </Kap>
  );
  // Inside a sheet the rows need the sheet's own scroll view; on a page they fill the space with
  // an ordinary one.
  return isMenuIci ? (
    <AcilirMenuScroll>{satirlar}</AcilirMenuScroll>
  ) : (
    <Scroll className="flex-1">{satirlar}</Scroll>
  );
}
