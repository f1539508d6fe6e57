/*
 * Shows the contact form until a message has gone out, then a thank-you in its place. The form
 * reports success through onBasarili, which flips the one piece of state here. The topic may come
 * from the page's parameters or from the prop.
 */
import { useState } from 'react';
import { useCeviri } from '../../../lang/useCeviri';
import { useGetParams } from '../../../links/page/useGetParams';
import { CrossContentBase } from '../../../ui/CrossContentBase';
import { IkonMtBegenDolu } from '../../../ui/icon/ikonlar';
import { Kap } from '../../../ui/Kap';
import { MesajYaz } from '../../../ui/page/MesajYaz';
import { UstMenu } from '../../../ui/page/UstMenu';
import { IletisimForm } from './IletisimForm';

/** The reader tells the staff what is wrong, or what they think. */
export function SorunBildir({ konu }: { konu?: string }) {
  const { sorunBildir, geriBildiriminizIcinTesekkurler } = useCeviri('ortak');
  // A non-empty topic in the parameters wins over the prop.
  const params = useGetParams<{ konu: string }>();
  // Never set back, so another message needs a fresh mount of this page.
  const [gonderildi, setGonderildi] = useState(false);
  return (
    <Kap className="flex-1 bg-ana">
      <UstMenu baslik={sorunBildir} />
      {gonderildi ? (
        <MesajYaz
          Ikon={IkonMtBegenDolu}
          ikonFontSize={55}
          baslik={geriBildiriminizIcinTesekkurler}
        />
      ) : (
        <CrossContentBase>
          <IletisimForm konu={params.konu || konu} onBasarili={() => setGonderildi(true)} />
        </CrossContentBase>
      )}
    </Kap>
  );
}
