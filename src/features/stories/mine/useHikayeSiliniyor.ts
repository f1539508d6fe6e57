import { useGiden } from '../../../base/gidenIslem';
import type { Sayi } from '../../../records/degerler';

export const silmeAnahtari = (id?: Sayi) => `hikayeSil ${id}`;

/** Whether the story is being deleted: nothing is written into it meanwhile. */
export const useHikayeSiliniyor = (id?: Sayi) => !!useGiden(silmeAnahtari(id));
