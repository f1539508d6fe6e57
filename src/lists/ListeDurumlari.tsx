import { useCeviri } from '../lang/useCeviri';
import { Buton } from '../ui/button/Buton';
import { Dugme } from '../ui/Dugme';
import { Kap } from '../ui/Kap';
import { MesajYaz, type MesajYazProps } from '../ui/page/MesajYaz';
import { Yukleniyor } from '../ui/page/Yukleniyor';
import { Yazi } from '../ui/Yazi';

/** A failure beside rows that stay. */
export function ListeHatasi({ metin, yenidenDene }: { metin: string; yenidenDene: () => void }) {
  const { yenidenDene: baslik } = useCeviri('ortak');
  return (
    <Kap className="w-full items-center ph-4 pv-3 gap-1">
      <Yazi silik fontSize={14} className="text-center">
        {metin}
      </Yazi>
      <Buton variant="text" onPress={yenidenDene}>
        {baslik}
      </Buton>
    </Kap>
  );
}

type FooterProps = {
  hata?: string;
  loading: boolean;
  sonrasiVarMi: boolean;
  dahaFazla: () => void;
};

function FooterIci({ hata, loading, sonrasiVarMi, dahaFazla }: FooterProps) {
  const { dahaFazlaGoster } = useCeviri('ortak');
  if (hata) return <ListeHatasi metin={hata} yenidenDene={dahaFazla} />;
  if (!sonrasiVarMi) return null;
  if (loading) {
    return (
      <Kap className="h-15 flex-center">
        <Yukleniyor />
      </Kap>
    );
  }
  return (
    <Kap className="h-15">
      <Dugme className="wh-full flex-center" onPress={dahaFazla}>
        <Yazi fm fontSize={15} className="letter-wide">
          {dahaFazlaGoster}
        </Yazi>
      </Dugme>
    </Kap>
  );
}

/** Under the rows: the next page, on its way or to be asked for. */
export function ListeFooter({
  sayfaYuksekligi: height,
  ...p
}: FooterProps & { sayfaYuksekligi?: number }) {
  if (!height) return <FooterIci {...p} />;
  if (!p.hata && !p.sonrasiVarMi) return null;
  // In a list of whole pages it is one more of them: whatever it says, they keep their places.
  return (
    <Kap className="w-full justify-center" style2={{ height }}>
      <FooterIci {...p} />
    </Kap>
  );
}

/** What a reader can do about an empty list. */
export type BosYolu = Pick<MesajYazProps, 'Ikon' | 'bilgi' | 'butonBaslik' | 'butonOnPress'>;
type BosProps = { loading: boolean; metin: string; yenidenDene: () => void; yol?: BosYolu };

/** In the place of the rows while there are none. */
export function ListeBosGorunumu({ loading, metin, yenidenDene, yol }: BosProps) {
  const { yenidenDene: baslik } = useCeviri('ortak');
  if (loading) {
    return (
      <Kap className="h-100vh">
        <Yukleniyor />
      </Kap>
    );
  }
  return (
    <Kap className="min-h-100vh">
      {/* Also under a tall header it stands in sight. */}
      <Kap className="min-h-60vh">
        <MesajYaz baslik={metin} butonBaslik={baslik} butonOnPress={yenidenDene} {...yol} />
      </Kap>
    </Kap>
  );
}
