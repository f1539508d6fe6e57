/*
 * Loads one record and leaves its drawing to the caller's `ciz`, which is called only when there
 * is a record. Until then the page shows a spinner or a message.
 */
import type { ReactNode } from 'react';
import type { Sayi } from '../../records/degerler';
import { CrossContentBase } from '../../ui/CrossContentBase';
import { Kap } from '../../ui/Kap';
import { SayfaMesaj } from '../../ui/page/SayfaMesaj';
import { SayfaYukleniyor } from '../../ui/page/SayfaYukleniyor';
import { UstMenu } from '../../ui/page/UstMenu';
import { useTekKayit } from './useTekKayit';

type Props<K> = {
  baslik: string;
  url: string;
  id: Sayi;
  /** Where the record stands in the reply. */
  alan: string;
  ciz: (kayit: K) => ReactNode;
};

/** One record on a page of its own. */
export function TekKayitSayfasi<K extends { id?: Sayi }>({ baslik, ciz, ...p }: Props<K>) {
  const { kayit, yukleniyor, yukle } = useTekKayit<K>(p.url, p.id, p.alan);
  // Only a page without a record gives way to the spinner, so one already shown stays while it
  // loads again.
  if (!kayit && yukleniyor) return <SayfaYukleniyor />;
  // Pressing the message loads again.
  if (!kayit) return <SayfaMesaj menuBaslik={baslik} mesajOnPress={() => void yukle()} />;
  return (
    <Kap className="flex-1 bg-ana">
      <UstMenu baslik={baslik} />
      <CrossContentBase>{ciz(kayit)}</CrossContentBase>
    </Kap>
  );
}
