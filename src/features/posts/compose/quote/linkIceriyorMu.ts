const adres = /(https?:\/\/|www\.)[\w@\-:%.+~#=]{2,256}\.[a-z]{2,6}\b/;

/** The text holds the address of a web page. */
export const linkIceriyorMu = (metin: string) => adres.test(metin);
