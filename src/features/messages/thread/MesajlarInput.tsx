/*
 * Decides what stands at the foot of a thread and wires it to the media picker. One state wins at
 * a time, in the order of the returns: a closed conversation, an unanswered request, recording,
 * picked media, a recording that failed to go, and last the text field. The outer component only
 * hides or shows all this, so that hiding doesn't lose the state within.
 */
import { type Dispatch, type RefObject, type SetStateAction, useEffect, useState } from 'react';
import { useIslemIzni } from '../../../api/useIslemIzni';
import { nu } from '../../../base/nu';
import { blurHooksInput } from '../../../base/odak';
import { KlavyeUstu } from '../../../device/input/klavye';
import type { MedyaTuru } from '../../../device/picture/medyaSeciciTuru';
import { useCeviri } from '../../../lang/useCeviri';
import { useSayfa } from '../../../links/page/useSayfa';
import { useMediaSelect } from '../../../media/pick/useMediaSelect';
import type { Konusma, Mesaj } from '../../../records/konusma';
import { useUyeId } from '../../../state/useUyeBilgileri';
import { Dugme } from '../../../ui/Dugme';
import { IkonAsagi } from '../../../ui/icon/ikonlar';
import { Kap } from '../../../ui/Kap';
import { Yazi } from '../../../ui/Yazi';
import { MesajSesGonder } from '../voice/MesajSesGonder';
import { MesajSesYeniden } from '../voice/MesajSesYeniden';
import { IstekPaneli } from './IstekPaneli';
import { MesajAlani } from './MesajAlani';
import { MesajInputYanitlaItem } from './MesajInputYanitlaItem';
import { MesajMedyaGonder } from './MesajMedyaGonder';
import { getirileniYaz, mesajTaslagiAnahtari } from './mesajTaslagi';
import { useGidemeyenler } from './useGidemeyenler';

/**
 * Shared by gallery and camera, as both go through the one medyaSelect.
 */
const medyaSecenekleri = {
  mediaTypes: ['videos', 'images'] as MedyaTuru[],
  allowsMultipleSelection: true,
  maxSaniye: 300,
  limit: 10,
};

type Props = {
  /** Out of sight, with all that it holds. */
  gizli: boolean;
  konusma: Konusma;
  /** The text that the opening link brought. */
  yeniMesaj?: string;
  /** The other side can't be written to. */
  konusmaYok: boolean;
  isAsagiGitButonu: boolean;
  asagiGit: () => void;
  inputRef: RefObject<unknown>;
  /** What the next message answers. */
  seciliMesaj?: Mesaj;
  setSeciliMesaj: Dispatch<SetStateAction<Mesaj | undefined>>;
};

function MesajlarInputIc({ konusmaYok, isAsagiGitButonu, asagiGit, yeniMesaj, ...p }: Props) {
  const { yanitVerilemez } = useCeviri('ortak');
  const [cevaplaniyor, setCevaplaniyor] = useState(false);
  const [sesModu, setSesModu] = useState(false);
  const izin = useIslemIzni({ islem: 'mesajResmiGonderme', isOnMountKontrol: true });
  const { konusma, seciliMesaj, setSeciliMesaj } = p;
  const { konusmaid } = konusma;
  // Carries the conversation id, so that each conversation has a camera place of its own.
  const kameraYeri = `mesaj ${konusmaid}`;
  const medyaSelect = useMediaSelect({ ...medyaSecenekleri, kameraYeri });
  const gidemeyenler = useGidemeyenler(konusma, medyaSelect);
  const { gidemeyenSes } = gidemeyenler;
  const uyeId = useUyeId();
  // Puts the brought text into the draft of this member and conversation. It runs again only when
  // one of the three changes, so an ordinary redraw doesn't write over what has been typed since.
  // An empty text leaves the draft alone.
  useEffect(() => {
    if (yeniMesaj) getirileniYaz(mesajTaslagiAnahtari(uyeId, konusmaid), yeniMesaj);
  }, [uyeId, konusmaid, yeniMesaj]);
  const sayfa = useSayfa();
  // The thread can stay mounted while another page is shown; the field must not keep the focus and
  // the keyboard there.
  useEffect(() => {
    if (sayfa !== 'mesajlar/[id]') blurHooksInput(p.inputRef);
  }, [sayfa, p.inputRef]);
  const galeriyiAc = () => {
    if (!izin.isSorun) void medyaSelect.selectFromGallery();
    else izin.setAlertModal();
  };
  // The returns start only here because React needs the same hooks in the same order at every
  // drawing: a hook added below would be skipped in some states.
  if (konusmaYok) {
    return (
      <Kap className="border border-cizgi rounded-3 mt-4 mb-4 ml-4 mr-4 p-4">
        <Yazi silik fontSize={14} className="text-center">
          {yanitVerilemez}
        </Yazi>
      </Kap>
    );
  }
  // The choice to answer is kept in this component alone, so a new mount shows the panel again for
  // as long as diger is set.
  if (nu(konusma.diger) && !cevaplaniyor) {
    return <IstekPaneli uye={konusma.uye ?? {}} cevapla={() => setCevaplaniyor(true)} />;
  }
  // Comes before the media: with photos picked and sesModu on, the recorder is shown, and the
  // photos appear once it is switched off.
  if (sesModu) {
    return (
      <KlavyeUstu>
        <MesajSesGonder konusmaId={konusmaid} setSesModu={setSesModu} />
      </KlavyeUstu>
    );
  }
  if (gidemeyenler.secilenler.length) {
    return (
      <KlavyeUstu>
        <MesajMedyaGonder {...gidemeyenler} ekle={medyaSelect.addMedia} />
      </KlavyeUstu>
    );
  }
  // The key gives each failed recording a component of its own: when one is done with and the next
  // takes its place, no state carries over.
  if (gidemeyenSes) {
    return (
      <KlavyeUstu>
        <MesajSesYeniden
          key={gidemeyenSes.id}
          konusmaId={konusmaid}
          mesaj={gidemeyenSes}
          ulasanlariSor={gidemeyenler.ulasanlariSor}
        />
      </KlavyeUstu>
    );
  }
  // The button is placed absolutely with a negative top, so it floats over the messages and its
  // coming and going doesn't change the height of the foot.
  return (
    <KlavyeUstu>
      {isAsagiGitButonu && (
        <Kap className="absolute w-full items-center" style2={asagiGitYeri}>
          <Dugme className="wh-10 rounded-full bg-gri flex-center" onPress={asagiGit}>
            <IkonAsagi fontSize={16} />
          </Dugme>
        </Kap>
      )}
      {seciliMesaj && <MesajInputYanitlaItem mesaj={seciliMesaj} setSeciliMesaj={setSeciliMesaj} />}
      <Kap className="ph-3 pv-2">
        <MesajAlani
          {...p}
          kamerayiAc={() => void medyaSelect.selectFromCamera()}
          galeriyiAc={galeriyiAc}
          sesKaydet={() => setSesModu(true)}
        />
      </Kap>
    </KlavyeUstu>
  );
}

/** The foot of a thread: where messages are written, recorded and picked. */
export const MesajlarInput = (p: Props) => (
  <Kap style2={p.gizli ? gorunmez : undefined}>
    <MesajlarInputIc {...p} />
  </Kap>
);

/**
 * Both styles stand below their users, which works because they are read only when drawing, after
 * the module has run.
 */
const gorunmez = { display: 'none' };
const asagiGitYeri = { top: -48 };
