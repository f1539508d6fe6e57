import { useEffect } from 'react';
import { type MesajlarIslemRef, sohbetKaydet } from './mesajlarSoketi';

/** Lets incoming messages reach the thread of a page. */
export const useMesajlarSocketIslemRef = (sohbet: MesajlarIslemRef) =>
  useEffect(() => sohbetKaydet(sohbet), [sohbet]);
