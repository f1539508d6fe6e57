import { useRef, useState } from 'react';
import { useApiGet } from '../../../../api/useApiGet';
import { doluOgeler } from '../../../../base/doluOgeler';
import { useNonReactiveCallback } from '../../../../base/useNonReactiveCallback';
import { useCeviri } from '../../../../lang/useCeviri';
import { useLinkKutuphaneciListesi } from '../../../../links/useLinkKutuphaneciListesi';
import { useLinkKutuphanecilikBasvuru } from '../../../../links/useLinkKutuphanecilikBasvuru';
import type { ApiCevabi } from '../../../../records/ApiCevabi';
import { IkonSag } from '../../../../ui/icon/ikonlar';
import { BilgiKutusu } from '../../../../ui/page/BilgiKutusu';
import { Label } from '../../../../ui/page/Label';
import { Yukleniyor } from '../../../../ui/page/Yukleniyor';
import { AcilirMenu } from '../../../../ui/sheet/AcilirMenu';
import { AcilirMenuItem } from '../../../../ui/sheet/AcilirMenuItem';
import { AcilirMenuScroll } from '../../../../ui/sheet/AcilirMenuScroll';
import type { ProfilOkuru } from '../profilOkuru';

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
  const [bilgi, setBilgi] = useState<TurBilgisi>();
  const soruldu = useRef(false);

  const acildi = useNonReactiveCallback(async () => {
    if (soruldu.current) return;
    soruldu.current = true;
    setBilgi(
      await apiGet<TurBilgisi>('kutuphanecilik/islemler/turBilgi', { turId: okur.grupTurId }),
    );
  });
  if (!okur.turKisaAdi) return null;

  const islemler = new Map([
    ['kutuphaneciListesi', listeLinki({ sirala: 'kutuphaneciler' })],
    ['moderatorListesi', listeLinki({ sirala: 'moderatorler' })],
    ['kutuphanecilikBasvuru', { onPress: () => basvuru() }],
  ]);
  return (
    <AcilirMenu
      baslik={okurTuruHakkinda(okur.turAdi ?? '')}
      hitSlop={10}
      onOpen={() => void acildi()}
      icerik={({ setHiddenVisible }) => {
        if (!bilgi) return <Yukleniyor className="pv-10" />;
        return (
          <AcilirMenuScroll>
            {!!bilgi.anaBilgi && (
              <>
                <BilgiKutusu ustBosluk altBosluk bilgi={bilgi.anaBilgi} />
                {doluOgeler(bilgi.dugmeler).map(({ turu = '', baslik }) => (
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
