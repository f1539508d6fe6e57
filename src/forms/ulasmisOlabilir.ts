import { yaziIzi } from '../base/yaziIzi';

type Giden = { giden?: string; gidenIzler?: string[] };

/** Whether a text of a draft has left and nobody has answered: the service may have it. */
export const ulasmisOlabilir = ({ giden, gidenIzler }: Giden, yazi: string) =>
  !giden && !!gidenIzler?.includes(yaziIzi(yazi));
