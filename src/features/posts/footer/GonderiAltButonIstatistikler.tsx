/*
 * Puts a statistics button with the view count under a post, but only when the record's
 * istatistikButonu calls for one. The outer component makes that decision; the inner one holds the
 * hooks and renders the shared row button. A press either opens the statistics or explains why
 * they stay closed.
 */
import { memo } from 'react';
import { nu } from '../../../base/nu';
import { useCeviri } from '../../../lang/useCeviri';
import { useLinkGonderiIstatistikleri } from '../../../links/useLinkGonderiIstatistikleri';
import type { Gonderi } from '../../../records/gonderi';
import { useSetAlertModal } from '../../../state/message/useSetAlertModal';
import { IkonMtIstatistiklerInce } from '../../../ui/icon/ikonlar';
import type { GonderiStyle, UxTuru } from '../gonderiStyleBul';
import { GonderiAltButonSade } from './GonderiAltButonSade';

type Props = { gonderi: Gonderi; butonDisable: boolean; uxTuru: UxTuru; styles: GonderiStyle };

function IstatistikButonu({ gonderi, butonDisable, uxTuru, styles }: Props) {
  const m = useCeviri('ortak');
  const istatistikleriAc = useLinkGonderiIstatistikleri();
  const setAlertModal = useSetAlertModal();
  const { gosterimSayisi, istatistikButonuDetaylar } = gonderi;
  return (
    <GonderiAltButonSade
      IkonR={IkonMtIstatistiklerInce}
      ikonFontSize={styles.altIkonlar.istatistikler}
      title={m.gonderiIstatistikleri}
      sayi={gosterimSayisi}
      disabled={butonDisable}
      onPress={() => {
        // Decided at the press, not at render: without istatistikButonuDetaylar the button looks
        // and reacts the same, but leads to a message instead of the statistics.
        if (nu(istatistikButonuDetaylar)) {
          istatistikleriAc({ gonderi, turu: 'islemler', baslik: m.gonderiIstatistikleri });
        } else {
          setAlertModal({ baslik: m.istatistikler, bilgi: m.istatistiklerSadeceGonderiSahibi });
        }
      }}
      styles={styles}
      uxTuru={uxTuru}
    />
  );
}

/**
 * The check stands outside IstatistikButonu, so posts without the button run none of its hooks.
 */
const GonderiAltButonIstatistiklerHam = (p: Props) =>
  nu(p.gonderi.istatistikButonu) ? <IstatistikButonu {...p} /> : null;

/** How often a post was seen. */
export const GonderiAltButonIstatistikler = memo(GonderiAltButonIstatistiklerHam);
