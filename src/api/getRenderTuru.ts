const turler = new Map([
  ['mesaj', 'konusma'],
  ['mesajOkuOge', 'mesaj'],
]);

/** The kind of a row: what draws it, and which rows share a view. */
export function getRenderTuru(satir: unknown): string {
  if (!satir) return 'tanimsizNoItem';
  const { turu, bildiren, renderTuru, uye, kaynak, kadi, kitapSayisi, metin, adi } =
    satir as Record<string, unknown>;
  if (turu === 'birlesikGonderi') return 'birlesikGonderi';
  if (bildiren) return 'bildirim';
  if (renderTuru) return turler.get(String(renderTuru)) ?? String(renderTuru);
  if ((uye as { adi?: string } | undefined)?.adi && turu && kaynak) return 'gonderi';
  if (kadi) return 'okur';
  if (kitapSayisi) return 'yazar';
  if (metin) return 'taslak';
  return adi ? 'kitap' : 'tanimsiz';
}
