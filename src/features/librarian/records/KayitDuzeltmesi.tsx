/*
 * Shows one corrected field in a bordered box. A picture field is drawn as images; another field
 * is drawn as text, with the old value, the place for the difference and the new value in rows
 * below each other. Where there was no old value, only the new one is drawn, without a heading.
 */
import type { ReactNode } from 'react';
import { metni } from '../../../base/metni';
import { useEkMetin } from '../../../lang/useEkMetin';
import { useLinkResimBuyut } from '../../../links/useLinkResimBuyut';
import type { Duzeltme } from '../../../records/degisiklikKaydi';
import { Kap } from '../../../ui/Kap';
import { Resim } from '../../../ui/picture/Resim';
import { Yazi } from '../../../ui/Yazi';
import { MetinDiff } from './MetinDiff';

const YAZI = 13;
const RESIM = 200;

/**
 * An empty `baslik` drops the heading but keeps the line and the content. The row of the new value
 * uses this when nothing stood there before.
 */
const Satir = ({ baslik, children }: { baslik?: string; children: ReactNode }) => (
  <Kap className="pv-2_5 border-t border-cizgi">
    {!!baslik && (
      <Yazi fb fontSize={YAZI}>
        {baslik}
      </Yazi>
    )}
    {children}
  </Kap>
);

/**
 * Empty addresses are filtered out, so a picture that was added or removed gives one image and a
 * replaced one gives two, the old before the new.
 */
function Resimler({ adresler }: { adresler: string[] }) {
  const buyut = useLinkResimBuyut();
  return (
    <Kap className="flex-row flex-wrap gap-2 mt-2">
      {adresler.filter(Boolean).map((resim) => (
        <Resim
          key={resim}
          src={resim}
          width={RESIM}
          className="wh-50 rounded-2 overflow-hidden"
          nativeImgClassName="wh-50"
          contentFit="contain"
          onPress={buyut({ resim })}
        />
      ))}
    </Kap>
  );
}

/** One changed field, before and after. */
export function KayitDuzeltmesi({ duzeltme }: { duzeltme: Duzeltme }) {
  const ek = useEkMetin();
  // A missing field name becomes '', which is neither of the picture names below, so the field is
  // shown as text.
  const { duzeltilen = '', duzeltilenBaslik } = duzeltme;
  const once = metni(duzeltme.duzeltilenOnce);
  const sonra = metni(duzeltme.duzeltilenSonra);
  // Only these two field names are drawn as images. A new picture field has to be added here, or
  // its address appears as plain text.
  const resimMi = duzeltilen === 'resim' || duzeltilen === 'kapakresim';
  return (
    <Kap className="border border-cizgi rounded-2 p-2_5 mt-2_5 mr-2_5 max-w-full">
      <Yazi fb className="mb-1">
        {duzeltilenBaslik}
      </Yazi>
      {resimMi ? (
        <Resimler adresler={[once, sonra]} />
      ) : (
        <>
          {!!once && (
            <>
              <Satir baslik={ek('degisiklikOncesi')}>
                <Yazi fontSize={YAZI}>{once}</Yazi>
              </Satir>
              <Satir baslik={ek('degisiklikFarki')}>
                <MetinDiff oncesi={once} sonrasi={sonra} fontSize={YAZI} />
              </Satir>
            </>
          )}
          <Satir baslik={once && ek('degisiklikSonrasi')}>
            <Yazi fontSize={YAZI}>{sonra}</Yazi>
          </Satir>
        </>
      )}
    </Kap>
  );
}
