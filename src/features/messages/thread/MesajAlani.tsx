/*
 * Holds the text field of a conversation together with the buttons for camera, gallery, voice and
 * tags. What is typed goes into a draft kept under the member and the conversation, and the field
 * shows that draft. Sending reads the draft, lets go of the answered message, waits for the result
 * and puts the answered message back if it failed. In a request no typing notice goes out, and a
 * message that was sent has the missed ones asked for through kacaniSor.
 */
import { type Dispatch, type RefObject, type SetStateAction, useRef } from 'react';
import { nu } from '../../../base/nu';
import { focusHooksInput } from '../../../base/odak';
import { AlanKutusu } from '../../../forms/AlanKutusu';
import { InputAltButonV2 } from '../../../forms/InputAltButonV2';
import { InputField } from '../../../forms/InputField';
import type { InputIslemleri } from '../../../forms/inputProps';
import { useTriger } from '../../../forms/useTriger';
import { useYaziTaslagi } from '../../../forms/useYaziTaslagi';
import { useCeviri } from '../../../lang/useCeviri';
import { useEkMetin } from '../../../lang/useEkMetin';
import type { Konusma, Mesaj } from '../../../records/konusma';
import { useUyeId } from '../../../state/useUyeBilgileri';
import {
  IkonMtEkleYuvarlakBos,
  IkonMtFotografBos,
  IkonMtGonderDolu,
  IkonMtKameraDolu,
} from '../../../ui/icon/ikonlar';
import { Kap } from '../../../ui/Kap';
import { AcilirMenu } from '../../../ui/sheet/AcilirMenu';
import { kacaniSor, useMesajlarSocket } from '../core/mesajlarSoketi';
import { MesajSesGonderButon } from '../voice/MesajSesGonderButon';
import { InputIkonu } from './InputIkonu';
import { mesajTaslagiAnahtari } from './mesajTaslagi';
import { useMesajGonder } from './useMesajGonder';

const YAZIYOR_GECIKMESI = 300;

type Props = {
  konusma: Konusma;
  /**
   * Also used from here to focus the field, after a send and when the box around it is pressed.
   */
  inputRef: RefObject<unknown>;
  /** What the next message answers. */
  seciliMesaj?: Mesaj;
  /**
   * Has to take an updater function too: a failed send looks at the choice as it is by then.
   */
  setSeciliMesaj: Dispatch<SetStateAction<Mesaj | undefined>>;
  kamerayiAc: () => void;
  galeriyiAc: () => void;
  sesKaydet: () => void;
};

/** Where a message is written, and the ways to send something else. */
export function MesajAlani({ konusma, inputRef, ...p }: Props) {
  const { seciliMesaj, setSeciliMesaj } = p;
  const { mesajYazPlaceholder, gonderMesaj } = useCeviri('ortak');
  const ek = useEkMetin();
  const { konusmaid } = konusma;
  const uyeId = useUyeId();
  const soket = useMesajlarSocket();
  // The key holds both ids, so each conversation has a draft of its own, and so has each member on
  // the same device.
  const [yazi, taslak] = useYaziTaslagi(mesajTaslagiAnahtari(uyeId, konusmaid));
  // Gets the draft itself besides the text passed on each call; nothing in this component empties
  // it after a send.
  const gonder = useMesajGonder(konusmaid, taslak);
  const [yaziyor] = useTriger(YAZIYOR_GECIKMESI);
  // Links the field to the menu of tags: InputField is given it as islemRef and InputAltButonV2 as
  // inputIslemRef, so both have to get the same ref.
  const islemRef = useRef<Partial<InputIslemleri> | null>(null);
  const gonderildi = async () => {
    focusHooksInput(inputRef);
    // A second press may come before the field shows that it is empty.
    const yazilan = taslak.oku();
    // With an empty draft the press only gives the focus back.
    if (!yazilan) return;
    // Cleared before the wait, so that the next message doesn't answer the same one. The call
    // below still gets it, since seciliMesaj here is the value of this render.
    setSeciliMesaj(undefined);
    const gittiMi = await gonder(yazilan, seciliMesaj);
    // Only an empty place is filled again. If the reader was answering A, the send fails and B was
    // picked meanwhile, B stays.
    if (!gittiMi) setSeciliMesaj((secilen) => secilen ?? seciliMesaj);
    // Whoever answers takes the request: from now on it is a conversation like any other.
    else if (nu(konusma.diger)) kacaniSor();
  };
  return (
    <Kap className="flex-row items-end bg-gri rounded-6 ph-1">
      <InputIkonu
        Ikon={IkonMtKameraDolu}
        fontSize={20}
        accessTitle={ek('kamera')}
        onPress={p.kamerayiAc}
      />
      <AlanKutusu
        className="flex-1 pv-2 min-h-11 justify-center"
        odakla={() => focusHooksInput(inputRef)}
      >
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
            // The draft is written on every change, also when the field is emptied; the notice
            // below needs some text and a conversation that isn't a request.
            taslak.yaz(yeni);
            // Goes through yaziyor, which was set up with the delay of 300, and not straight to
            // the socket on each letter.
            if (yeni && !nu(konusma.diger)) yaziyor(() => soket.current.yaziyorum(konusmaid));
          }}
        />
      </AlanKutusu>
      {yazi ? (
        <InputIkonu
          Ikon={IkonMtGonderDolu}
          fontSize={20}
          color="mavi"
          accessTitle={gonderMesaj}
          onPress={() => void gonderildi()}
        />
      ) : (
        <>
          <MesajSesGonderButon onPress={p.sesKaydet} />
          <InputIkonu Ikon={IkonMtFotografBos} accessTitle={ek('galeri')} onPress={p.galeriyiAc} />
        </>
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
