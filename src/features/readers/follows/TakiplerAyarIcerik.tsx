/*
 * Offers the ways of showing the follows as radio rows in a sheet. A tap saves the choice through
 * the api, closes the sheet shortly after a successful reply and reads the member's details again,
 * from which the selected row is drawn.
 */
import { useApiV2Get } from '../../../api/useApiGet';
import { derlemeBilgileri } from '../../../base/config/derlemeBilgileri';
import { gidenIslem, gidenVarMi, useGiden } from '../../../base/gidenIslem';
import { useIsMounted } from '../../../base/useIsMounted';
import { useCeviri } from '../../../lang/useCeviri';
import { useUyeBilgileriYenile, useUyeId, useUyeSec } from '../../../state/useUyeBilgileri';
import { IkonMtRadioCheckedBos, IkonMtRadioNoCheckedBos } from '../../../ui/icon/ikonlar';
import { MesajYazGirisYap } from '../../../ui/page/MesajYazGirisYap';
import { AcilirMenuItem } from '../../../ui/sheet/AcilirMenuItem';
import { AcilirMenuView } from '../../../ui/sheet/AcilirMenuView';

const KAPANMA_GECIKMESI = 100;
/**
 * The running save is registered under this key, and both the disabled rows and the check on a tap
 * ask for it by the same key.
 */
const anahtar = 'takiplerAyar';

/** Asks how the follows are shown: as one stream, or a row for each. */
export function TakiplerAyarIcerik({ setHiddenVisible }: { setHiddenVisible: () => void }) {
  const m = useCeviri('takipler');
  const uyeId = useUyeId();
  const ayar = useUyeSec(({ uye }) => uye.takiplerAyar);
  const apiGet = useApiV2Get();
  const uyeYenile = useUyeBilgileriYenile();
  const acikMi = useIsMounted();
  const loading = !!useGiden(anahtar);
  if (!uyeId) return <MesajYazGirisYap />;

  const gonder = async (yeni: string) => {
    const cevap = await apiGet({ url: 'takipler/setAyar', data: { ayar: yeni } });
    // After a refused save the sheet stays open and the old choice stays marked.
    if (!cevap.bilgi) return;
    // The timer is started before the details are read again, so a slow read doesn't hold the
    // sheet open.
    setTimeout(() => {
      // A sheet that was opened again meanwhile stays.
      if (acikMi.current) setHiddenVisible();
    }, KAPANMA_GECIKMESI);
    await uyeYenile('takipler');
  };
  // The mark normally follows from ayar === yeni. The beta row passes its own test, because it
  // stands for every value other than 'liste' and 'kanal', a missing one included.
  const satir = (yeni: string, title: string, bilgi?: string, seciliMi = ayar === yeni) => (
    <AcilirMenuItem
      title={title}
      bilgi={bilgi}
      SagIkon={seciliMi ? IkonMtRadioCheckedBos : IkonMtRadioNoCheckedBos}
      sagIkonFontSize={20}
      disabled={loading}
      onPress={() => {
        // The disabled look arrives only with the next render, so a quick second tap has to be
        // stopped here.
        if (!gidenVarMi(anahtar)) void gidenIslem(anahtar, true, () => gonder(yeni));
      }}
    />
  );
  return (
    <AcilirMenuView>
      {satir('liste', m.liste_baslik, m.liste_bilgi)}
      {satir('kanal', m.kanal_baslik, m.kanal_bilgi)}
      {derlemeBilgileri.beta &&
        satir('belirsiz', 'Belirsiz', undefined, ayar !== 'liste' && ayar !== 'kanal')}
    </AcilirMenuView>
  );
}
