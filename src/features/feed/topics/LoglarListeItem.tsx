/*
 * Draws one entry of a record's change history: the reader who made the change, the time, an
 * optional note, the kind of action and the changed fields with their new values. The reader's row
 * links to their profile, and the fields are drawn one below another from the entry's map.
 */
import { kadiYazisi } from '../../../base/kadiYazisi';
import { metni } from '../../../base/metni';
import { useLinkDisDirekt } from '../../../links/useLinkDisDirekt';
import { useLinkOkurV2 } from '../../../links/useLinkOkurV2';
import type { Okur } from '../../../records/okur';
import { Dugme } from '../../../ui/Dugme';
import { Kap } from '../../../ui/Kap';
import { OkurResmi } from '../../../ui/picture/OkurResmi';
import { YazarResmi } from '../../../ui/picture/YazarResmi';
import type { ZamanDegeri } from '../../../ui/time/tarihsaatToSayi';
import { Zaman } from '../../../ui/time/Zaman';
import { Yazi } from '../../../ui/Yazi';

/** One change of a record. */
export type LogKaydi = {
  uye?: Partial<Okur> | null;
  tarihsaat?: ZamanDegeri;
  aciklama?: string | null;
  islemTuru?: string;
  /** New values by the field's name. */
  degisimler?: Record<string, unknown> | null;
};

/**
 * The field's name serves as the label and also decides the form: a "resim" field with a value is
 * drawn as a picture that opens its address when pressed. If that value is empty, the field falls
 * back to text, so no picture is asked for without an address.
 */
function Degisim({ ad, deger }: { ad: string; deger: string }) {
  const disLink = useLinkDisDirekt();
  return (
    <Kap className="gap-1">
      <Yazi silik fontSize={14}>
        {ad}
      </Yazi>
      {ad === 'resim' && deger ? (
        <YazarResmi r={deger} w={160} alt={ad} onPress={disLink(deger)} />
      ) : (
        <Yazi fontSize={14}>{deger}</Yazi>
      )}
    </Kap>
  );
}

/** Who changed what, and when. */
export function LoglarListeItem({ item, className = '' }: { item: LogKaydi; className?: string }) {
  // An entry may come without a reader. The empty record keeps the link hook and the row working,
  // with the name left blank.
  const okur = item.uye ?? {};
  const profil = useLinkOkurV2(okur);
  // Missing changes count as an empty map and give no rows. Values are of unknown type, so each is
  // turned into text first; { adi: 'A', resim: '' } gives two text rows, the second with an empty
  // value.
  return (
    <Kap className={`w-full border-t border-cizgi ph-4 pv-3 gap-2 ${className}`}>
      <Dugme className="flex-row items-center gap-3 active:opacity-65__i" onPress={profil}>
        <OkurResmi r={okur.resim} w={40} alt={okur.adi} />
        <Kap className="flex-1">
          <Yazi fb tekSatir fontSize={14}>
            {okur.adi}
          </Yazi>
          <Kap className="flex-row items-center gap-2">
            <Yazi silik tekSatir fontSize={12} className="shrink-1">
              {kadiYazisi(okur.kadi)}
            </Yazi>
            <Zaman istenen="tarihSaat" fontSize={12}>
              {item.tarihsaat}
            </Zaman>
          </Kap>
        </Kap>
      </Dugme>
      {!!item.aciklama && <Yazi fontSize={14}>{item.aciklama}</Yazi>}
      <Kap className="pl-12 gap-2">
        <Yazi fm fontSize={16}>
          {item.islemTuru}
        </Yazi>
        {Object.entries(item.degisimler ?? {}).map(([ad, deger]) => (
          <Degisim key={ad} ad={ad} deger={metni(deger)} />
        ))}
      </Kap>
    </Kap>
  );
}
