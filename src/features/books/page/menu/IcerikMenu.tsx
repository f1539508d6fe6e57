import { useRef, useState } from 'react';
import { useApiGet } from '../../../../api/useApiGet';
import { useNonReactiveCallback } from '../../../../base/useNonReactiveCallback';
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
  const [yetkiler, setYetkiler] = useState<MenuYetkileri>();
  const [loading, setLoading] = useState(false);
  const soruldu = useRef(false);
  // The sheet's rows are gone by the time that a picture has been chosen.
  const { galeri } = useResimYukle({
    tablo: turu,
    id,
    onResimSecildi: () => mesajBilgi(resimYukleniyor),
  });

  const acildi = useNonReactiveCallback(async () => {
    if (soruldu.current) return;
    soruldu.current = true;
    setLoading(true);
    const cevap = await apiGet<ApiCevabi & { yetkiler?: MenuYetkileri | null }>(
      `kutuphanecilik/${turu}/menuYetkiler`,
      { id },
    );
    if (cevap.yetkiler) setYetkiler(cevap.yetkiler);
    setLoading(false);
  });
  return (
    <AcilirMenu
      accessTitle={ek('icerikSecenekleri')}
      onOpen={() => void acildi()}
      icerik={({ setHiddenVisible }) => (
        <IcerikMenuIcerik
          {...props}
          id={id}
          yetkiler={yetkiler}
          setYetkiler={(yeni) => setYetkiler((eski) => ({ ...eski, ...yeni }))}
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
