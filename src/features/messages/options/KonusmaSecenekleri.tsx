/*
 * Lists the actions for one conversation: archive, mute, the members of a group or report and
 * block for a single reader, and leave or remove. The same rows serve a sheet and a page: with
 * `setHiddenVisible` they get the means to close the sheet, without it they show an arrow. The
 * work is done in `useKonusmaIslemleri`, and `fromListe` tells it whether there is a screen to go
 * back from.
 */
import { nu } from '../../../base/nu';
import { useCeviri } from '../../../lang/useCeviri';
import { useLinkDynamic } from '../../../links/useLinkDynamic';
import { useLinkOkurBildir } from '../../../links/useLinkOkurBildir';
import type { Konusma } from '../../../records/konusma';
import {
  IkonArsivBos,
  IkonArsivDolu,
  IkonMtBayrakBos,
  IkonMtBildirimlerSessizeAlBos,
  IkonMtBildirimlerSessizeAlDolu,
  IkonMtCopKutusuBos,
  IkonSag,
  IkonV3OkurBos,
} from '../../../ui/icon/ikonlar';
import { AcilirMenuApiButon } from '../../../ui/sheet/AcilirMenuApiButon';
import { AcilirMenuItem } from '../../../ui/sheet/AcilirMenuItem';
import { useOkurEngelleButon } from '../../readers/okurButonlari';
import { MesajlarSessizModal } from './MesajlarSessizModal';
import { useKonusmaIslemleri } from './useKonusmaIslemleri';

type Props = { konusma: Konusma; fromListe?: boolean; setHiddenVisible?: () => void };

/**
 * A component of its own, so that the hooks for reporting and blocking run only where there is a
 * reader with an id; a group does not mount it.
 */
function OkurSatirlari({ konusma: { uye = {} }, setHiddenVisible }: Props) {
  const { okuruSikayetEt } = useCeviri('ortak');
  const bildir = useLinkOkurBildir();
  const engelle = useOkurEngelleButon(uye);
  const satir = { setHiddenVisible, SagIkon: setHiddenVisible ? undefined : IkonSag };
  return (
    <>
      <AcilirMenuItem
        {...satir}
        kirmizi
        title={okuruSikayetEt}
        IkonR={IkonMtBayrakBos}
        onPress={() => bildir({ okurId: uye.id ?? '' })}
      />
      <AcilirMenuApiButon {...satir} config={engelle} />
    </>
  );
}

/** Everything that can be done with a conversation. */
export function KonusmaSecenekleri({ konusma, fromListe = false, setHiddenVisible }: Props) {
  const m = useCeviri('ortak');
  const link = useLinkDynamic();
  const islemler = useKonusmaIslemleri(konusma, fromListe);
  const { konusmaid, grup } = konusma;
  // The flag can be the string '0', which is truthy in JavaScript, so it is made a number first:
  // '0' gives false, '1' gives true.
  const arsivdeMi = !!nu(konusma.arsiv);
  const grupMu = !!nu(konusma.isGrup);
  // The row that opens the durations takes only `SagIkon` from this, because the options have to
  // stay open until a duration is accepted.
  const satir = { setHiddenVisible, SagIkon: setHiddenVisible ? undefined : IkonSag };
  // Unmuting is one press, while muting goes through a second sheet that asks for how long. For
  // the members, `link` is called during the render and returns the press handler; it also takes
  // the conversation along.
  return (
    <>
      <AcilirMenuItem
        {...satir}
        title={arsivdeMi ? m.arsivdenCikar : m.arsivle}
        IkonR={arsivdeMi ? IkonArsivDolu : IkonArsivBos}
        ikonFontSize={16}
        onPress={() => void islemler.arsivle()}
      />
      {nu(konusma.isSessiz) ? (
        <AcilirMenuItem
          {...satir}
          title={m.sessizdenCikar}
          IkonR={IkonMtBildirimlerSessizeAlDolu}
          onPress={() => void islemler.sesiAc()}
        />
      ) : (
        <MesajlarSessizModal {...islemler} setHiddenVisible={setHiddenVisible}>
          <AcilirMenuItem
            title={m.bildirimleriSessizeAl}
            IkonR={IkonMtBildirimlerSessizeAlBos}
            SagIkon={satir.SagIkon}
          />
        </MesajlarSessizModal>
      )}
      {grupMu ? (
        <AcilirMenuItem
          {...satir}
          title={m.uyeler}
          bilgi={grup?.uyeler}
          bilgiTekSatir
          IkonR={IkonV3OkurBos}
          ikonFontSize={22}
          onPress={link('mesajlar/[id]/uyeler', { id: konusmaid }, { konusma })}
        />
      ) : (
        !!konusma.uye?.id && <OkurSatirlari konusma={konusma} setHiddenVisible={setHiddenVisible} />
      )}
      <AcilirMenuItem
        {...satir}
        kirmizi
        title={grupMu ? m.gruptanCik : m.konusmayiKaldir}
        IkonR={IkonMtCopKutusuBos}
        onPress={islemler.kaldir}
      />
    </>
  );
}
