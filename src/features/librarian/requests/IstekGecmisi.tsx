/*
 * Lists the steps taken on a request, numbered from 1, each with its member, time, action and
 * optional note. `IstekGecmisi` tidies the log and draws nothing when it is empty; `Adim` draws
 * one step.
 */
import { doluOgeler } from '../../../base/doluOgeler';
import { kadiYazisi } from '../../../base/kadiYazisi';
import { noktali } from '../../../base/noktali';
import { useLinkOkur } from '../../../links/useLinkOkur';
import type { IstekGecmisKaydi } from '../../../records/kutuphaneciIstegi';
import { metinBosMu } from '../../../records/metinParse';
import { Kap } from '../../../ui/Kap';
import { OkurResmi } from '../../../ui/picture/OkurResmi';
import { Metin } from '../../../ui/text/Metin';
import { useZaman } from '../../../ui/time/useZaman';
import { Yazi } from '../../../ui/Yazi';
import { YaziLink } from '../../../ui/YaziLink';

const YAZI = 14;

/**
 * A component and not a plain function called in the loop, since it uses hooks: each step has its
 * own, however many steps there are.
 */
function Adim({ kayit, sira }: { kayit: IstekGecmisKaydi; sira: number }) {
  const { okur, tarihsaat, islemBaslik, aciklamaParse } = kayit;
  const okurLinki = useLinkOkur();
  // The hook above runs for each step, and only the function it returned is called conditionally.
  // A step without a member gets no link, so neither the picture nor the name has a press handler.
  const profil = okur ? okurLinki({ okur }) : undefined;
  const { yazi: zaman } = useZaman({ tarihSaat: tarihsaat });
  return (
    <Kap className="flex-row gap-2">
      <Kap className="w-7_5 items-end">
        <Yazi fontSize={YAZI}>{`${sira}.`}</Yazi>
      </Kap>
      <Kap className="flex-1 gap-1">
        <Kap className="flex-row gap-2">
          <OkurResmi r={okur?.resim} w={20} alt={okur?.adi} onPress={profil} />
          <Yazi fontSize={YAZI} className="shrink-1">
            <YaziLink noTextClass fm fontSize={YAZI} className="underline" onPress={profil}>
              {okur?.adi}
              <Yazi noTextClass silik fontSize={YAZI}>{` ${kadiYazisi(okur?.kadi)}`}</Yazi>
            </YaziLink>
            <Yazi noTextClass silik fontSize={YAZI}>
              {` · ${noktali(zaman, islemBaslik)}`}
            </Yazi>
          </Yazi>
        </Kap>
        {!metinBosMu(aciklamaParse) && <Metin parse={aciklamaParse} fontSize={YAZI} />}
      </Kap>
    </Kap>
  );
}

/** Who has done what about a request. */
export function IstekGecmisi({ modlog }: { modlog?: IstekGecmisKaydi[] | null }) {
  // Numbers are given after this call, so they run from 1 to the length of the list it returns. A
  // null or absent log ends as an empty list too.
  const kayitlar = doluOgeler(modlog);
  if (!kayitlar.length) return null;
  return (
    <Kap className="gap-3 mt-2">
      {kayitlar.map((kayit, sira) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the steps have no identity of their own
        <Adim key={sira} kayit={kayit} sira={sira + 1} />
      ))}
    </Kap>
  );
}
