/*
 * Puts a three-dot button on the topic page that opens a sheet of actions, whose rows depend on an
 * answer fetched when the sheet opens. The picture picker is set up here rather than in the
 * sheet's content, so it outlives the rows that start it.
 */
import { useAcilincaCek } from '../../../api/useAcilincaCek';
import { useApiV2Get } from '../../../api/useApiGet';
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
  const { id } = konu;
  const ek = useEkMetin();
  const { resimYukleniyor } = useCeviri('icerikler');
  const mesajBilgi = useMesajBilgi();
  const apiGet = useApiV2Get();
  // The sheet's rows are gone by the time that a picture has been chosen.
  const { galeri } = useResimYukle({
    tablo: 'konular',
    id,
    onResimSecildi: () => mesajBilgi(resimYukleniyor),
  });

  const { veri, loading, acildi } = useAcilincaCek<KonuMenusu>(async () => {
    const { hata, menu } = await apiGet<ApiCevabi & { menu?: KonuMenusu | null }>({
      url: 'konular/menuCek',
      data: { id },
    });
    // An error gives undefined, while a good answer without a menu gives an empty object, so the
    // content can tell "nothing came" from "came, but with no extra rights".
    return hata ? undefined : (menu ?? {});
  });
  // A topic without an id has nothing to ask the service about, so opening its sheet triggers no
  // fetch.
  return (
    <AcilirMenu
      accessTitle={ek('konuSecenekleri')}
      onOpen={id ? acildi : undefined}
      icerik={({ setHiddenVisible }) => (
        <KonuMenuIcerik
          konu={konu}
          menu={veri}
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
