/*
 * Puts a three-dot button on a content page and opens a sheet with the actions for that book or
 * author. Opening the sheet calls acildi, which leads to a request for the member's rights; the
 * answer, its time and the ways to change or repeat it go down to IcerikMenuIcerik. The picture
 * upload is held at this level and reaches the sheet as a callback.
 */
import { useAcilincaCek } from '../../../../api/useAcilincaCek';
import { useApiGet } from '../../../../api/useApiGet';
import { useCeviri } from '../../../../lang/useCeviri';
import { useEkMetin } from '../../../../lang/useEkMetin';
import { useResimYukle } from '../../../../media/pick/useResimYukle';
import type { ApiCevabi } from '../../../../records/ApiCevabi';
import { useMesajBilgi } from '../../../../state/message/useMesaj';
import { ButonIkon } from '../../../../ui/button/ButonIkon';
import { IkonMtNoktalarYatay } from '../../../../ui/icon/ikonlar';
import { AcilirMenu } from '../../../../ui/sheet/AcilirMenu';
import { IcerikMenuIcerik } from './IcerikMenuIcerik';
import { type IcerikMenuProps, icerikId, type MenuYetkileri } from './icerikMenusu';

/** What can be done with a book or an author. */
export function IcerikMenu(props: IcerikMenuProps) {
  const { turu } = props;
  const id = icerikId(props);
  const { resimYukleniyor } = useCeviri('icerikler');
  const ek = useEkMetin();
  const mesajBilgi = useMesajBilgi();
  const apiGet = useApiGet();
  // The sheet's rows are gone by the time that a picture has been chosen.
  const { galeri } = useResimYukle({
    tablo: turu,
    id,
    // Tells the member that the upload is under way, as the sheet can no longer show it.
    onResimSecildi: () => mesajBilgi(resimYukleniyor),
  });

  const { veri, cekilis, loading, acildi, yenile, degistir } = useAcilincaCek<MenuYetkileri>(
    async (eski) => {
      const { hata, yetkiler } = await apiGet<ApiCevabi & { yetkiler?: MenuYetkileri | null }>(
        `kutuphanecilik/${turu}/menuYetkiler`,
        { id },
        undefined,
        // The app asks again by itself, after a press without an answer.
        !!eski,
      );
      // A failure gives undefined, while an answer without rights gives an empty object. The
      // difference matters below: the save row appears for an empty object but not for missing
      // rights.
      return hata ? undefined : (yetkiler ?? {});
    },
  );
  // The rows get cekilis as soruldu, so a saved state can be judged by when it was fetched.
  return (
    <AcilirMenu
      accessTitle={ek('icerikSecenekleri')}
      onOpen={acildi}
      icerik={({ setHiddenVisible }) => (
        <IcerikMenuIcerik
          {...props}
          id={id}
          yetkiler={veri}
          soruldu={cekilis}
          setYetkiler={degistir}
          yenile={yenile}
          loading={loading}
          resimDegistir={galeri}
          setHiddenVisible={setHiddenVisible}
        />
      )}
    >
      <ButonIkon variant="beyaz" active Ikon={IkonMtNoktalarYatay} ikonFontSize={24} />
    </AcilirMenu>
  );
}
