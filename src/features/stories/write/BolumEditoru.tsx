/*
 * Edits the title and text of one chapter and goes on to the reader after a successful update.
 * What is typed goes through `yaz` into `useBolumKaydi`, which returns `durum` for drawing,
 * `kayit` for actions and `alanlar` for filling the fields. Notices, the guard against leaving and
 * the page's `id` param follow from `durum`. The end takes two steps: `guncelle` sets `bitti`, and
 * the drawing after it lifts the guard before the reader opens.
 */
import { useEffect, useRef, useState } from 'react';
import type { IslemIzniSonucu } from '../../../api/useIslemIzni';
import { derlemeBilgileri } from '../../../base/config/derlemeBilgileri';
import { nu } from '../../../base/nu';
import { useNonReactiveCallback } from '../../../base/useNonReactiveCallback';
import { InputField } from '../../../forms/InputField';
import { InputRich } from '../../../forms/rich/InputRich';
import { useCeviri } from '../../../lang/useCeviri';
import { useEkMetin } from '../../../lang/useEkMetin';
import { ekranSayfasi, odakEkraniBul } from '../../../links/page/kokNavigasyon';
import { useEkraniBitir } from '../../../links/page/useEkraniBitir';
import { useGeriDurdur } from '../../../links/page/useGeriDurdur';
import { useNav } from '../../../links/page/useNav';
import { idSeoParcala } from '../../../links/routes/idSeoParcala';
import type { YolParams } from '../../../links/routes/YolParams';
import { useLinkHikayeBolum } from '../../../links/useLinkHikayeBolum';
import type { HikayeBolumLinki } from '../../../records/hikaye';
import { useMesajBilgi } from '../../../state/message/useMesaj';
import { CrossContentBase } from '../../../ui/CrossContentBase';
import { Kap } from '../../../ui/Kap';
import { BilgiKutusuV2 } from '../../../ui/page/BilgiKutusuV2';
import { IslemEngeli } from '../../../ui/page/IslemEngeli';
import { BolumDebug } from './BolumDebug';
import { BolumDurumSatiri } from './BolumDurumSatiri';
import { BolumUstMenu } from './BolumUstMenu';
import type { BolumBaslangici } from './useBolumBaslangici';
import { useBolumKaydi } from './useBolumKaydi';

type Props = {
  hikayeId: string;
  baslangic: BolumBaslangici;
  sayfaBasligi: string;
  /** Why the member may not begin a chapter now. */
  izin?: IslemIzniSonucu;
  /**
   * Used by the debug buttons alone, which need a beta build and `debugAcik`.
   */
  yenidenYukle: () => void;
};

/**
 * Compared as a whole with what `ekranSayfasi` returns, so it has to match the reader's route name
 * exactly.
 */
const okuyucu = 'hikaye/[idSeo]/[idSeoBolum]';

/** Whether the reader on top shows this chapter, as it was. */
function okuyucudaMi({ id }: HikayeBolumLinki) {
  // Without a focused screen the answer is false, and the link then opens without replacing
  // anything. `nu` turns the record's id into a number, to be compared with the one taken from the
  // address.
  const rota = odakEkraniBul()?.rota;
  const params = rota?.params as YolParams | undefined;
  return !!rota && ekranSayfasi(rota) === okuyucu && idSeoParcala(params?.idSeoBolum) === nu(id);
}

