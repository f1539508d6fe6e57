import { useRef, useState } from 'react';
import { useApiV2Get } from '../../../api/useApiGet';
import { useNonReactiveCallback } from '../../../base/useNonReactiveCallback';
import { useCeviri } from '../../../lang/useCeviri';
import { useEkMetin } from '../../../lang/useEkMetin';
import { useResimYukle } from '../../../media/pick/useResimYukle';
import type { ApiCevabi } from '../../../records/ApiCevabi';
import type { Konu } from '../../../records/konu';
import { useMesajBilgi } from '../../../state/message/useMesaj';
import { ButonIkon } from '../../../ui/button/ButonIkon';
import { IkonMtNoktalarYatay } from '../../../ui/icon/ikonlar';
import { AcilirMenu } from '../../../ui/sheet/AcilirMenu';
import { KonuMenuIcerik, type KonuMenusu } from './KonuMenuIcerik';

/** What can be done with a topic besides following it. */
export function KonuProfilMenu({ konu }: { konu: Konu }) {
  const ek = useEkMetin();
  const { resimYukleniyor } = useCeviri('icerikler');
  const mesajBilgi = useMesajBilgi();
  const apiGet = useApiV2Get();
  const [menu, setMenu] = useState<KonuMenusu>({});
  const [loading, setLoading] = useState(false);
  const soruldu = useRef(false);
  // The sheet's rows are gone by the time that a picture has been chosen.
  const { galeri } = useResimYukle({
    tablo: 'konular',
    id: konu.id,
    onResimSecildi: () => mesajBilgi(resimYukleniyor),
  });

  const acildi = useNonReactiveCallback(async () => {
    if (soruldu.current || !konu.id) return;
    soruldu.current = true;
    setLoading(true);
    const cevap = await apiGet<ApiCevabi & { menu?: KonuMenusu | null }>({
      url: 'konular/menuCek',
      data: { id: konu.id },
    });
    if (cevap.menu) setMenu(cevap.menu);
    setLoading(false);
  });
  return (
    <AcilirMenu
      accessTitle={ek('konuSecenekleri')}
      onOpen={() => void acildi()}
      icerik={({ setHiddenVisible }) => (
        <KonuMenuIcerik
          konu={konu}
          menu={menu}
          loading={loading}
          resimSec={galeri}
          setHiddenVisible={setHiddenVisible}
        />
      )}
    >
      <ButonIkon variant="beyaz" Ikon={IkonMtNoktalarYatay} ikonFontSize={24} />
    </AcilirMenu>
  );
}
