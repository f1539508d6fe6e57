/*
 * Opens the fixed `OkurListe` screen at once with the given props.
 */
import { useSabitEkranAc } from './useLinkSabitEkran';

export const useLinkOkurListe = () =>
  useSabitEkranAc<{ id?: string | number; turu?: string; baslik?: string; miniBaslik?: string }>(
    'OkurListe',
  );
