/*
 * Shows a setting's current answer on a button that opens a menu of all its answers. A choice goes
 * through degeriKaydet under a key made from the setting's id, and useKaydedilen reads the answer
 * back under the same key. The button therefore follows the saved value rather than the record it
 * was given, and is disabled while a save is under way.
 */
import { useApiGet } from '../../api/useApiGet';
import { useNokta } from '../../api/useNokta';
import { doluOgeler } from '../../base/doluOgeler';
import { degeriKaydet, useKaydedilen } from '../../base/kaydedilen';
import { metni } from '../../base/metni';
import { nu } from '../../base/nu';
import type { Sayi } from '../../records/degerler';
import { noktalar } from '../../state/noktalar';
import { ButonWithIkon } from '../../ui/button/ButonWithIkon';
import { IkonMtAsagiYon } from '../../ui/icon/ikonlar';
import { Kap } from '../../ui/Kap';
import { AcilirMenu } from '../../ui/sheet/AcilirMenu';
import { AcilirMenuItem } from '../../ui/sheet/AcilirMenuItem';
import { AcilirMenuScroll } from '../../ui/sheet/AcilirMenuScroll';
import { Yazi } from '../../ui/Yazi';

type Yazili = string | { yazi?: string };
type Deger = { deger?: Yazili; yazi?: string; bilgi?: string; cevap?: Sayi };

/** A setting of the member, with all its answers, as the service sends it. */
export type UyeAyarKaydi = {
  id?: Sayi;
  soru?: string;
  cevap?: Sayi;
  deger?: Yazili;
  degerler?: Deger[];
};

type Props = {
  veri: UyeAyarKaydi;
  /** When the record was asked for. */
  soruldu?: number;
  className?: string;
};

const MESAJ_AYARI = 32;
/**
 * The text may be deger itself, the yazi inside deger, or the yazi beside it, tried last. The
 * optional chaining matters, as typeof null is 'object' too.
 */
const yazisi = ({ deger, yazi }: Pick<Deger, 'deger' | 'yazi'>) =>
  metni(typeof deger === 'object' ? deger?.yazi : deger) || metni(yazi);

/** The choice of one setting, saved as soon as it is made. */
export default function UyeAyar({ veri, soruldu, className }: Props) {
  const { id, soru } = veri;
  const apiGet = useApiGet();
  const anahtar = `uyeAyarDegistir ${id}`;
  const { deger: cevap, gidiyorMu } = useKaydedilen(anahtar, veri.cevap, soruldu);
  // Only the setting with this id has a dot to show; opening the menu marks it as seen.
  const [nokta, noktaGoruldu] = useNokta(
    nu(id) === MESAJ_AYARI ? noktalar.mesajAyarlar : undefined,
  );
  const degerler = doluOgeler(veri.degerler);
  // Compared as strings, so an answer of 1 matches '1'.
  const seciliMi = (deger: Deger) => String(deger.cevap) === String(cevap);
  // The record's own text serves while its answer is still the current one. If the record says 1
  // and the current answer is 2, the text comes from the entry in degerler whose cevap is 2, or
  // from the record again if there is none.
  const secili = yazisi((!seciliMi(veri) && degerler.find(seciliMi)) || veri);
  // With no text to put on the button, the setting isn't drawn at all.
  if (!secili) return null;

  const sec = (secilen: Deger) => {
    const { cevap: yeni } = secilen;
    // Only undefined is refused, so 0 is a valid answer. Choosing the current answer again sends
    // nothing.
    if (yeni === undefined || seciliMi(secilen)) return;
    // The key must be the one given to useKaydedilen above, or the button would show neither the
    // new answer nor the progress.
    void degeriKaydet(anahtar, yeni, () => apiGet('uyeAyarDegistir', { id, cevap: yeni }));
  };

  return (
    <AcilirMenu
      className={className}
      disabled={gidiyorMu}
      onOpen={noktaGoruldu}
      icerik={({ setHiddenVisible }) => (
        <AcilirMenuScroll contentClassName="ph-4 pt-2 gap-1">
          <Kap className="w-full lg:max-w-75">
            {!!soru && (
              <Yazi fb className="ph-4 pb-2">
                {soru}
              </Yazi>
            )}
            {degerler.map((deger) => {
              const title = yazisi(deger);
              return (
                <AcilirMenuItem
                  key={`${deger.cevap}`}
                  title={title}
                  bilgi={deger.bilgi}
                  active={title === secili}
                  onPress={() => sec(deger)}
                  setHiddenVisible={setHiddenVisible}
                />
              );
            })}
          </Kap>
        </AcilirMenuScroll>
      )}
    >
      <ButonWithIkon
        noPress
        active
        loading={gidiyorMu}
        nokta={nokta}
        IkonSag={IkonMtAsagiYon}
        ikonSagFontSize={16}
      >
        {secili}
      </ButonWithIkon>
    </AcilirMenu>
  );
}
