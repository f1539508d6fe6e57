/*
 * Stacks the blocks under a profile's name, from personal details to what the viewer has in common
 * with the reader. Details, current books and counts are told about `loading` and are there from
 * the start, while topics, goal and summaries wait for it to end. The links need no waiting and
 * appear as soon as the reader has some and may show them. The summaries are left out on the
 * viewer's own profile.
 */
import { derlemeBilgileri } from '../../../../base/config/derlemeBilgileri';
import { doluOgeler } from '../../../../base/doluOgeler';
import { nu } from '../../../../base/nu';
import { useLinkKitaplik } from '../../../../links/useLinkKitaplik';
import { useLinkOkurTakipler } from '../../../../links/useLinkOkurTakipler';
import { useUyeAnaYetki } from '../../../../state/useUyeBilgileri';
import { Kap } from '../../../../ui/Kap';
import { BaglantilarProfil } from '../../links/BaglantilarProfil';
import type { ProfilOkuru } from '../profilOkuru';
import { useBenMiyim } from '../useBenMiyim';
import { KucukIcerikOzeti } from './KucukIcerikOzeti';
import { OkumaHedefiSatiri } from './OkumaHedefiSatiri';
import { OkurBilgilerItem, OkurBilgilerItemLoading } from './OkurBilgilerItem';
import { OkurBilgilerKonular } from './OkurBilgilerKonular';
import { OkurSayilari } from './OkurSayilari';
import { OkurSunAndaOkuduklari } from './OkurSunAndaOkuduklari';

type Props = { okur: ProfilOkuru; loading: boolean };

/**
 * Differing widths stand in for lines whose number and length are not known yet.
 */
const iskeletler = ['w-22', 'w-30', 'w-30', 'w-50', 'w-30', 'w-36'];
const EN_COK_ORTAK = '17';

function BilgiSatirlari({ okur, loading }: Props) {
  if (loading) {
    return (
      <Kap className="flex-row flex-wrap gap-2">
        {iskeletler.map((genislik, sira) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: they never move
          <OkurBilgilerItemLoading key={sira} className={genislik} />
        ))}
      </Kap>
    );
  }
  // Entries without text go before the count is tested, so a list of blanks draws nothing instead
  // of an empty row that would still take up a gap.
  const bilgiler = doluOgeler(okur.bilgiler).filter(({ yazi }) => yazi);
  if (!bilgiler.length) return null;
  return (
    <Kap className="flex-row flex-wrap gap-2">
      {bilgiler.map(({ icon, yazi, kilit }) => (
        <OkurBilgilerItem key={`${icon} ${yazi}`} icon={icon} yazi={yazi} kilit={kilit} />
      ))}
    </Kap>
  );
}

/**
 * A component of its own, so its link hooks run just when the summaries are shown. Neither summary
 * asks for the empty text, so each vanishes when its count is zero.
 */
function Ozetler({ okur }: { okur: ProfilOkuru }) {
  const takipLinki = useLinkOkurTakipler();
  const kitaplik = useLinkKitaplik();
  return (
    <>
      <KucukIcerikOzeti
        turu="okurlar"
        data={okur.tanidikTakipci}
        onPress={takipLinki({ okur, turu: 'takipcileri' })}
      />
      <KucukIcerikOzeti
        turu="kitaplar"
        data={okur.ortakKitap}
        onPress={kitaplik(okur, { raf: 'okuduklari', siralama: EN_COK_ORTAK })}
      />
    </>
  );
}

/** What a profile tells of its reader, from the birthday to the books in common. */
export function OkurBilgiler({ okur, loading }: Props) {
  const benMiyim = useBenMiyim(okur);
  const anaYetki = useUyeAnaYetki();
  const konular = doluOgeler(okur.konular);
  const baglantilar = doluOgeler(okur.baglantilar);
  // One of three is enough: a premium reader, a beta build or a viewer with `anaYetki`. Such a
  // viewer thus sees the links of a reader who is not premium.
  const baglantiMi = !!nu(okur.premium) || derlemeBilgileri.beta || anaYetki;
  // The reader's `id` as key mounts the topics anew for another reader, so a list opened on one
  // profile does not stay open on the next. `!!` before a length keeps React from drawing a bare
  // 0.
  return (
    <Kap className="gap-2">
      <BilgiSatirlari okur={okur} loading={loading} />
      {!loading && !!konular.length && (
        <OkurBilgilerKonular key={okur.id} kadi={okur.kadi} konular={konular} />
      )}
      {!loading && <OkumaHedefiSatiri okur={okur} benMiyim={benMiyim} />}
      {!!baglantilar.length && baglantiMi && <BaglantilarProfil okur={okur} />}
      <OkurSunAndaOkuduklari okur={okur} loading={loading} />
      <OkurSayilari okur={okur} loading={loading} />
      {!loading && !benMiyim && <Ozetler okur={okur} />}
    </Kap>
  );
}
