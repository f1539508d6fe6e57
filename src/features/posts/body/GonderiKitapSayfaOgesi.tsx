/*
 * Draws one entry of the rating row. With a rating it shows stars and the score as text; without
 * one it shows the entry's title, led by a dot unless the layout is 'yatay'. The press target is
 * chosen apart from that, so a rating can be a link too.
 */
import { metni } from '../../../base/metni';
import { nu } from '../../../base/nu';
import { useEkMetin } from '../../../lang/useEkMetin';
import { useLinkDynamic } from '../../../links/useLinkDynamic';
import { useLinkGonderi } from '../../../links/useLinkGonderi';
import type { GovdeOgesi } from '../../../records/gonderi';
import { Kap } from '../../../ui/Kap';
import { Yazi } from '../../../ui/Yazi';
import { YaziLink } from '../../../ui/YaziLink';
import { GonderiKitapPuan } from './GonderiKitapPuan';

type Props = { oge: GovdeOgesi; yatayMi: boolean };

const FONT = 13;

/** A rating, or a link to a post that belongs to this one. */
export function GonderiKitapSayfaOgesi({ oge, yatayMi }: Props) {
  const { baslik, islemid, neOkusam, max = 10 } = oge;
  const puan = metni(oge.puan);
  const ek = useEkMetin();
  const link = useLinkDynamic();
  const gonderiLinki = useLinkGonderi();
  // `neOkusam` wins over `islemid` when an entry has both. The closing `undefined` replaces falsy
  // results such as 0, so the link gets a real target or none, and the same value decides between
  // blue and muted text.
  const hedef =
    (nu(neOkusam) && link('kesfet/[liste]', { liste: 'ne-okusam' })) ||
    (nu(islemid) && gonderiLinki({ islemid })) ||
    undefined;
  return (
    <Kap className="flex-row items-center mb-0_5 max-w-full">
      {puan ? (
        <GonderiKitapPuan
          puan={puan}
          max={max}
          fontSize={FONT}
          className={yatayMi ? 'mr-1_5' : 'ml-1_5 mr-1_5'}
        />
      ) : (
        !yatayMi && (
          <Yazi fb silik fontSize={FONT} className="self-start">
            {' · '}
          </Yazi>
        )
      )}
      <YaziLink
        fontSize={FONT}
        color={hedef ? 'mavi' : 'silik'}
        className="shrink-1"
        onPress={hedef}
      >
        {puan ? ek('puanVerdi')(`${puan}/${metni(max)}`) : baslik}
      </YaziLink>
    </Kap>
  );
}
