/*
 * Lists the picked photos and videos as small squares between a button for adding more and one for
 * sending. The list belongs to the caller: adding, removing and sending only call back, and the
 * squares follow secilenler. Each square can be looked at before it is sent, a video in its player
 * and a photo enlarged.
 */
import { useCeviri } from '../../../lang/useCeviri';
import { useEkMetin } from '../../../lang/useEkMetin';
import { useLinkResimBuyut } from '../../../links/useLinkResimBuyut';
import type { SecilenMedya } from '../../../media/pick/useMediaSelect';
import { VideoMenuPlayer } from '../../../media/video/VideoMenuPlayer';
import { ButonIkon } from '../../../ui/button/ButonIkon';
import { Dugme } from '../../../ui/Dugme';
import { IkonMtCarpi, IkonMtFotografEkleBos, IkonMtGonderDolu } from '../../../ui/icon/ikonlar';
import { Kap } from '../../../ui/Kap';
import { YazarResmi } from '../../../ui/picture/YazarResmi';
import { MesajInputBase } from './MesajInputBase';

const GEN = 60;
/**
 * The adding button has the size of the squares, so it lines up with them when they wrap.
 */
const kare = { width: GEN, height: GEN };

type Props = {
  /**
   * The uri of each is its React key, so no two may have the same one.
   */
  secilenler: SecilenMedya[];
  ekle: () => Promise<void>;
  /**
   * Takes the place in secilenler and not the uri: closing the second of three calls it with 1.
   * The places after it move down by one, so a number mustn't be kept for later.
   */
  kaldir: (sira: number) => void;
  gonder: () => Promise<void>;
  /** It is being asked which of them the service has already. */
  soruluyor: boolean;
};

/** The photos and videos that the reader has picked, before they are sent. */
export function MesajMedyaGonder({ secilenler, ekle, kaldir, gonder, soruluyor }: Props) {
  const { gonderMesaj, kapat } = useCeviri('ortak');
  const ek = useEkMetin();
  const buyut = useLinkResimBuyut();
  // The closing button is drawn after the photo or player, which puts it on top in the corner. It
  // is small, so hitSlop widens what can be touched.
  return (
    <MesajInputBase bg="bg-gri" className="flex-wrap gap-2 rounded-4 p-2">
      <Dugme
        className="flex-center rounded-2 bg-button-hover"
        style2={kare}
        accessTitle={ek('galeri')}
        onPress={() => void ekle()}
      >
        <IkonMtFotografEkleBos fontSize={30} silik />
      </Dugme>
      {secilenler.map(({ uri, type }, sira) => (
        <Kap key={uri} className="flex-center rounded-2 overflow-hidden" style2={kare}>
          {type === 'videos' ? (
            <VideoMenuPlayer kontrolleriGoster item={{ video: uri }} width={GEN} />
          ) : (
            <Dugme onPress={buyut({ resim: uri, turu: 'mesajlar' })}>
              <YazarResmi r={uri} w={GEN} />
            </Dugme>
          )}
          <Dugme
            className="absolute top right wh-6 rounded-full bg-siyah-gunduz flex-center"
            hitSlop={6}
            accessTitle={kapat}
            onPress={() => kaldir(sira)}
          >
            <IkonMtCarpi fontSize={12} color="beyaz-gunduz" />
          </Dugme>
        </Kap>
      ))}
      <Kap className="flex-1 min-w-12 items-end">
        <ButonIkon
          variant="mavi"
          Ikon={IkonMtGonderDolu}
          ikonFontSize={20}
          accessTitle={gonderMesaj}
          loading={soruluyor}
          onPress={() => void gonder()}
        />
      </Kap>
    </MesajInputBase>
  );
}
