import type { Depo } from './depo';

// Covers and portraits, drawn from the record that they belong to.

const renkler = [
  ['#1d3557', '#457b9d'],
  ['#6d2e46', '#a26769'],
  ['#2d6a4f', '#74a57f'],
  ['#7f4f24', '#b08968'],
  ['#3d348b', '#7678ed'],
  ['#9d0208', '#dc2f02'],
  ['#22333b', '#5e503f'],
  ['#00509d', '#00a6fb'],
] as const;
const ikili = (sira: number) => renkler[sira % renkler.length] ?? renkler[0];

const guvenli = (yazi: string) => yazi.replace(/[&<>"]/g, (harf) => `&#${harf.charCodeAt(0)};`);

function satirlaraBol(yazi: string, enUzun: number, enCok: number): string[] {
  const satirlar = [''];
  for (const kelime of yazi.split(' ')) {
    const son = satirlar.at(-1) ?? '';
    if (son && son.length + kelime.length >= enUzun) satirlar.push(kelime);
    else satirlar[satirlar.length - 1] = son ? `${son} ${kelime}` : kelime;
  }
  return satirlar.length > enCok ? [...satirlar.slice(0, enCok - 1), '…'] : satirlar;
}

const svg = (w: number, h: number, icerik: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${w}" height="${h}" viewBox="0 0 ${w} ${h}">${icerik}</svg>`;

const gecis = ([a, b]: readonly [string, string]) =>
  `<defs><linearGradient id="g" x1="0" y1="0" x2="1" y2="1"><stop offset="0" stop-color="${a}"/><stop offset="1" stop-color="${b}"/></linearGradient></defs>`;

const desenler = [
  '<circle cx="150" cy="196" r="64" fill="none" stroke="#fff" stroke-opacity=".28" stroke-width="10"/><circle cx="150" cy="196" r="34" fill="#fff" fill-opacity=".16"/>',
  '<path d="M0 210Q50 170 100 210T200 210V300H0Z" fill="#fff" fill-opacity=".16"/><path d="M0 236Q50 200 100 236T200 236V300H0Z" fill="#fff" fill-opacity=".16"/>',
  '<path d="M100 150L150 236H50Z" fill="#fff" fill-opacity=".18"/><path d="M60 150L110 236H10Z" fill="#fff" fill-opacity=".12"/>',
  '<path d="M20 180H180M20 200H180M20 220H120" stroke="#fff" stroke-opacity=".35" stroke-width="6"/>',
];

function kapak(baslik: string, yazar: string, sira: number) {
  const satirlar = satirlaraBol(baslik, 13, 5).map(
    (satir, i) => `<tspan x="18" dy="${i ? 24 : 0}">${guvenli(satir)}</tspan>`,
  );
  return svg(
    200,
    300,
    `${gecis(ikili(sira))}<rect width="200" height="300" fill="url(#g)"/>${desenler[sira % desenler.length]}<rect width="7" height="300" fill="#000" fill-opacity=".18"/><text x="18" y="46" font-family="Georgia,serif" font-weight="700" font-size="20" fill="#fff">${satirlar.join('')}</text><text x="18" y="278" font-family="Georgia,serif" font-size="13" fill="#fff" fill-opacity=".85">${guvenli(yazar.slice(0, 24))}</text>`,
  );
}

function portre(sira: number) {
  const tenler = ['#f1c9a5', '#d9a066', '#a9714b', '#f6dcc5', '#7b4b2a'];
  const saclar = ['#2b1d14', '#5b3a1e', '#a8642a', '#1a1a1a', '#8d8d8d'];
  const ten = tenler[sira % 5];
  const sac = saclar[(sira * 3) % 5];
  const uzun = sira % 2 ? `<path d="M58 96Q56 40 100 40T142 96V150H58Z" fill="${sac}"/>` : '';
  return svg(
    200,
    200,
    `${gecis(ikili(sira * 3 + 1))}<rect width="200" height="200" fill="url(#g)"/>${uzun}<path d="M36 200Q40 142 100 142T164 200Z" fill="${ikili(sira + 4)[0]}"/><rect x="86" y="118" width="28" height="36" rx="14" fill="${ten}"/><ellipse cx="100" cy="92" rx="34" ry="40" fill="${ten}"/><path d="M64 88Q62 46 100 46T136 88Q124 66 100 66T64 88Z" fill="${sac}"/><circle cx="88" cy="94" r="3.5" fill="#222"/><circle cx="112" cy="94" r="3.5" fill="#222"/><path d="M88 112Q100 120 112 112" stroke="#222" stroke-width="3" fill="none" stroke-linecap="round"/>`,
  );
}

const kisi = svg(
  200,
  200,
  '<rect width="200" height="200" fill="#d8dde3"/><circle cx="100" cy="80" r="36" fill="#fff"/><path d="M30 200Q34 130 100 130T170 200Z" fill="#fff"/>',
);
const resimYok = svg(
  200,
  200,
  '<rect width="200" height="200" fill="#e3e3e3"/><path d="M60 56H140V144L100 120 60 144Z" fill="#fff"/>',
);
const genis = svg(540, 200, `${gecis(ikili(0))}<rect width="540" height="200" fill="url(#g)"/>`);
const logo = (yazi: string) =>
  svg(
    200,
    34,
    `<path d="M2 2h8v20h14v8H2zM28 2h10v24l-5-4-5 4z" fill="${yazi}"/><text x="48" y="27" font-family="Georgia,serif" font-size="26" fill="${yazi}">Lirevo</text>`,
  );

/** The picture at a path, or nothing. */
export function resimCiz(depo: Depo, yol: string): string | undefined {
  const [, tur, no] =
    /^\/resimler\/(kitaplar|yazarlar|okurlar|konular)\/(\d+)\.svg$/.exec(yol) ?? [];
  const id = Number(no);
  if (tur === 'kitaplar') {
    const kitap = depo.kitaplar.find((k) => k.id === id);
    return kitap && kapak(kitap.adi, kitap.yazar?.adi ?? '', id);
  }
  if (tur === 'yazarlar') return portre(id * 2);
  if (tur === 'okurlar') return portre(id);
  if (tur === 'konular') {
    return svg(
      200,
      200,
      `${gecis(ikili(id))}<rect width="200" height="200" fill="url(#g)"/><g transform="translate(0,-60)">${desenler[id % desenler.length]}</g>`,
    );
  }
  if (yol === '/resimler/avatar.png') return kisi;
  if (yol === '/resimler/resimyok.png') return resimYok;
  if (/^\/resimler\/.*ask-tile3\.jpg$/.test(yol)) return genis;
  if (yol.startsWith('/logo/')) return logo(yol.includes('_dark') ? '#fff' : '#111');
  return undefined;
}
