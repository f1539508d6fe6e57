/*
 * Picks files through a browser's file input. Each chosen file gets an object URL, is measured by
 * loading it into an image or video element, and is returned in the app's file shape. Camera and
 * library differ only in the name they log, and both permissions count as given.
 */
import { dosyaBase64 } from '../system/dosyaBase64';
import { kaydet } from '../system/kayit';
import type { MedyaSecici, MedyaTuru, SecilenDosya, SecimIstegi } from './medyaSeciciTuru';

const turler: Record<MedyaTuru, string> = { images: 'image/*', videos: 'video/*' };

/** What a browser can tell of a file that it can show: its size, and a video's length. */
function olc(
  uri: string,
  type: MedyaTuru,
): Promise<{ width: number; height: number; sn?: number }> {
  return new Promise((bitti) => {
    // A file the browser cannot show resolves as 0 x 0: a rejection would make the Promise.all in
    // sec lose the other files too.
    const bilinmez = () => bitti({ width: 0, height: 0 });
    if (type === 'images') {
      const resim = new Image();
      resim.onload = () => bitti({ width: resim.naturalWidth, height: resim.naturalHeight });
      resim.onerror = bilinmez;
      resim.src = uri;
      return;
    }
    const video = document.createElement('video');
    // The metadata holds the size and length, so the whole video need not load.
    video.preload = 'metadata';
    video.onloadedmetadata = () =>
      bitti({ width: video.videoWidth, height: video.videoHeight, sn: video.duration });
    video.onerror = bilinmez;
    video.src = uri;
  });
}

async function oku(dosya: File, istek: SecimIstegi): Promise<SecilenDosya> {
  const uri = URL.createObjectURL(dosya);
  // A file with an empty or unknown type counts as an image.
  const type: MedyaTuru = dosya.type.startsWith('video/') ? 'videos' : 'images';
  const { width, height, sn } = await olc(uri, type);
  // Seconds become milliseconds: 12.5 gives 12500. A length that is zero, missing or infinite is
  // left out.
  return {
    uri,
    width,
    height,
    type,
    ...(istek.base64 && { base64: await dosyaBase64(uri) }),
    ...(sn && Number.isFinite(sn) && { duration: sn * 1000 }),
  };
}

/** A file chooser in the place of the phone's camera and library. */
const sec = (yer: string) => async (istek: SecimIstegi) => {
  kaydet('medyaSecici', yer, istek);
  const alan = document.createElement('input');
  alan.type = 'file';
  alan.accept = (istek.mediaTypes ?? ['images']).map((tur) => turler[tur]).join(',');
  alan.multiple = !!istek.allowsMultipleSelection;
  const secilenler = await new Promise<File[]>((bitti) => {
    alan.onchange = () => bitti([...(alan.files ?? [])]);
    // Without this, closing the chooser would leave the promise pending.
    alan.oncancel = () => bitti([]);
    alan.click();
  });
  // The result keeps the order of the chosen files, whichever is measured first.
  return Promise.all(secilenler.map((dosya) => oku(dosya, istek)));
};

const verildi = async () => true;

export const medyaSecici: MedyaSecici = {
  kameraIzniAl: verildi,
  kutuphaneIzniAl: verildi,
  kamera: sec('kamera'),
  kutuphane: sec('kutuphane'),
  yarimKalan: async () => [],
};
