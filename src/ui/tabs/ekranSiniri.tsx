import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import { type ReactNode, useContext } from 'react';
import { HataSiniri, type YerineProps } from '../HataSiniri';
import { HataMesaji } from '../page/HataMesaji';
import { UstMenu } from '../page/UstMenu';

function HataEkrani(props: YerineProps) {
  const yigin = useContext(NavigationContext)?.getState();
  const rota = useContext(NavigationRouteContext);
  return (
    <>
      <UstMenu geriYok={yigin?.routes[0]?.key === rota?.key} />
      <HataMesaji {...props} />
    </>
  );
}

/** A screen that cannot be drawn says so, and can be left. */
export const ekranSiniri = ({ children }: { children: ReactNode }) => (
  <HataSiniri Yerine={HataEkrani}>{children}</HataSiniri>
);

/** The same for what lies inside a screen with a top bar of its own. */
export const icEkranSiniri = ({ children }: { children: ReactNode }) => (
  <HataSiniri Yerine={HataMesaji}>{children}</HataSiniri>
);
