import { dbGetItem, dbRemoveItem, dbSetItem } from '../../base/db';
import { doluOgeler } from '../../base/doluOgeler';
import { siraYap } from '../../base/siraYap';
import type { Sayi } from '../../records/degerler';
import type { KuyrukVerileri } from './KuyrukIsi';

type Video = KuyrukVerileri['videoGonder'];

const sirayla = siraYap();
const anahtari = (uyeId: Sayi) => `yarimVideolar-${uyeId}`;
const oku = async (uyeId: Sayi) => doluOgeler(await dbGetItem<Video[]>(anahtari(uyeId)));

/** Those whose files are on their way now, whoever is signed in. */
export const yuklenenVideolar = new Set<Sayi>();

/**
 * The videos of a member's posts whose files have not arrived. The phone keeps the list: it may end the app in the
 * middle of an upload.
 */
export const yarimVideolar = (uyeId: Sayi) => sirayla(`${uyeId}`, () => oku(uyeId));

/** Puts a video on the member's list; without `video` it comes off. */
export const yarimVideoYaz = (uyeId: Sayi, id: Sayi, video?: Video) =>
  sirayla(`${uyeId}`, async () => {
    const digerleri = (await oku(uyeId)).filter((biri) => biri.id !== id);
    const liste = video ? [...digerleri, video] : digerleri;
    await (liste.length ? dbSetItem(anahtari(uyeId), liste) : dbRemoveItem(anahtari(uyeId)));
  });
