/*
 * Shows the captcha's page in a web view and passes on what the page reports. Its messages arrive
 * as text and go through captchaMesajiniIsle, which picks the handler. Loading just removes the
 * spinner, expiry is told while the page stays open, and a token or an error first closes the page
 * and is then told.
 */
import { useRef, useState } from 'react';
import { siteUrl } from '../../base/config/adresler';
import { SayfaGorunumu } from '../../device/sharing/SayfaGorunumu';
import { useCeviri } from '../../lang/useCeviri';
import { BodyDiv } from '../../ui/BodyDiv';
import { Kap } from '../../ui/Kap';
import { UstMenu } from '../../ui/page/UstMenu';
import { Yukleniyor } from '../../ui/page/Yukleniyor';
import { captchaMesajiniIsle } from './captchaMesaji';
import { captchaSayfasi } from './captchaSayfasi';

type Props = {
  theme?: 'light' | 'dark';
  onVerify: (jeton: string) => void;
  onExpire: () => void;
  onError: () => void;
  onClose: () => void;
  kapat: () => void;
};

/** The page that tells people from robots. */
export function RecaptchaNative({ theme = 'light', kapat, ...p }: Props) {
  const { robotOlmadiginizOnaylayin } = useCeviri('ortak');
  // Built once on mounting. A later change of theme does not rebuild the page, which would throw
  // away a puzzle half solved.
  const [html] = useState(() => captchaSayfasi(theme));
  const [yukleniyor, setYukleniyor] = useState(true);
  // A ref, since two messages may come before the next drawing; kapan then calls onClose just
  // once.
  const kapandi = useRef(false);
  const kapan = () => {
    if (kapandi.current) return;
    kapandi.current = true;
    p.onClose();
  };
  const mesajGeldi = (metin: string) =>
    captchaMesajiniIsle(metin, {
      load: () => setYukleniyor(false),
      expire: p.onExpire,
      error: () => {
        kapan();
        p.onError();
      },
      verify: (jeton) => {
        kapan();
        // A message without a value gives '' here, not the text 'undefined'.
        p.onVerify(String(jeton ?? ''));
      },
    });
  return (
    <BodyDiv androidOnPressBackButton={kapan}>
      <Kap className="flex-1 bg-ana">
        <UstMenu solCarpi onPressSol={kapat} baslik={robotOlmadiginizOnaylayin} />
        <Kap className="flex-1">
          <SayfaGorunumu
            html={html}
            adres={siteUrl}
            kalsin={!yukleniyor}
            baslik={robotOlmadiginizOnaylayin}
            onMesaj={mesajGeldi}
          />
          {yukleniyor && (
            <Kap className="absolute top bottom left right flex-center">
              <Kap className="bg-gri rounded-3 p-6">
                <Yukleniyor sade />
              </Kap>
            </Kap>
          )}
        </Kap>
      </Kap>
    </BodyDiv>
  );
}
