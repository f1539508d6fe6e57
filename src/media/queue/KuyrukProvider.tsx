/*
 * Holds the upload queue in React state and shares it through two contexts, one for the list and
 * one for the functions that change it. The functions are made once, so a component that reads
 * only them is not rendered again by a new list. The list itself is in memory and starts empty
 * with each mount.
 */
import { createContext, type ReactNode, useContext, useState } from 'react';
import type { KuyrukIsi } from './KuyrukIsi';

type Alanlar = Pick<KuyrukIsi, 'id'> & Partial<Pick<KuyrukIsi, 'durum' | 'akistaGoster'>>;

type KuyrukSet = {
  ekle: (is: KuyrukIsi) => void;
  guncelle: (alanlar: Alanlar) => void;
  sil: (id: string) => void;
  topluGuncelle: (liste: Alanlar[]) => void;
};

const Kuyruk = createContext<KuyrukIsi[]>([]);
const Ayarla = createContext<KuyrukSet | undefined>(undefined);

const birlestir = (isler: KuyrukIsi[], alanlar: Alanlar) =>
  isler.map((is) => (is.id === alanlar.id ? { ...is, ...alanlar } : is));

/** The uploads under way, in the order in which they were added. */
export function KuyrukProvider({ children }: { children: ReactNode }) {
  const [kuyruk, setKuyruk] = useState<KuyrukIsi[]>([]);
  const [ayarla] = useState(
    (): KuyrukSet => ({
      ekle: (is) => setKuyruk((isler) => [...isler, is]),
      guncelle: (alanlar) => setKuyruk((isler) => birlestir(isler, alanlar)),
      sil: (id) => setKuyruk((isler) => isler.filter((is) => is.id !== id)),
      // All changes go into one state update: each merge gets the list that the one before it
      // returned.
      topluGuncelle: (liste) => setKuyruk((isler) => liste.reduce(birlestir, isler)),
    }),
  );
  return (
    <Ayarla value={ayarla}>
      <Kuyruk value={kuyruk}>{children}</Kuyruk>
    </Ayarla>
  );
}

export const useKuyruk = () => useContext(Kuyruk);

export function useKuyrukSet() {
  const ayarla = useContext(Ayarla);
  // Without a provider useKuyruk just gives an empty list, but a change would be lost, so this one
  // throws.
  if (!ayarla) throw new Error('useKuyrukSet must be used within a KuyrukProvider');
  return ayarla;
}