export function BolumEditoru({ hikayeId, baslangic, sayfaBasligi, izin, yenidenYukle }: Props) {
  const m = useCeviri('bolumler').hikayeBolumEkle;
  const { bekleyiniz } = useCeviri('ortak');
  const ek = useEkMetin();
  const mesajBilgi = useMesajBilgi();
  // The fields take their words only as `initialValue`. Typing therefore does not reset them, and
  // it takes a new `alanlar.key`, which mounts both again, to put other words in.
  const { durum, kayit, alanlar, yaz } = useBolumKaydi(hikayeId, baslangic);
  const { id, yayindaMi, giden, sonHataMi } = durum;
  const { navigation } = useNav();
  // Handed to the rich text field as `islemRef`, so that the "next" key of the title can move on
  // to the text.
  const metinAlani = useRef<{ focus?: () => void }>({});
  const [debugAcik, setDebugAcik] = useState(false);
  // `izin` is about beginning a chapter, so it no longer counts once there is an `id`. Until then
  // it shows the notice and disables the title.
  const engel = id ? undefined : izin;

  useEffect(() => {
    // In place, so that keyboard and cursor stay where they are.
    if (id !== baslangic.id) navigation.setParams({ id });
  }, [id, baslangic.id, navigation]);

  const bitir = useEkraniBitir();
  const linkBolum = useLinkHikayeBolum();
  const [bitti, setBitti] = useState(false);
  // Staying is asked for only if `eksik` holds together with a published chapter, a failed save or
  // a publication under way. A draft with `eksik` but none of these can be left without a
  // question, and `bitti` switches the guard off altogether.
  useGeriDurdur(
    !bitti && durum.eksik && (yayindaMi || sonHataMi || giden === 'yayin'),
    kayit.vazgec,
  );
  const okuyucuyaGec = useNonReactiveCallback(() =>
    bitir({
      ac: () => {
        const bolum = durum.bolum as HikayeBolumLinki | undefined;
        // If the reader on top already shows this chapter as it was, it is replaced, so the old
        // words do not stay behind the new ones. Without an id there is nothing to open.
        if (bolum?.id) linkBolum({ item: bolum, isReplace: okuyucudaMi(bolum) }).onPress();
      },
    }),
  );
  useEffect(() => {
    // Only now the page lets itself be closed without asking.
    if (bitti) okuyucuyaGec();
  }, [bitti, okuyucuyaGec]);

  const guncelle = async () => {
    // A second press during an update only asks for patience and starts no second request.
    if (giden === 'guncelleme') return mesajBilgi(bekleyiniz);
    // Noted before the wait, to tell two failures apart. If `surum` was 4 and is 5 after a failed
    // update, the message `bolumBirlesti` appears; if it is still 4, nothing is said here.
    const { surum } = kayit.get();
    // `bitti` is set only on success, so after a failure the guard and the editor stay. The second
    // `kayit.get()` is needed because the object read before the wait may be out of date.
    if (await kayit.guncelle()) setBitti(true);
    else if (kayit.get().surum !== surum) mesajBilgi({ mesaj: ek('bolumBirlesti'), uzun: true });
  };
  return (
    <Kap className="flex-1 bg-ana">
      <BolumUstMenu
        durum={durum}
        kayit={kayit}
        sayfaBasligi={sayfaBasligi}
        guncelle={() => void guncelle()}
        debugAcKapat={() => setDebugAcik(!debugAcik)}
      />
      <CrossContentBase contentClassName="ph-4 pt-3 gap-3">
        {derlemeBilgileri.beta && debugAcik && (
          <BolumDebug hikayeId={hikayeId} kayit={kayit} yenidenYukle={yenidenYukle} />
        )}
        <BolumDurumSatiri durum={durum} />
        <IslemEngeli engel={engel} />
        {(durum.silindiMi || (sonHataMi && !!durum.red)) && (
          <BilgiKutusuV2 className="rounded-2">
            {durum.silindiMi ? ek('bolumSilinmis') : durum.red}
          </BilgiKutusuV2>
        )}
        <InputField
          key={`baslik${alanlar.key}`}
          initialValue={alanlar.baslik}
          onChangeText={(baslik) => yaz({ baslik })}
          disabled={giden === 'guncelleme' || !!engel}
          fontSize={20}
          className="font-bold"
          placeholder={m.baslik}
          accessTitle={m.baslik}
          returnKeyType="next"
          onSubmitEditing={() => metinAlani.current.focus?.()}
        />
        <InputRich
          key={alanlar.key}
          islemRef={metinAlani}
          initialValue={alanlar.metinHtml}
          onChange={(metinHtml) => yaz({ metinHtml })}
          placeholder={m.hikayePlaceholder}
        />
      </CrossContentBase>
    </Kap>
  );
}
