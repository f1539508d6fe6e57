import { type RefObject, useRef, useState } from 'react';
import type { Konusma, Mesaj } from '../../../api/kayit/konusma';
import { useIslemIzni } from '../../../api/useIslemIzni';
import { nu } from '../../../base/nu';
import { focusHooksInput } from '../../../base/odak';
import { KlavyeUstu } from '../../../device/klavye';
import type { MedyaTuru } from '../../../device/medyaSeciciTuru';
import { InputAltButonV2 } from '../../../forms/InputAltButonV2';
import { InputField } from '../../../forms/InputField';
import type { InputIslemleri } from '../../../forms/inputProps';
import { useTriger } from '../../../forms/useTriger';
import { useYaziTaslagi } from '../../../forms/useYaziTaslagi';
import { useCeviri } from '../../../lang/useCeviri';
import { useEkMetin } from '../../../lang/useEkMetin';
import { useMediaSelect } from '../../../media/pick/useMediaSelect';
import { useUyeId } from '../../../state/useUyeBilgileri';
import { Dugme } from '../../../ui/Dugme';
import {
  IkonAsagi,
  IkonMtEkleYuvarlakBos,
  IkonMtFotografBos,
  IkonMtGonderDolu,
  IkonMtKameraDolu,
} from '../../../ui/icon/ikonlar';
import { Kap } from '../../../ui/Kap';
import { AcilirMenu } from '../../../ui/sheet/AcilirMenu';
import { Yazi } from '../../../ui/Yazi';
import { useMesajlarSocket } from '../core/mesajlarSoketi';
import { IstekPaneli } from './IstekPaneli';
import { MesajInputYanitlaItem } from './MesajInputYanitlaItem';
import { MesajMedyaGonder } from './MesajMedyaGonder';
import { useMesajGonder } from './useMesajGonder';

const YAZIYOR_GECIKMESI = 300;
const medyaSecenekleri = {
  mediaTypes: ['videos', 'images'] as MedyaTuru[],
  allowsMultipleSelection: true,
  maxSaniye: 300,
  limit: 10,
};

type Props = {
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
  setSeciliMesaj: (mesaj?: Mesaj) => void;
};

type AlanProps = Props & { medyaSelect: ReturnType<typeof useMediaSelect> };

function MesajAlani({ konusma, yeniMesaj, inputRef, medyaSelect, ...p }: AlanProps) {
  const { seciliMesaj, setSeciliMesaj } = p;
  const izin = useIslemIzni({ islem: 'mesajResmiGonderme', isOnMountKontrol: true });
  const galeriyiAc = () => {
    if (!izin.isSorun) void medyaSelect.selectFromGallery();
    else if (izin.aksiyonBaslik) izin.setAlertModal();
  };
  const { mesajYazPlaceholder, gonderMesaj } = useCeviri('ortak');
  const ek = useEkMetin();
  const { konusmaid } = konusma;
  const uyeId = useUyeId();
  const soket = useMesajlarSocket();
  const [yazi, taslak] = useYaziTaslagi(`mesaj-${uyeId}-${konusmaid}`, yeniMesaj);
  const gonder = useMesajGonder(konusmaid, taslak);
  const [yaziyor] = useTriger(YAZIYOR_GECIKMESI);
  const islemRef = useRef<Partial<InputIslemleri> | null>(null);
  return (
    <Kap className="flex-row items-end gap-1 bg-gri rounded-6 ph-1">
      <Dugme
        className="wh-11 flex-center"
        accessTitle={ek('kamera')}
        onPress={() => void medyaSelect.selectFromCamera()}
      >
        <IkonMtKameraDolu fontSize={20} />
      </Dugme>
      <Kap className="flex-1 pv-2">
        <InputField
          cokluSatir
          value={yazi}
          placeholder={mesajYazPlaceholder}
          accessTitle={mesajYazPlaceholder}
          className="max-h-30"
          nativeScrollEnabled
          inputRef={inputRef}
          islemRef={islemRef}
          onChangeText={(yeni) => {
            taslak.yaz(yeni);
            if (yeni && !nu(konusma.diger)) yaziyor(() => soket.current.yaziyorum(konusmaid));
          }}
        />
      </Kap>
      {yazi ? (
        <Dugme
          className="wh-11 flex-center"
          accessTitle={gonderMesaj}
          onPress={() => {
            focusHooksInput(inputRef);
            void gonder(yazi, seciliMesaj);
            setSeciliMesaj(undefined);
          }}
        >
          <IkonMtGonderDolu fontSize={20} color="mavi" />
        </Dugme>
      ) : (
        <Dugme className="wh-11 flex-center" accessTitle={ek('galeri')} onPress={galeriyiAc}>
          <IkonMtFotografBos fontSize={22} />
        </Dugme>
      )}
      <AcilirMenu
        accessTitle={ek('etiketEkle')}
        icerik={({ setHiddenVisible }) => (
          <InputAltButonV2
            inScroll
            inputIslemRef={islemRef}
            onPressButton={() => setHiddenVisible()}
          />
        )}
      >
        <Kap className="wh-11 flex-center">
          <IkonMtEkleYuvarlakBos fontSize={22} />
        </Kap>
      </AcilirMenu>
    </Kap>
  );
}

/** The foot of a thread: where messages are written. */
export function MesajlarInput(p: Props) {
  const { yanitVerilemez } = useCeviri('ortak');
  const [cevaplaniyor, setCevaplaniyor] = useState(false);
  const medyaSelect = useMediaSelect(medyaSecenekleri);
  const { konusma, konusmaYok, isAsagiGitButonu, asagiGit, seciliMesaj } = p;
  if (konusmaYok) {
    return (
      <Kap className="border border-cizgi rounded-3 m-4 p-4">
        <Yazi silik fontSize={14} className="text-center">
          {yanitVerilemez}
        </Yazi>
      </Kap>
    );
  }
  if (nu(konusma.diger) && !cevaplaniyor) {
    return <IstekPaneli uye={konusma.uye ?? {}} cevapla={() => setCevaplaniyor(true)} />;
  }
  return (
    <KlavyeUstu>
      {isAsagiGitButonu && (
        <Kap className="absolute w-full items-center" style2={asagiGitYeri}>
          <Dugme className="wh-10 rounded-full bg-gri flex-center" onPress={asagiGit}>
            <IkonAsagi fontSize={16} />
          </Dugme>
        </Kap>
      )}
      {seciliMesaj && (
        <MesajInputYanitlaItem mesaj={seciliMesaj} setSeciliMesaj={p.setSeciliMesaj} />
      )}
      <Kap className="ph-3 pv-2">
        {medyaSelect.selectedMedia.length ? (
          <MesajMedyaGonder medyaSelect={medyaSelect} konusmaId={konusma.konusmaid} />
        ) : (
          <MesajAlani {...p} medyaSelect={medyaSelect} />
        )}
      </Kap>
    </KlavyeUstu>
  );
}

const asagiGitYeri = { top: -48 };
