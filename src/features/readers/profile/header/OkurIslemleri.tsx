/*
 * Puts together the row of actions beside the picture in a profile's header, according to who is
 * looking. `OkurIslemleri` decides whether there is a row and whether the statistics button
 * belongs in it, while sharing is offered whenever the row is drawn. `AnaIslem` fills the last
 * place with a placeholder, the edit menu, or the message and follow buttons. Both ask
 * `useBenMiyim` about the same `okur`, so the share button and the last place follow the same
 * answer.
 */
import { useRef } from 'react';
import { useCeviri } from '../../../../lang/useCeviri';
import { useEkMetin } from '../../../../lang/useEkMetin';
import { useLinkGonderiIstatistikleri } from '../../../../links/useLinkGonderiIstatistikleri';
import { useUyeAnaYetki } from '../../../../state/useUyeBilgileri';
import { ButonIkon } from '../../../../ui/button/ButonIkon';
import { ButonYukleniyor } from '../../../../ui/button/ButonYukleniyor';
import { IkonMesajGonder, IkonMtIstatistikler } from '../../../../ui/icon/ikonlar';
import { Kap } from '../../../../ui/Kap';
import type { AcilirMenuIslemleri } from '../../../../ui/sheet/acilirMenuProps';
import { YeniMesajModal } from '../../../messages/YeniMesajModal';
import { OkurTakipButon } from '../../OkurTakipButon';
import type { ProfilOkuru } from '../profilOkuru';
import { useBenMiyim } from '../useBenMiyim';
import { OkurProfilDuzenleButon } from './OkurProfilDuzenleButon';
import { OkurProfilPaylasButon } from './OkurProfilPaylasButon';

type Props = {
  okur: ProfilOkuru;
  loading: boolean;
  /**
   * Takes away the message button only; the follow button still depends on `takipButon` alone.
   */
  engelDurumu: boolean;
  onKonuChanged: () => void;
};

/**
 * The id is that of the profile on screen, so a member with `anaYetki` asks for this reader's
 * statistics and not for their own.
 */
function Istatistikler({ okur }: { okur: ProfilOkuru }) {
  const ac = useLinkGonderiIstatistikleri();
  const ek = useEkMetin();
  return (
    <ButonIkon
      active
      Ikon={IkonMtIstatistikler}
      ikonFontSize={16}
      accessTitle={ek('gonderiIstatistikleriniz')}
      onPress={() => ac({ turu: 'uyeler', id: okur.id, baslik: ek('gonderiIstatistikleriniz') })}
    />
  );
}

function MesajButonu({ okur }: { okur: ProfilOkuru }) {
  const { mesajGonder } = useCeviri('okurlar');
  // Filled in by `YeniMesajModal`, whose sheet the button opens through it. Until then it is null
  // and the optional call does nothing.
  const menuRef = useRef<AcilirMenuIslemleri>(null);
  return (
    <>
      <ButonIkon
        active
        Ikon={IkonMesajGonder}
        ikonFontSize={18}
        accessTitle={mesajGonder}
        onPress={() => menuRef.current?.setVisible()}
      />
      <YeniMesajModal okur={okur} yeniMesajInitial="" menuRef={menuRef} />
    </>
  );
}

function AnaIslem({ okur, loading, engelDurumu, onKonuChanged }: Props) {
  const benMiyim = useBenMiyim(okur);
  // Tested before ownership, so the member's own profile shows the placeholder too while it loads.
  if (loading) return <ButonYukleniyor className="w-30" />;
  if (benMiyim) return <OkurProfilDuzenleButon okur={okur} onKonuChanged={onKonuChanged} />;
  // A record without `takipButon` gets neither button, whatever `engelDurumu` says.
  if (!okur.takipButon) return null;
  // The key makes React mount a new follow button when the profile changes, so no state of the
  // last reader is carried over to the next.
  return (
    <>
      {!engelDurumu && <MesajButonu okur={okur} />}
      <OkurTakipButon key={okur.id} okur={okur} isGeriTakipEtYazisi />
    </>
  );
}

/** What can be done from a profile's header. */
export function OkurIslemleri(props: Props) {
  const { okur } = props;
  const benMiyim = useBenMiyim(okur);
  const anaYetki = useUyeAnaYetki();
  // Nobody by this name.
  if (!okur.id && !props.loading) return null;
  // A record that is still loading may lack its id; the row is then drawn with the placeholder in
  // it.
  return (
    <Kap className="flex-1 flex-row flex-wrap justify-end items-center gap-2 pt-3">
      {(benMiyim || anaYetki) && <Istatistikler okur={okur} />}
      <OkurProfilPaylasButon okur={okur} isBen={benMiyim} />
      <AnaIslem {...props} />
    </Kap>
  );
}
