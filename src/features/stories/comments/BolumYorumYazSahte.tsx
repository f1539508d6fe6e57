/*
 * Draws the member's picture, or the default one, beside a rounded box with a prompt. It takes no
 * text and handles no press itself: `BolumYorumYazMenu` uses it as its trigger when it gets no
 * children, in the smaller size for an answer.
 */
import { useCeviri } from '../../../lang/useCeviri';
import { varsayilanResimler } from '../../../media/varsayilanResimler';
import { useUyeBilgileri } from '../../../state/useUyeBilgileri';
import { Kap } from '../../../ui/Kap';
import { OkurResmi } from '../../../ui/picture/OkurResmi';
import { Yazi } from '../../../ui/Yazi';

/** Looks like a field; a press opens the real one in a sheet. */
export function BolumYorumYazSahte({ isSmall = false }: { isSmall?: boolean }) {
  const { yorumYaz, yanitla } = useCeviri('ortak').hikayeYorumYaz;
  const { resim, adi } = useUyeBilgileri();
  return (
    <Kap className="flex-row items-center gap-3">
      <OkurResmi r={resim || varsayilanResimler.profil} w={isSmall ? 32 : 40} alt={adi} />
      <Kap className={`flex-1 justify-center bg-gri rounded-full ph-4 ${isSmall ? 'h-8' : 'h-10'}`}>
        <Yazi silik fontSize={14}>
          {isSmall ? yanitla : yorumYaz}
        </Yazi>
      </Kap>
    </Kap>
  );
}
