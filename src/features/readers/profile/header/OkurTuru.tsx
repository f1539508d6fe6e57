/*
 * Shows a reader's role as a label that opens a sheet about that role. The text is not fetched
 * with the profile: opening the sheet calls `acildi`, and `useAcilincaCek` then runs the request.
 * The sheet passes from the spinner to either a message with a retry or the text with its buttons.
 * The service names the buttons, and `islemler` ties those names to actions in the app.
 */
import { useAcilincaCek } from '../../../../api/useAcilincaCek';
import { useApiGet } from '../../../../api/useApiGet';
import { doluOgeler } from '../../../../base/doluOgeler';
import { useCeviri } from '../../../../lang/useCeviri';
import { useLinkKutuphaneciListesi } from '../../../../links/useLinkKutuphaneciListesi';
import { useLinkKutuphanecilikBasvuru } from '../../../../links/useLinkKutuphanecilikBasvuru';
import type { ApiCevabi } from '../../../../records/ApiCevabi';
import { IkonSag } from '../../../../ui/icon/ikonlar';
import { BilgiKutusu } from '../../../../ui/page/BilgiKutusu';
import { Label } from '../../../../ui/page/Label';
import { MesajYaz } from '../../../../ui/page/MesajYaz';
import { Yukleniyor } from '../../../../ui/page/Yukleniyor';
import { AcilirMenu } from '../../../../ui/sheet/AcilirMenu';
import { AcilirMenuItem } from '../../../../ui/sheet/AcilirMenuItem';
import { AcilirMenuScroll } from '../../../../ui/sheet/AcilirMenuScroll';
import type { ProfilOkuru } from '../profilOkuru';

/**
 * Both fields may be missing and `dugmeler` may be null, hence the check on `anaBilgi` and the
 * pass through `doluOgeler`.
 */
type TurBilgisi = ApiCevabi & {
  anaBilgi?: string;
  dugmeler?: { turu?: string; baslik?: string }[] | null;
};

/** The role of a reader who helps to run the library; its sheet tells what that is. */
export function OkurTuru({ okur }: { okur: ProfilOkuru }) {
  const { okurTuruHakkinda } = useCeviri('okurlar');
  const apiGet = useApiGet();
  const listeLinki = useLinkKutuphaneciListesi();
  const basvuru = useLinkKutuphanecilikBasvuru();
  const { veri, loading, acildi, yenile } = useAcilincaCek<TurBilgisi>(async () => {
    const cevap = await apiGet<TurBilgisi>('kutuphanecilik/islemler/turBilgi', {
      turId: okur.grupTurId,
    });
    // An answer that carries `hata` is dropped, so the sheet offers a retry instead of showing an
    // empty page.
    return cevap.hata ? undefined : cevap;
  });
  // Readers without a role get no label. The return has to stay below the hooks, which must run on
  // each render.
  if (!okur.turKisaAdi) return null;

  // Keys are the `turu` values that the service sends. A button with an unknown `turu` is still
  // listed, but its press falls back to an empty function.
  const islemler = new Map([
    ['kutuphaneciListesi', listeLinki({ sirala: 'kutuphaneciler' })],
    ['moderatorListesi', listeLinki({ sirala: 'moderatorler' })],
    ['kutuphanecilikBasvuru', { onPress: () => basvuru() }],
  ]);
  return (
    <AcilirMenu
      baslik={okurTuruHakkinda(okur.turAdi ?? '')}
      hitSlop={10}
      onOpen={acildi}
      icerik={({ setHiddenVisible }) => {
        // Comes before the test of `veri`, which is also empty during the first request; the other
        // way round, the retry message would show while loading.
        if (loading) return <Yukleniyor className="pv-10" />;
        if (!veri) return <MesajYaz butonOnPress={() => void yenile()} />;
        // Without `anaBilgi` the sheet stays empty, even if buttons were sent.
        return (
          <AcilirMenuScroll>
            {!!veri.anaBilgi && (
              <>
                <BilgiKutusu ustBosluk altBosluk bilgi={veri.anaBilgi} />
                {doluOgeler(veri.dugmeler).map(({ turu = '', baslik }) => (
                  <AcilirMenuItem
                    key={turu}
                    title={baslik}
                    IkonR={IkonSag}
                    setHiddenVisible={setHiddenVisible}
                    onPress={islemler.get(turu) ?? (() => {})}
                  />
                ))}
              </>
            )}
          </AcilirMenuScroll>
        );
      }}
    >
      <Label>{okur.turKisaAdi}</Label>
    </AcilirMenu>
  );
}
