/*
 * Shows photo layouts for posts, along with pickers and an upload queue. Yuklemeler carries chosen
 * media from useMediaSelect to the queue, with the queue components mounted beside it. Medya walks
 * through sample posts that differ in the number, shape and visibility of their photos, and
 * derives each one's style from its uxTuru.
 */
import { AyarlarFotograflar } from '../features/posts/AyarlarFotograflar';
import { gonderiStyleBul, type UxTuru } from '../features/posts/gonderiStyleBul';
import { GonderiResimlerBase } from '../features/posts/photos/GonderiResimlerBase';
import { ResimYukleListe } from '../media/pick/ResimYukleListe';
import { useMediaSelect } from '../media/pick/useMediaSelect';
import { KuyrukIsleBase } from '../media/queue/KuyrukIsleBase';
import { KuyrukRender } from '../media/queue/KuyrukRender';
import { useKuyrukEkle } from '../media/queue/useKuyrukEkle';
import type { GonderiResmi } from '../records/gonderi';
import { useMesajBilgi } from '../state/message/useMesaj';
import { Buton } from '../ui/button/Buton';
import { Kap } from '../ui/Kap';
import { Resim } from '../ui/picture/Resim';
import { resimCek } from '../ui/picture/resimAdresleri';
import { Yazi } from '../ui/Yazi';

export const baslik = 'Photos, pickers and uploads';

/**
 * Without a width, genislikKontrol is undefined, as for 'Not measured'; with 1200 it becomes 1.
 * The number serves as both id and file name.
 */
const resim = (no: number, width?: number, height?: number): GonderiResmi => ({
  id: no,
  resim: resimCek(`/resimler/fotograflar/${no}.svg`),
  width,
  height,
  genislikKontrol: width && 1,
});
const yatay = (no: number) => resim(no, 1200, 800);
/**
 * Adds 100 so that tall photos have ids and files apart from the wide ones: dik(2) gives id 102
 * and 102.svg.
 */
const dik = (no: number) => resim(no + 100, 800, 1200);

/**
 * uxTuru falls back to 'normal' in Medya. ad is the caption and also the React key, so it must be
 * unique.
 */
type Ornek = {
  ad: string;
  resimler: GonderiResmi[];
  uxTuru?: UxTuru;
  kapaliFotograf?: number;
};
/**
 * In 'Nine' the remainder picks the function, which is then called with the number: 9, 12 and 15
 * divide by 3 and become tall photos 109, 112 and 115, while the other six are wide.
 */
const gonderiler: Ornek[] = [
  { ad: 'Wide', resimler: [yatay(1)] },
  { ad: 'Tall', resimler: [dik(2)] },
  { ad: 'Panorama', resimler: [resim(303, 1800, 600)] },
  { ad: 'Not measured', resimler: [resim(404)] },
  { ad: 'Two', resimler: [yatay(5), dik(6)] },
  {
    ad: 'Nine',
    resimler: [7, 8, 9, 10, 11, 12, 13, 14, 15].map((no) => (no % 3 ? yatay : dik)(no)),
  },
  { ad: 'Quoted', resimler: [yatay(16), yatay(17), dik(18)], uxTuru: 'minimal' },
  { ad: 'Hidden', resimler: [yatay(19), yatay(20), yatay(21)], kapaliFotograf: 1 },
];

function Yuklemeler() {
  const mesajBilgi = useMesajBilgi();
  const kuyrukEkle = useKuyrukEkle();
  const { selectedMedia, addMedia, reset } = useMediaSelect({
    mediaTypes: ['images', 'videos'],
    allowsMultipleSelection: true,
    maxSaniye: 300,
  });
  // Adds one queue entry per chosen item, then clears the selection. Nothing is awaited, so the
  // previews go away without waiting for an upload to finish. Clearing also disables the Upload
  // button, which keeps a second press from queueing the same items again.
  const yukle = () => {
    for (const { uri, durationSn } of selectedMedia) {
      kuyrukEkle('videoGonder', { id: 1, video: uri, saniye: durationSn }, true);
    }
    reset();
  };
  return (
    <Kap className="gap-3">
      <ResimYukleListe
        tablo="uyeler"
        id={1}
        baslik="Profil fotoğrafını değiştir"
        onApiBasarili={() => mesajBilgi('Fotoğraf değişti')}
      >
        <Buton variant="cizgi">Portrait</Buton>
      </ResimYukleListe>
      <Buton variant="cizgi" onPress={addMedia}>
        Photos and videos
      </Buton>
      <Kap className="flex-row gap-2">
        {selectedMedia.map(({ uri }) => (
          <Resim key={uri} noOptimize src={uri} nativeImgClassName="wh-20" />
        ))}
      </Kap>
      <Buton variant="cizgi" disabled={!selectedMedia.length} onPress={yukle}>
        Upload
      </Buton>
      <KuyrukIsleBase />
      <KuyrukRender />
    </Kap>
  );
}

export default function Medya() {
  // Pulling ad, resimler and uxTuru out first leaves just kapaliFotograf, where present, in
  // gonderi. That rest is spread into the record after an id counted from 1, so 'Hidden' becomes
  // id 8 with kapaliFotograf 1.
  return (
    <>
      <Yuklemeler />
      <Kap className="ml-eksi-4 mr-eksi-4">
        {gonderiler.map(({ ad, resimler, uxTuru = 'normal', ...gonderi }, sira) => (
          <Kap key={ad} className={uxTuru === 'minimal' ? 'ph-4' : ''}>
            <Yazi silik className="ph-4">
              {ad}
            </Yazi>
            <GonderiResimlerBase
              resimler={resimler}
              gonderi={{ id: sira + 1, turu: 'duvar', ...gonderi }}
              style={gonderiStyleBul(uxTuru, true)}
              uxTuru={uxTuru}
            />
          </Kap>
        ))}
      </Kap>
      <AyarlarFotograflar />
    </>
  );
}
