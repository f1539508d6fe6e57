const turler = new Map([
  ['mesaj', 'konusma'],
  ['mesajOkuOge', 'mesaj'],
]);

/** The kind of a row: what draws it, and which rows share a view. */
export function getRenderTuru(satir: unknown): string {
  if (!satir) return 'tanimsizNoItem';
  const s = satir as Record<string, unknown>;
  if (s.turu === 'birlesikGonderi') return 'birlesikGonderi';
  if (s.bildiren) return 'bildirim';
  if (s.renderTuru) return turler.get(String(s.renderTuru)) ?? String(s.renderTuru);
  if ((s.uye as { adi?: string } | undefined)?.adi && s.turu && s.kaynak) return 'gonderi';
  if (s.kadi) return 'okur';
  if (s.kitapSayisi) return 'yazar';
  if (s.metin) return 'taslak';
  return s.adi ? 'kitap' : 'tanimsiz';
}
