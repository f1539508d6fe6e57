import { Kap } from '../../../ui/Kap';
import { Yazi } from '../../../ui/Yazi';

/** What the service has to say about a whole page. */
export const SayfaUyarisi = ({ children }: { children: string }) =>
  children ? (
    <Kap className="w-full bg-siyah-gunduz p-4">
      <Yazi fb fontSize={18} color="beyaz-gunduz">
        {children}
      </Yazi>
    </Kap>
  ) : null;
