import { kodOlustur } from '../../base/kodOlustur';
import type { EditorStili } from './editorMesaji';

const sayfaKodu = () => require('./editor.page') as string;
const editorKodu = () => require('squire-rte/dist/squire.js') as string;

// The end of a script element, or the start of a comment, would end the code early.
const gom = (kod: string) => kod.replace(/<(?=\/script|!--)/gi, '\\x3C');

/** The editor's page: whole in itself, with leave to run its own code and no other. */
export function editorSayfasi(stil: EditorStili) {
  const anahtar = kodOlustur(16);
  const izinler = `default-src 'none'; img-src http: https: data:; media-src http: https:; style-src 'unsafe-inline'; script-src 'nonce-${anahtar}'`;
  const renkler = Object.entries(stil).map(([ad, renk]) => `--${ad}: ${renk}`);
  return `<!doctype html>
<html style="${renkler.join('; ')}">
<head>
<meta charset="utf-8">
<meta http-equiv="Content-Security-Policy" content="${izinler}">
<meta name="viewport" content="width=device-width, initial-scale=1, maximum-scale=1">
<style>
html { background: var(--backgroundColor); color: var(--color); font: 17px/1.5 -apple-system, Roboto, sans-serif; -webkit-text-size-adjust: 100%; }
html, body { min-height: 100%; margin: 0; overflow: hidden; }
#metin { padding: 10px 5px; outline: 0; overflow-wrap: break-word; caret-color: var(--caretColor, var(--color)); }
#metin img, #metin video { max-width: 100%; height: auto; }
#metin.bos::before { content: attr(data-yer); position: absolute; color: var(--placeholderColor, var(--color)); pointer-events: none; }
</style>
</head>
<body>
<div id="metin" autocapitalize="sentences" role="textbox" aria-multiline="true"></div>
<script nonce="${anahtar}">${gom(editorKodu())}</script>
<script nonce="${anahtar}" type="module">${gom(sayfaKodu())}</script>
</body>
</html>`;
}
