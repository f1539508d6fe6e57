/*
 * Draws the bar above the chapter editor: the story and its chapter list on one side, the actions
 * on the other. A published chapter has one button, which calls guncelle; a draft has preview and
 * publishing, which both go through kayit so that the newest words are stored first. What is drawn
 * comes from durum, while callbacks that run after a request ask kayit.get() for the present
 * state.
 */
import { derlemeBilgileri } from '../../../base/config/derlemeBilgileri';
import { useCeviri } from '../../../lang/useCeviri';
import { useEkranOnde } from '../../../links/page/useEkranOnde';
import { useLinkHikayeBolum } from '../../../links/useLinkHikayeBolum';
import { useLinkHikayem } from '../../../links/useLinkHikayem';
import { HikayeResim } from '../../../media/HikayeResim';
import type { HikayeBolumLinki } from '../../../records/hikaye';
import { useDarMi } from '../../../style/useWindowSizes';
import { Buton } from '../../../ui/button/Buton';
import { ButonIkon } from '../../../ui/button/ButonIkon';
import { IkonAsagi, IkonMtGozBos, IkonMtKod } from '../../../ui/icon/ikonlar';
import { Kap } from '../../../ui/Kap';
import { UstMenu } from '../../../ui/page/UstMenu';
import { Yazi } from '../../../ui/Yazi';
import { HikayemBolumButon } from '../mine/HikayemBolumButon';
import { useHikayeBolumYayinla } from '../mine/useHikayeBolumYayinla';
import { type BolumGorunumu, type BolumKaydi, eksikMi } from './bolumKaydi';

/** With less, the words of the buttons and the cover would cut the title off. */
const BASLIGIN_YERI = 380;

type Props = {
  durum: BolumGorunumu;
  kayit: BolumKaydi;
  sayfaBasligi: string;
  guncelle: () => void;
  debugAcKapat: () => void;
};

/** The story with its other chapters. */
function Baslik({ durum: { hikaye, id }, sayfaBasligi }: Pick<Props, 'durum' | 'sayfaBasligi'>) {
  const darMi = useDarMi(BASLIGIN_YERI);
  // Without a story an empty box takes the same flexible space, so the buttons stay at their end
  // of the bar.
  if (!hikaye?.id) return <Kap className="flex-1" />;
  return (
    <HikayemBolumButon
      item={hikaye}
      gosterilenYer="bolumEkleForm"
      seciliBolumId={id}
      className="flex-1 flex-row items-center gap-2 active:opacity-50__i"
    >
      {!darMi && <HikayeResim item={hikaye} width={24} />}
      <Kap className="shrink-1">
        <Kap className="flex-row items-center gap-1">
          <Yazi tekSatir fontSize={14} className="shrink-1">
            {hikaye.baslik}
          </Yazi>
          <IkonAsagi fontSize={10} fontSizeForHeight={14} />
        </Kap>
        <Yazi tekSatir fb fontSize={15}>
          {sayfaBasligi}
        </Yazi>
      </Kap>
    </HikayemBolumButon>
  );
}

function TaslakButonlari({ durum, kayit }: Pick<Props, 'durum' | 'kayit'>) {
  const { id, bolum, giden } = durum;
  const { onizle } = useCeviri('bolumler').hikayeBolumEkle;
  const linkBolum = useLinkHikayeBolum();
  const linkHikayem = useLinkHikayem();
  const ondeMi = useEkranOnde();
  const darMi = useDarMi(BASLIGIN_YERI);
  // Under 380 the preview shrinks to an icon; accessTitle then still carries its word.
  const Onizle = darMi ? ButonIkon : Buton;
  // kayit.yayinla runs the publishing request in turn: it waits for the last words to be stored
  // and drops the request if that save fails.
  const yayin = useHikayeBolumYayinla({
    id,
    isYayinda: false,
    sirala: kayit.yayinla,
    // kayit.get() is asked instead of durum, which belongs to the render that made this callback
    // and may be out of date when the answer comes.
    onHikayeDegisti: (item) => {
      // Words that came during the request keep the editor open.
      if (item && ondeMi() && !eksikMi(kayit.get())) linkHikayem({ item }).onPress();
    },
  });
  // Saves first, because the preview page should show the present words. istendiMi makes a failure
  // known to the writer. The page opens if the save succeeded and this screen is still in front.
  const onizleBasildi = async () => {
    const oldu = await kayit.kaydet({ istendiMi: true });
    if (oldu && ondeMi()) linkBolum({ item: bolum as HikayeBolumLinki }).onPress();
  };
  // The buttons have separate conditions: preview needs a chapter object to link to, publishing
  // just the id.
  return (
    <>
      {!!bolum?.id && (
        <Onizle
          size="small"
          variant="cizgi"
          accessTitle={onizle}
          Ikon={darMi ? IkonMtGozBos : undefined}
          onPress={() => void onizleBasildi()}
        >
          {onizle}
        </Onizle>
      )}
      {!!id && (
        <Buton
          size="small"
          variant="mavi"
          loading={yayin.loading}
          disabled={giden === 'guncelleme' || yayin.loading}
          onPress={yayin.onPress}
        >
          {yayin.title}
        </Buton>
      )}
    </>
  );
}

export function BolumUstMenu(p: Props) {
  const { durum, kayit } = p;
  const m = useCeviri('bolumler').hikayeBolumEkle;
  // An automatic save has giden 'taslak' and does not lock the button; a requested update does.
  const kaydediliyor = durum.giden === 'guncelleme';
  return (
    <UstMenu
      altCizgi
      baslik={<Baslik durum={durum} sayfaBasligi={p.sayfaBasligi} />}
      sagButon={
        <Kap className="flex-row items-center gap-2 mr-4">
          {derlemeBilgileri.beta && (
            <ButonIkon size="small" variant="cizgi" Ikon={IkonMtKod} onPress={p.debugAcKapat} />
          )}
          {durum.yayindaMi ? (
            <Buton
              size="small"
              variant={kaydediliyor ? 'gri' : undefined}
              loading={kaydediliyor}
              disabled={kaydediliyor}
              onPress={p.guncelle}
            >
              {durum.id ? m.guncelle : m.paylas}
            </Buton>
          ) : (
            <TaslakButonlari durum={durum} kayit={kayit} />
          )}
        </Kap>
      }
    />
  );
}
