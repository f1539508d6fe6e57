/*
 * Gathers the ways a reader can act on content: a two-state like button, copy and share buttons, a
 * cover that tells one tap from two, and a list whose rows can be selected. Each of the three
 * helper components keeps its own hooks, so a state change in one does not rerender the others.
 * Eylemler places them and supplies the copy handler.
 */
import { useListeDuzenle } from '../lists/useListeDuzenle';
import { KitapResmi } from '../media/KitapResmi';
import { useMesaj } from '../state/message/useMesaj';
import { ButonWithIkon } from '../ui/button/ButonWithIkon';
import { DisaridaPaylas } from '../ui/button/DisaridaPaylas';
import { durumToButonProps, useDurumToButon } from '../ui/button/durumButonu';
import { useButonToProps } from '../ui/button/useButonToProps';
import { Dugme } from '../ui/Dugme';
import { GradientOverlay } from '../ui/GradientOverlay';
import { AnimatedView } from '../ui/hamGorunumler';
import { IkonMtBegenBos, IkonMtBegenDolu, IkonMtKaydetBos } from '../ui/icon/ikonlar';
import { IkonDisaridaPaylas } from '../ui/icon/platformIkonlari';
import { Kap } from '../ui/Kap';
import { resimCek } from '../ui/picture/resimAdresleri';
import { AcilirMenuItem } from '../ui/sheet/AcilirMenuItem';
import { AcilirMenuScroll } from '../ui/sheet/AcilirMenuScroll';
import { useAnimasyon } from '../ui/useAnimasyon';
import { useCiftPress } from '../ui/useCiftPress';
import { useYaziKopyala } from '../ui/useYaziKopyala';
import { Yazi } from '../ui/Yazi';

export const baslik = 'Actions';

const KAPAK = resimCek('/resimler/kitaplar/1.svg');
const kitaplar = ['Kuyucaklı Yusuf', 'İçimizdeki Şeytan', 'Değirmen', 'Ses'];
/**
 * The two faces of one toggle, built once at module load. This one carries a message for the
 * press, while begendi carries a question to confirm, so liking is direct and taking the like back
 * asks first.
 */
const begenmedi = durumToButonProps({
  baslik: 'Beğen',
  IkonR: IkonMtBegenBos,
  onPressMesaj: 'Beğendiniz',
});
const begendi = durumToButonProps({
  baslik: 'Beğendin',
  IkonR: IkonMtBegenDolu,
  onPressOnayYazisi: 'Beğeniniz geri alınsın mı?',
});

function Begen() {
  const buton = useDurumToButon({
    bir: begenmedi,
    iki: begendi,
    url: 'kitapBegen?id=1',
    durum: false,
  });
  const props = useButonToProps({ buton });
  // This return must stay below both hooks, since React needs the same hooks in the same order on
  // each render. While hataVarMi is truthy the button is absent from the row.
  if (props.hataVarMi) return null;
  return (
    <ButonWithIkon
      variant={props.active ? 'mavi' : 'cizgi'}
      Ikon={props.IkonR}
      loading={props.loading}
      onPress={props.onPress}
    >
      {props.title}
    </ButonWithIkon>
  );
}

function CiftDokunma() {
  const { buyut, style } = useAnimasyon();
  const { mesajBilgi } = useMesaj();
  // One tap shows the toast 'Tek'; two taps run buyut, which comes from the same useAnimasyon call
  // as the style on the heart. Taking style from another call would leave the heart still.
  const basildi = useCiftPress({
    onTekTiklandi: () => mesajBilgi('Tek'),
    onCiftTiklandi: buyut,
  });
  // The gradient lies over the whole cover, so pointer-events-none keeps it from becoming the
  // target of the touch.
  return (
    <Dugme onPress={basildi}>
      <Kap>
        <KitapResmi r={KAPAK} w={120} alt="Kuyucaklı Yusuf" />
        <GradientOverlay
          bottom={60}
          topLeft={40}
          className="absolute left top wh-full z-index-1 pointer-events-none flex-center"
        >
          <AnimatedView style={style}>
            <IkonMtBegenDolu fontSize={40} color="beyaz-gunduz" />
          </AnimatedView>
        </GradientOverlay>
      </Kap>
    </Dugme>
  );
}

function Duzenlenir() {
  // With four books and maxSecili at 3, the limit can be reached by hand. renderItem is called as
  // a plain function rather than mounted as a component, so the key sits on the surrounding Kap.
  // The book's name serves as both key and id, which requires the names to differ.
  const { butonlar, renderItem: Satir } = useListeDuzenle({
    isActive: true,
    maxSecili: 3,
    xIcerigiBaslik: 'kitabı',
    noIcerikBaslik: 'kitap',
    // The item runs secililerBosalt and nothing else; kitaplar is a constant, so the four rows
    // remain.
    islemler: ({ setHiddenVisible, secililerBosalt }) => (
      <AcilirMenuScroll contentClassName="ph-4">
        <AcilirMenuItem
          kirmizi
          title="Raftan kaldır"
          onPress={secililerBosalt}
          setHiddenVisible={setHiddenVisible}
        />
      </AcilirMenuScroll>
    ),
  });
  return (
    <Kap>
      <Kap className="flex-row justify-end">{butonlar}</Kap>
      {kitaplar.map((ad) => (
        <Kap key={ad}>{Satir({ id: ad, children: <Yazi className="p-3">{ad}</Yazi> })}</Kap>
      ))}
    </Kap>
  );
}

export default function Eylemler() {
  const kopyala = useYaziKopyala();
  return (
    <>
      <Kap className="flex-row flex-wrap items-center gap-2">
        <Begen />
        <ButonWithIkon variant="cizgi" Ikon={IkonMtKaydetBos} onPress={() => kopyala('Lirevo')}>
          Kopyala
        </ButonWithIkon>
        <DisaridaPaylas link="/okurlar">
          <ButonWithIkon variant="cizgi" Ikon={IkonDisaridaPaylas}>
            Paylaş
          </ButonWithIkon>
        </DisaridaPaylas>
      </Kap>
      <Kap className="flex-row gap-4">
        <CiftDokunma />
      </Kap>
      <Duzenlenir />
    </>
  );
}
