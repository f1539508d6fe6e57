// A stand-in for the widget that tells people from robots: whoever presses it is one.
globalThis.grecaptcha = {
  render(yer, { theme, callback }) {
    const buton = document.createElement('button');
    buton.textContent = 'Ben robot değilim';
    const renkler = theme === 'dark' ? '#222;color:#fff' : '#f9f9f9;color:#000';
    buton.style.cssText = `font:16px system-ui;padding:24px 40px;border:1px solid #8888;border-radius:4px;background:${renkler}`;
    buton.onclick = () => callback(`ornek-${Date.now()}`);
    document.getElementById(yer).append(buton);
  },
};
