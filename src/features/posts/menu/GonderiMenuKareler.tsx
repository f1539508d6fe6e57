/*
 * Draws four square buttons for a post, two to a row: share outside, copy the link, take a
 * screenshot and send as a message. They work from the post's id alone, so they can be drawn
 * before the menu's data arrives. Each one also passes the post to etkilesimEkle under its own
 * turu. The share and message buttons sit inside components that take the press themselves, which
 * is why their inner squares have noPress.
 */
import { platformBilgileri } from '../../../base/config/platformBilgileri';
import { useCeviri } from '../../../lang/useCeviri';
import { useEkMetin } from '../../../lang/useEkMetin';
import { gonderi_site_link } from '../../../links/routes/gonderi_site_link';
import { useLinkGonderiEkranAl } from '../../../links/useLinkGonderiEkranAl';
import type { Gonderi } from '../../../records/gonderi';
import { DisaridaPaylas } from '../../../ui/button/DisaridaPaylas';
import { IkonKamera, IkonLink, IkonMesajGonder } from '../../../ui/icon/ikonlar';
import { IkonDisaridaPaylas } from '../../../ui/icon/platformIkonlari';
import { Kap } from '../../../ui/Kap';
import { AcilirMenuKareButon } from '../../../ui/sheet/AcilirMenuKareButon';
import { useYaziKopyala } from '../../../ui/useYaziKopyala';
import { YeniMesajAraVeSecModal } from '../../messages/YeniMesajAraVeSecModal';
import { useGonderiEtkilesimEkle } from '../reports/useGonderiEtkilesimEkle';

type Props = { gonderi: Gonderi; setHiddenVisible: () => void };

// The sheet must have left the picture.
const EKRAN_BEKLEMESI = platformBilgileri.androidP ? 600 : 200;

/** What can be done with any post, without asking the service. */
export function GonderiMenuKareler({ gonderi, setHiddenVisible }: Props) {
  const m = useCeviri('ortak');
  const ek = useEkMetin();
  const kopyala = useYaziKopyala();
  const ekranAl = useLinkGonderiEkranAl();
  const etkilesimEkle = useGonderiEtkilesimEkle();
  const { id } = gonderi;
  // One link serves both sharing and copying, so the two can't drift apart. The message button
  // doesn't use it: it starts the message with the id after a hash sign, so post 12 gives #12.
  const link = gonderi_site_link({ gonderiId: id });
  return (
    <>
      <Kap className="flex-row gap-2">
        <DisaridaPaylas
          className="flex-1 flex-row"
          link={link}
          onOpen={() => {
            // The inner square has noPress and is given no setHiddenVisible, so the sheet has to
            // be dismissed here, as soon as sharing opens.
            setHiddenVisible();
            etkilesimEkle({ gonderi, turu: 'disaridaPaylas' });
          }}
        >
          <AcilirMenuKareButon noPress title={m.disaridaPaylas} IkonR={IkonDisaridaPaylas} />
        </DisaridaPaylas>
        <Kap className="flex-1 flex-row">
          <AcilirMenuKareButon
            title={m.baglantiKopyala}
            IkonR={IkonLink}
            onPress={() => {
              // Copying comes first and depends on nothing else; the interaction is noted after
              // it.
              kopyala(link, ek('baglantiKopyalandi'));
              etkilesimEkle({ gonderi, turu: 'baglantiKopyala' });
            }}
            setHiddenVisible={setHiddenVisible}
          />
        </Kap>
      </Kap>
      <Kap className="flex-row gap-2">
        <Kap className="flex-1 flex-row">
          <AcilirMenuKareButon
            title={m.ekranGoruntusuBaslik}
            IkonR={IkonKamera}
            onPress={() => {
              // The wait starts at the press, 600 ms on Android and 200 ms elsewhere, while the
              // sheet goes away. No cleanup cancels the timer, so it still fires if this component
              // has unmounted by then. Shortening the wait risks having the sheet in the picture.
              setTimeout(() => {
                etkilesimEkle({ gonderi, turu: 'ekranGoruntusu' });
                ekranAl({ islemid: id });
              }, EKRAN_BEKLEMESI);
            }}
            setHiddenVisible={setHiddenVisible}
          />
        </Kap>
        <YeniMesajAraVeSecModal
          className="flex-1 flex-row"
          yeniMesajInitial={`#${id}`}
          onSecildi={() => etkilesimEkle({ gonderi, turu: 'mesajGonder' })}
        >
          <AcilirMenuKareButon noPress title={m.mesajOlarakGonder} IkonR={IkonMesajGonder} />
        </YeniMesajAraVeSecModal>
      </Kap>
    </>
  );
}
