/*
 * Shows the year's totals as a column of number rows inside RaporBase, with the goal bar switched
 * on. The goal row appears only for a goal above 0, the same condition RaporBase sets for the bar,
 * so both come and go together. The other rows are drawn whatever their value, with 0 for what is
 * missing.
 */
import { memo } from 'react';
import { metni } from '../../../../base/metni';
import { nu } from '../../../../base/nu';
import { useCeviri } from '../../../../lang/useCeviri';
import { useMevcutTema } from '../../../../style/temaContext';
import {
  IkonMtSaatPlanlaBos,
  IkonMtZamanBos,
  IkonOkuyor,
  IkonV3AlintiBos,
  IkonV3HedefBos,
  IkonV3IncelemeBos,
  IkonV3KitapBos,
} from '../../../../ui/icon/ikonlar';
import { Kap } from '../../../../ui/Kap';
import { RaporBase } from '../RaporBase';
import { RaporSayiSatir } from '../RaporSayiSatir';
import { raporRengi } from '../raporRenkler';
import type { SlaytProps } from './SlaytProps';

function HedefAnaSayfaHam({ veri, aktifMi }: SlaytProps) {
  const m = useCeviri('okumaHedefleri');
  const renk = raporRengi('bir', useMevcutTema());
  // Turns a value without text into 0. The rows that put a unit behind the number need this, since
  // they build a string and the default of RaporSayiSatir would not step in: a missing value gives
  // 0 and then the unit.
  const sayi = (deger: unknown) => metni(deger) || 0;
  // The indexes are fixed, not counted. Without a goal the first visible row has index 1 and
  // starts after 80 ms, and the last one starts after 560 ms either way.
  return (
    <RaporBase
      veri={veri}
      baslik={m.raporBaslik.hedefAnaSayfa(metni(veri.sene))}
      backgroundColor={renk}
      cubukEkle
      aktifMi={aktifMi}
    >
      <Kap className="w-full items-center">
        {nu(veri.hedefKitapSayisi) > 0 && (
          <RaporSayiSatir
            ust={sayi(veri.hedefKitapSayisi)}
            alt={m.kitapHedefledi}
            Ikon={IkonV3HedefBos}
          />
        )}
        <RaporSayiSatir index={1} ust={sayi(veri.okudu)} alt={m.kitapOkudu} Ikon={IkonOkuyor} />
        <RaporSayiSatir
          index={2}
          ust={sayi(veri.incelemeSayisi)}
          alt={m.incelemeYapti}
          Ikon={IkonV3IncelemeBos}
        />
        <RaporSayiSatir
          index={3}
          ust={sayi(veri.alintiSayisi)}
          alt={m.alintiEkledi}
          Ikon={IkonV3AlintiBos}
        />
        <RaporSayiSatir
          index={4}
          enUst={m.toplam}
          ust={sayi(veri.sayfa)}
          alt={m.sayfaOkudu}
          Ikon={IkonV3KitapBos}
        />
        <RaporSayiSatir
          index={5}
          enUst={m.herGun}
          ust={`${sayi(veri.sayfaGun)} ${m.syf}`}
          alt={m.kitapOkudu}
          Ikon={IkonV3KitapBos}
        />
        <RaporSayiSatir
          index={6}
          enUst={m.toplam}
          ust={`${sayi(veri.dakikaMetin)} ${m.dk}`}
          alt={m.kitapOkudu}
          Ikon={IkonMtZamanBos}
          ikonFontSize={20}
        />
        <RaporSayiSatir
          index={7}
          isSon
          enUst={m.herGun}
          ust={`${sayi(veri.dakikaGun)} ${m.dk}`}
          alt={m.kitapOkudu}
          Ikon={IkonMtSaatPlanlaBos}
          ikonFontSize={20}
        />
      </Kap>
    </RaporBase>
  );
}

/** The year in numbers. */
export const HedefAnaSayfa = memo(HedefAnaSayfaHam);
