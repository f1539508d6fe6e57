/*
 * Shows a reader's name with its badges, and below it the username with a few labels. Each of the
 * two has its own placeholder, used while loading and just as long as that name is unknown, so a
 * profile opened with partial data shows what it has at once. The labels wait until loading has
 * ended. Pressing the username copies it in the same form as it is shown.
 */
import { kadiYazisi } from '../../../../base/kadiYazisi';
import { nu } from '../../../../base/nu';
import { useCeviri } from '../../../../lang/useCeviri';
import { Dugme } from '../../../../ui/Dugme';
import { OkurOnayIkons } from '../../../../ui/icon/OkurOnayIkons';
import { Kap } from '../../../../ui/Kap';
import { Label } from '../../../../ui/page/Label';
import { YaziYukleniyor } from '../../../../ui/page/YaziYukleniyor';
import { useYaziKopyala } from '../../../../ui/useYaziKopyala';
import { Yazi } from '../../../../ui/Yazi';
import { CokluHesapUstMenu } from '../../../settings/CokluHesapUstMenu';
import type { ProfilOkuru } from '../profilOkuru';
import { useBenMiyim } from '../useBenMiyim';
import { OkurTuru } from './OkurTuru';
import { OkurUstOkurluk } from './OkurUstOkurluk';

type Props = {
  okur: ProfilOkuru;
  /**
   * With `adi` known and `kadi` missing, a loading profile shows the name above a placeholder.
   */
  loading: boolean;
  /**
   * Adds `OkurUstOkurluk` to the labels, once loading has ended.
   */
  tamMi: boolean;
  /**
   * Turns the name into the account menu, provided that the profile is also the viewer's own; on
   * another reader's profile it stays plain text.
   */
  isHesapSekmesi: boolean;
};

/** A reader's names, and what kind of reader they are. */
export function OkurAdi({ okur, loading, tamMi, isHesapSekmesi }: Props) {
  const { kullaniciAdiKopyalandi, seniTakipEdiyor } = useCeviri('okurlar');
  const kopyala = useYaziKopyala();
  const benMiyim = useBenMiyim(okur);
  const { adi, kadi } = okur;
  return (
    <Kap>
      {loading && !adi ? (
        <YaziYukleniyor fontSize={20} className="w-36" />
      ) : (
        <Kap className="flex-row items-center">
          {isHesapSekmesi && benMiyim ? (
            <CokluHesapUstMenu fromProfil baslik={adi} fontSize={20} />
          ) : (
            <Yazi fb fontSize={20} className="shrink-1">
              {adi}
            </Yazi>
          )}
          <OkurOnayIkons multi okur={okur} fontSize={20} />
        </Kap>
      )}
      {loading && !kadi ? (
        <YaziYukleniyor fontSize={15} className="w-25" />
      ) : (
        <Kap className="flex-row flex-wrap items-center gap-2">
          <Dugme
            className="active:opacity-50__i shrink-1"
            hitSlop={10}
            onPress={() => kopyala(kadiYazisi(kadi), kullaniciAdiKopyalandi)}
          >
            <Yazi silik tekSatir fontSize={15}>
              {kadiYazisi(kadi)}
            </Yazi>
          </Dugme>
          {!loading && (
            <>
              {!!nu(okur.seniTakipEdiyor) && <Label>{seniTakipEdiyor}</Label>}
              <OkurTuru okur={okur} />
              {tamMi && <OkurUstOkurluk okur={okur} />}
            </>
          )}
        </Kap>
      )}
    </Kap>
  );
}
