/*
 * Opens a sheet over the thread for one message, with the reactions on top, then a preview of the
 * bubble, its time and the list of actions. Mesaj mounts it at the first long press and raises
 * acilis to open it again. The preview can be swiped to answer just like the row in the thread.
 * Most actions hand over to the thread's own state; only withdrawing a message talks to the
 * service from here, and then updates this device and the other side.
 */
import { type RefObject, useEffect, useRef } from 'react';
import { useIstekPost } from '../../../api/useIstekPost';
import { derlemeBilgileri } from '../../../base/config/derlemeBilgileri';
import { gidenIslem, gidenVarMi } from '../../../base/gidenIslem';
import { useCeviri } from '../../../lang/useCeviri';
import type { ListeDuzenleIslemleri } from '../../../lists/useListeDuzenle';
import type { Mesaj } from '../../../records/konusma';
import { useUyeAnaYetki } from '../../../state/useUyeBilgileri';
import { useYukseklik } from '../../../style/useWindowSizes';
import { Dugme } from '../../../ui/Dugme';
import {
  IkonMtCevapla,
  IkonMtCopKutusuBos,
  IkonMtGeriAl,
  IkonMtKopyalaBos,
} from '../../../ui/icon/ikonlar';
import { Kap } from '../../../ui/Kap';
import { AcilirMenu } from '../../../ui/sheet/AcilirMenu';
import { AcilirMenuItem } from '../../../ui/sheet/AcilirMenuItem';
import { AcilirMenuScroll } from '../../../ui/sheet/AcilirMenuScroll';
import type { AcilirMenuIslemleri } from '../../../ui/sheet/acilirMenuProps';
import { Zaman } from '../../../ui/time/Zaman';
import { useYaziKopyala } from '../../../ui/useYaziKopyala';
import { Yazi } from '../../../ui/Yazi';
import { useMesajlarSocket } from '../core/mesajlarSoketi';
import { useSetMesajDegisim } from '../core/useMesajDegisim';
import { Balon } from './Balon';
import { MesajEmojile } from './MesajEmojile';
import { MesajSwipe } from './MesajSwipe';
import { MesajSwipeAlani } from './MesajSwipeAlani';
import type { useMesajEmojile } from './useMesajEmojile';

/**
 * What the thread lends to its messages. One set serves all rows, so nothing in it may belong to a
 * single message.
 */
export type MesajIslemleri = {
  setSeciliMesaj: (mesaj?: Mesaj) => void;
  /**
   * Empty while no list is mounted, hence the optional calls below.
   */
  duzenleRef: RefObject<ListeDuzenleIslemleri | null>;
  emojile: ReturnType<typeof useMesajEmojile>;
};

type Props = MesajIslemleri & {
  mesaj: Mesaj;
  baskasininMi: boolean;
  /** Photos stay covered here as well. */
  gizliMi: boolean;
  /** Each new number opens the sheet. */
  acilis: number;
};

function IslemSatirlari({ mesaj, baskasininMi, kapat, ...p }: Props & { kapat: () => void }) {
  const { mesajIslemler: m } = useCeviri('ortak');
  const anaYetki = useUyeAnaYetki();
  const kopyala = useYaziKopyala();
  const istekPost = useIstekPost();
  const soket = useMesajlarSocket();
  const mesajDegisti = useSetMesajDegisim();
  const { id, konusmaid } = mesaj;
  // One key for each message, such as "mesajGeriAl 42", so withdrawing one doesn't hold up
  // another.
  const anahtar = `mesajGeriAl ${id}`;
  const geriAl = async () => {
    const { bilgi } = await istekPost('v2/mesajlar/mesaj-geri-al', { mesajId: id });
    // The service decides first. Without its answer nothing is marked and nobody is told, and the
    // message stays as it was.
    if (!bilgi) return;
    // The row in Mesaj draws nothing once silindi is set on its record.
    mesajDegisti({ id, silindi: 1 });
    // Comes last, so that the socket only reports what the service has accepted.
    soket.current.sildim(konusmaid, id);
  };
  // Copying is offered for text alone, and withdrawing only for the member's own messages. The id
  // is shown to those with anaYetki and in beta builds.
  return (
    <Kap className="bg-ana rounded-3 w-60 overflow-hidden">
      {(anaYetki || derlemeBilgileri.beta) && (
        <AcilirMenuItem
          title={m.idKopyala}
          bilgi={`${id}`}
          setHiddenVisible={kapat}
          onPress={() => kopyala(id)}
        />
      )}
      {mesaj.turu === 'yazi' && (
        <AcilirMenuItem
          title={m.kopyala}
          SagIkon={IkonMtKopyalaBos}
          setHiddenVisible={kapat}
          onPress={() => kopyala(mesaj.mesaj)}
        />
      )}
      <AcilirMenuItem
        title={m.yanitla}
        SagIkon={IkonMtCevapla}
        setHiddenVisible={kapat}
        onPress={() => p.setSeciliMesaj(mesaj)}
      />
      <AcilirMenuItem
        title={m.benimIcinSil}
        SagIkon={IkonMtCopKutusuBos}
        setHiddenVisible={kapat}
        onPress={() => {
          // Nothing is deleted yet: this turns on the edit mode of the list with this message
          // picked, and the reader goes on from there.
          p.duzenleRef.current?.setDuzenleModu(true);
          p.duzenleRef.current?.setSecililer([id]);
        }}
      />
      {!baskasininMi && (
        <AcilirMenuItem
          kirmizi
          title={m.gonderimiGeriAl}
          bilgi={m.gonderimiGeriAlBilgi}
          SagIkon={IkonMtGeriAl}
          setHiddenVisible={kapat}
          onPress={() => {
            // A second press while the first is still on its way is dropped, so the request isn't
            // posted twice.
            if (!gidenVarMi(anahtar)) void gidenIslem(anahtar, true, geriAl);
          }}
        />
      )}
    </Kap>
  );
}

