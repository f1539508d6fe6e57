/*
 * Builds the page that holds the captcha widget by filling the named places of an HTML template.
 * The settings go into window.CAPTCHA, and the page's own script, which reads them, is put in
 * after that.
 */
import { ayarlar } from '../../base/config/ayarlar';
import { ortakDegiskenler } from '../../base/config/ortakDegiskenler';

/**
 * The result is pasted into a script tag, so this require has to give the source as text.
 */
const sayfaKodu = () => require('./captcha.page') as string;

const sablon = `<!doctype html>
<html lang="{{lang}}">
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title></title>
<style>
html, body, .kap { width: 100%; height: 100%; margin: 0; padding: 0; background: transparent; }
.kap { display: flex; align-items: center; justify-content: center; }
</style>
<script src="{{url}}?hl={{lang}}" async defer></script>
</head>
<body>
<div class="kap"><div id="recaptcha-container"></div></div>
<script>window.CAPTCHA = { siteKey: '{{siteKey}}', size: '{{size}}', theme: '{{theme}}' };</script>
<script type="module">{{kod}}</script>
</body>
</html>`;

/** The page with the widget that tells people from robots. */
export function captchaSayfasi(theme: 'light' | 'dark') {
  const degerler: Record<string, string> = {
    lang: 'tr',
    url: ayarlar.captchaUrl,
    sitekey: ortakDegiskenler.captchaClientKey,
    size: 'normal',
    theme,
    kod: sayfaKodu(),
  };
  // Names are lowercased before the lookup: {{siteKey}} is found under sitekey, so keys in
  // degerler must be lower case. A replacer function also keeps a $ in the script from being read
  // as a replacement pattern.
  return sablon.replace(/{{(\w+)}}/g, (_, ad: string) => degerler[ad.toLowerCase()] ?? '');
}
