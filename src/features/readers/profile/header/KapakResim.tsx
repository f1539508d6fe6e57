/*
 * Shows the given cover, or the default one when the address is null or empty. The window's width
 * goes to `Resim`, while a style class sets the height.
 */
import { varsayilanResimler } from '../../../../media/varsayilanResimler';
import { useGenislik } from '../../../../style/useWindowSizes';
import { Resim } from '../../../../ui/picture/Resim';

/** A profile's cover, as wide as the window. */
export function KapakResim({ resim }: { resim?: string | null }) {
  const genislik = useGenislik();
  return (
    <Resim
      src={resim || varsayilanResimler.kapak}
      width={genislik}
      alt=""
      className="w-full h-kapak-resmi"
      nativeImgClassName="w-full h-kapak-resmi"
    />
  );
}
