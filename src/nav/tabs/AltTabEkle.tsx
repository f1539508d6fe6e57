import { memo } from 'react';
import { PaylasMenu } from '../../features/posts/compose/menu/PaylasMenu';
import { IkonMtEkle } from '../../ui/icon/ikonlar';
import { Kap } from '../../ui/Kap';

/** The button for a new post, floating over the tab bar. */
export const AltTabEkle = memo(() => (
  <PaylasMenu className="absolute top-eksi-16 right-3 active:opacity-85">
    <Kap className="bg-mavi rounded-full wh-13 flex-center">
      <IkonMtEkle fontSize={27} color="beyaz" />
    </Kap>
  </PaylasMenu>
));
