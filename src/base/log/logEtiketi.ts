export const renkEmojiListesi = [
  ...['🔴', '🟠', '🟡', '🟢', '🔵', '🟣', '🟤', '⚫️', '⚪️'],
  ...['🟥', '🟧', '🟨', '🟩', '🟦', '🟪', '🟫', '⬛', '⬜'],
];

const renk = () => renkEmojiListesi[Math.floor(Math.random() * renkEmojiListesi.length)];

/** Two colours tell the lines of one logger apart from the next. */
export const logEtiketi = (etiket: string) => `${renk()}${renk()}${etiket}`;

export function logZamani(zaman = new Date()) {
  const ms = String(zaman.getMilliseconds()).padStart(3, '0');
  return `${zaman.getMinutes()}:${zaman.getSeconds()}:${ms}`;
}
