/*
 * Shows one level as a card that folds, with a coloured mark at its side. The level's `sonuc`
 * decides the colours, the icons and whether the card starts open; a press on its head then flips
 * the local open state. While it is open, each check of the level is handed to its own row, which
 * folds separately.
 */
import { useState } from 'react';
import { doluOgeler } from '../../../base/doluOgeler';
import type { Okur } from '../../../records/okur';
import { Dugme } from '../../../ui/Dugme';
import {
  IkonAsagi,
  IkonMtCarpi,
  IkonMtSaatPlanlaBos,
  IkonMtTamam,
  IkonYukari,
} from '../../../ui/icon/ikonlar';
import { Kap } from '../../../ui/Kap';
import { OkurResmi } from '../../../ui/picture/OkurResmi';
import { Yazi } from '../../../ui/Yazi';
import type { OkurlukSeviyesi } from './okurlukVerileri';
import { SikiOkurlukKontrolItem } from './SikiOkurlukKontrolItem';

/** Names whose level it is. */
function OkurEtiketi({ okur, sonuc }: { okur: Partial<Okur>; sonuc?: boolean }) {
  // `sonuc` is optional, and a level without it is drawn as not met: cross and red, the same as
  // for `false`.
  const SonucIkonu = sonuc ? IkonMtTamam : IkonMtCarpi;
  return (
    <Kap className="flex-row items-center gap-1 border border-cizgi rounded-full pl-1 pr-2 pv-1 max-w-full">
      <OkurResmi r={okur.resim} w={16} alt={okur.adi} />
      <Yazi fb silik tekSatir fontSize={12} className="shrink-1">
        {okur.adi}
      </Yazi>
      <SonucIkonu fontSize={12} color={sonuc ? 'yesil' : 'kirmizi'} />
    </Kap>
  );
}

/**
 * The title is added by the page, since the level data has none of its own.
 */
type Props = { item: OkurlukSeviyesi & { baslik: string }; verilerOkur?: Partial<Okur> };

/** A level: met or not, and what it asks for. */
export function SikiOkurlukItem({ item, verilerOkur }: Props) {
  const { baslik, sonuc, kontroller } = item;
  // Read only at the first render: a met level starts folded, an unmet one starts open to show
  // what is still asked for. A later change of `sonuc` alone would not move it, but the page takes
  // its cards down while loading, so reloaded data sets this afresh.
  const [acikMi, setAcikMi] = useState(!sonuc);
  const DurumIkonu = sonuc ? IkonMtTamam : IkonMtSaatPlanlaBos;
  // The arrow tells what a press will do: up folds an open card, down opens a folded one.
  const OkIkonu = acikMi ? IkonYukari : IkonAsagi;
  const zemin = sonuc ? 'bg-yesil' : 'bg-kirmizi';
  return (
    <Kap className="flex-row gap-3">
      <Kap className="w-3 items-center justify-center">
        <Kap className={`absolute top bottom w-px ${zemin}`} />
        <Kap className={`wh-3 rounded-full ${zemin}`} />
      </Kap>
      <Kap className="flex-1 bg-gri rounded-3 mv-2">
        <Dugme
          className="flex-row items-center gap-2 p-4 active:opacity-50"
          onPress={() => setAcikMi(!acikMi)}
        >
          <DurumIkonu fontSize={20} color={sonuc ? 'yesil' : 'kirmizi'} />
          <Kap className="flex-1 flex-row flex-wrap items-center gap-2">
            <Yazi fb>{baslik}</Yazi>
            {!!verilerOkur?.id && <OkurEtiketi okur={verilerOkur} sonuc={sonuc} />}
          </Kap>
          <OkIkonu fontSize={20} />
        </Dugme>
        {acikMi && (
          <Kap className="ph-2 pb-2 gap-2">
            {doluOgeler(kontroller).map((kontrol, sira) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: the checks of a level keep their order
              <SikiOkurlukKontrolItem key={`${kontrol.turu} ${sira}`} item={kontrol} />
            ))}
          </Kap>
        )}
      </Kap>
    </Kap>
  );
}
