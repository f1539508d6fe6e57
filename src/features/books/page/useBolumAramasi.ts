import { useState } from 'react';

/** A search belongs to the section and the order that it was typed in. An address may bring one along. */
export function useBolumAramasi(bolum: string, s = '', adresQ = '') {
  const yer = `${bolum} ${s} ${adresQ}`;
  const [arama, setArama] = useState({ yer, adresQ, q: adresQ });
  if (arama.yer !== yer) {
    setArama({ yer, adresQ, q: adresQ === arama.adresQ ? '' : adresQ });
  }
  return { yer, q: arama.q, setQ: (q: string) => setArama({ yer, adresQ, q }) };
}