const tamEn = { width: '100%' } as const;
const YAZI_BOYU = 120;
const MEDYA_BOYU = 168;
/** What the actions take of the window, and what is left free above them. */
const KALANI = 500;
/**
 * Keeps a strip of the message visible in a low window, where the height less KALANI gets tiny or
 * negative.
 */
const EN_AZ = 64;

/** What can be done with one message. */
export function MesajIslemler(p: Props) {
  const { mesaj, baskasininMi, gizliMi, acilis, setSeciliMesaj } = p;
  const boyu = mesaj.turu === 'yazi' ? YAZI_BOYU : MEDYA_BOYU;
  // The preview gives way before the actions do. For a text, a window of 800 leaves 300 and the
  // cap of 120 holds; 600 leaves 100, which is used; 520 leaves 20, which is raised to 64.
  const maxHeight = Math.min(boyu, Math.max(EN_AZ, useYukseklik() - KALANI));
  const menuRef = useRef<AcilirMenuIslemleri>(null);
  // Runs after mounting too, so the long press that mounted the sheet also opens it. Drawing again
  // with the same number doesn't reopen a sheet that the reader has closed.
  useEffect(() => {
    if (acilis) menuRef.current?.setVisible();
  }, [acilis]);
  return (
    <AcilirMenu
      baskinBg
      renkTuru="transparent"
      islemRef={menuRef}
      icerik={({ setHiddenVisible }) => {
        // The outer button fills the sheet, so a press beside the actions closes it. The preview
        // takes no touches itself: links, players and covers in it stay still, and a long text is
        // cut at maxHeight.
        return (
          <AcilirMenuScroll>
            <Dugme
              noAccess
              className="items-center gap-3 ph-4 pt-2"
              onPress={() => setHiddenVisible()}
            >
              <MesajEmojile mesaj={mesaj} onChange={setHiddenVisible} />
              <MesajSwipeAlani style={tamEn}>
                <MesajSwipe
                  solMu={baskasininMi}
                  disabled={false}
                  onYanitla={() => {
                    // Unlike in the thread, a swipe here has a sheet to put away as well, or it
                    // would stay over the field where the answer is written.
                    setHiddenVisible();
                    setSeciliMesaj(mesaj);
                  }}
                >
                  <Kap className={`w-full ${baskasininMi ? 'items-start' : 'items-end'}`}>
                    {baskasininMi && (
                      <Yazi tekSatir fontSize={12} color="beyaz-gunduz" className="pb-1">
                        {mesaj.uye.adi}
                      </Yazi>
                    )}
                    <Kap
                      className="max-w-yuzde-70 overflow-hidden pointer-events-none"
                      style2={{ maxHeight }}
                    >
                      <Balon onizleme mesaj={mesaj} baskasininMi={baskasininMi} gizliMi={gizliMi} />
                    </Kap>
                  </Kap>
                </MesajSwipe>
              </MesajSwipeAlani>
              <Zaman tarihSaat={mesaj.tarihsaat} fontSize={12} color="beyaz-gunduz" />
              <IslemSatirlari {...p} kapat={setHiddenVisible} />
            </Dugme>
          </AcilirMenuScroll>
        );
      }}
    />
  );
}
