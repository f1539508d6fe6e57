// Runs in the web page of the rich-text editor, not in the app: it may import types only.
import type SquireTuru from 'squire-rte';
import type { EditorHaberi, EditorKomutu, EditorStili, RichAction } from './editorMesaji';

/**
 * A type alone: the library's own script must have defined the global before this code runs.
 */
declare const Squire: typeof SquireTuru;

type Pencere = Window & { ReactNativeWebView?: { postMessage: (metin: string) => void } };

/**
 * Taken out whole, with their contents. `base` and `meta` run nothing themselves but can change
 * where addresses lead.
 */
const calistiranlar = 'script,object,embed,base,meta';
const adresAlanlari = /^(?:href|xlink:href|src|action|formaction|data)$/i;
const calisanAdres = /^(?:javascript|vbscript|data:text\/html)/i;

/** Markup without anything that runs. It is read in a document of its own, where nothing loads. */
function temizle(html: string): DocumentFragment {
  const { body } = new DOMParser().parseFromString(html, 'text/html');
  for (const oge of body.querySelectorAll(calistiranlar)) oge.remove();
  for (const oge of body.querySelectorAll('*')) {
    // Copied first: `attributes` is live, and removing one entry would make the loop skip the
    // next.
    for (const { name, value } of [...oge.attributes]) {
      // Browsers read an address past blanks and control characters.
      const adres = [...value].filter((harf) => harf > ' ').join('');
      // A `javascript:` address broken up by a tab or line break is joined again before the test
      // and matches. A `data:image/png` address does not match, so such pictures stay.
      const calisir = adresAlanlari.test(name) && calisanAdres.test(adres);
      if (calisir || /^on|^srcdoc$/i.test(name)) oge.removeAttribute(name);
    }
  }
  const parca = document.createDocumentFragment();
  parca.append(...body.childNodes);
  // The nodes belong to the parser's document; importing makes copies that belong to this one.
  return document.importNode(parca, true);
}

const kok = document.getElementById('metin') as HTMLElement;
const editor = new Squire(kok, { sanitizeToDOMFragment: temizle });
/**
 * The last markup and selection seen, against which new ones are compared so that repeats are not
 * sent.
 */
let sonHtml = '';
let sonSecililer = '';

function haberVer(haber: EditorHaberi) {
  const metin = JSON.stringify(haber);
  const uygulama = (window as Pencere).ReactNativeWebView;
  // The bridge exists inside the native web view; in a frame the surrounding window gets the
  // message.
  if (uygulama) uygulama.postMessage(metin);
  else window.parent.postMessage(metin, '*');
}

/**
 * Blanks alone count as empty, but a picture, a line or a table counts as content without any
 * text.
 */
const bosMu = () =>
  !kok.textContent?.trim() && !kok.querySelector('img,video,audio,iframe,hr,table');

/**
 * Tells whether the markup differs from the last one seen, and remembers it. An empty editor still
 * holds a block such as `<div><br></div>`, which is turned into the empty text. The class `bos`
 * also needs fewer than two blocks: two blank lines are empty text but lose the class.
 */
function icerikDegisti() {
  const html = bosMu() ? '' : editor.getHTML();
  kok.classList.toggle('bos', !html && kok.children.length < 2);
  if (html === sonHtml) return false;
  sonHtml = html;
  return true;
}

const etiketler: Record<RichAction, string> = { bold: 'B', italic: 'I' };

function secimDegisti() {
  const secililer = (Object.keys(etiketler) as RichAction[]).filter((eylem) =>
    editor.hasFormat(etiketler[eylem]),
  );
  // Compared as text, since the array is new each time: both actions give 'bold,italic'.
  if (String(secililer) !== sonSecililer) {
    sonSecililer = String(secililer);
    haberVer({ type: 'SELECTION_CHANGE', data: secililer });
  }
  const { top } = editor.getCursorPosition();
  // Sent even when the formats stay the same. The scroll offset turns a place in the window into
  // one in the page: 30 with 100 scrolled away gives 130.
  haberVer({ type: 'OFFSET_Y', data: Math.round(top + window.scrollY) });
}

const kokStili = document.documentElement.style;
const icerikKomutlari = {
  setHtml: (html: string) => {
    editor.setHTML(html);
    // Remembers the markup right away. The observer runs later, finds nothing new and does not
    // send the app its own text back.
    icerikDegisti();
  },
  setPlaceholder: (yazi: string) => {
    kok.dataset.yer = yazi;
    kok.setAttribute('aria-label', yazi);
  },
  setDisable: (kapali: boolean) => kok.setAttribute('contenteditable', String(!kapali)),
  setStil: (stil: EditorStili) => {
    // Each field becomes a CSS variable of the same name: `color` sets `--color`.
    for (const [ad, renk] of Object.entries(stil)) kokStili.setProperty(`--${ad}`, renk);
  },
  focus: () => editor.focus(),
};

function bicimle(eylem: RichAction) {
  const varMi = editor.hasFormat(etiketler[eylem]);
  if (eylem === 'bold') varMi ? editor.removeBold() : editor.bold();
  else varMi ? editor.removeItalic() : editor.italic();
  // The press happened outside the page, so the focus is put back into the text before the new
  // formats are reported.
  editor.focus();
  secimDegisti();
}

function komutAl(olay: Event) {
  const { data } = olay as MessageEvent;
  if (typeof data !== 'string') return;
  const komut = JSON.parse(data) as EditorKomutu;
  if (komut.type === 'content') {
    // `focus` carries no data and gets undefined. The cast is needed because the lookup loses the
    // tie between a name and its data.
    icerikKomutlari[komut.name](('data' in komut ? komut.data : undefined) as never);
  } else if (komut.type === 'init') {
    // The observer also calls back once when it starts, so the app learns the first height without
    // any change.
    new ResizeObserver(() =>
      haberVer({ type: 'OFFSET_HEIGHT', data: Math.ceil(kok.offsetHeight) }),
    ).observe(kok);
  } else bicimle(komut.type);
}
// Android's web view hands messages to the document, all others to the window.
window.addEventListener('message', komutAl);
document.addEventListener('message', komutAl);

// The editor's own event leaves out some pasted texts.
new MutationObserver(() => {
  if (icerikDegisti()) haberVer({ type: 'CONTENT_CHANGE', data: sonHtml });
}).observe(kok, { attributes: true, characterData: true, childList: true, subtree: true });
for (const ad of ['pathChange', 'select', 'cursor', 'input']) {
  editor.addEventListener(ad, secimDegisti);
}
editor.addEventListener('focus', () => haberVer({ type: 'CONTENT_FOCUSED' }));
editor.addEventListener('blur', () => haberVer({ type: 'CONTENT_BLUR' }));
document.addEventListener('click', (olay) => {
  const baglanti = (olay.target as Element).closest('a');
  if (baglanti) {
    // Keeps the page from leaving for the address; the app is told of it instead.
    olay.preventDefault();
    haberVer({ type: 'LINK_TOUCHED', data: baglanti.href });
  } else if (olay.target === document.documentElement || olay.target === document.body) {
    // Below the last line.
    editor.moveCursorToEnd();
    editor.focus();
  }
});
// Records the markup that the page starts with and sets the class `bos` before anything is
// written.
icerikDegisti();
