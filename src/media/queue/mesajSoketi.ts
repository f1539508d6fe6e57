import { oturumaBagli } from '../../state/oturumaBagli';

type Duyur = (mesaj: object) => void;

let duyuranlar: Duyur[] = [];

/** For the messages feature: what tells the others in a conversation of a stored message. Returns how to end it. */
export function mesajSoketiVer(duyur: Duyur) {
  duyuranlar = [...duyuranlar, duyur];
  return () => {
    duyuranlar = duyuranlar.filter((biri) => biri !== duyur);
  };
}

/** Without a connection nobody is told. */
export const useMesajiDuyur = oturumaBagli((mesaj: object) => duyuranlar.at(-1)?.(mesaj));
