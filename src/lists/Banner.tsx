/*
 * Draws a picture at the size its row gives and makes it a button for the row's url. Both sizes go
 * through nu once, and the same olcu serves button, picture and native image, so they keep one
 * size.
 */
import { nu } from '../base/nu';
import { useLinkDisDirekt } from '../links/useLinkDisDirekt';
import { Dugme } from '../ui/Dugme';
import { Kap } from '../ui/Kap';
import { Resim } from '../ui/picture/Resim';

export type BannerSatiri = { width: number; height: number; resim: string; url: string };

/** A picture that leads out of the app. */
export function Banner({ veri }: { veri: BannerSatiri }) {
  const disLink = useLinkDisDirekt();
  const { width, height, resim, url } = veri;
  const olcu = { width: nu(width), height: nu(height) };
  return (
    <Kap className="w-full items-center pv-4">
      <Dugme style2={olcu} onPress={disLink(url)}>
        <Resim src={resim} width={olcu.width} alt="" style={olcu} nativeImgStyle={olcu} />
      </Dugme>
    </Kap>
  );
}
