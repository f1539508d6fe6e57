/*
 * Puts the discovery list and the member's own list under one header as two tabs. The header has
 * no way back and holds the button that leads to writing a new story. The `seo` of the second tab,
 * `hikayelerim`, is also the name under which `HikayelerimListe` reads its params, so the two have
 * to change together.
 */
import { useCeviri } from '../../../lang/useCeviri';
import { useLink } from '../../../links/useLink';
import { ButonWithIkon } from '../../../ui/button/ButonWithIkon';
import { IkonMtDuzenleBos } from '../../../ui/icon/ikonlar';
import { Kap } from '../../../ui/Kap';
import { UstMenu } from '../../../ui/page/UstMenu';
import { ListeTab } from '../../../ui/tabs/ListeTab';
import { HikayelerimListe } from './HikayelerimListe';
import { HikayelerListe } from './HikayelerListe';

/**
 * Serves as the default tab and as the `seo` of the discovery tab, so the default cannot name a
 * tab that does not exist.
 */
export const hikayelerDefaultBolum = 'hikayeler';

/** Stories to discover, and the member's own. */
export function HikayelerSayfa() {
  const m = useCeviri('bolumler');
  const yaz = useLink('hikayeler/ekle');
  return (
    <Kap className="flex-1 bg-ana">
      <ListeTab
        nativeScrollEnabled={false}
        nativeDefaultTab={hikayelerDefaultBolum}
        ustMenu={
          <UstMenu
            geriYok
            baslik={m.hikayeler}
            sagButon={
              <Kap className="pr-4">
                <ButonWithIkon
                  size="small"
                  variant="cizgi"
                  Ikon={IkonMtDuzenleBos}
                  ikonFontSize={20}
                  onPress={yaz}
                >
                  {m.yaz}
                </ButonWithIkon>
              </Kap>
            }
          />
        }
        tabs={[
          { seo: hikayelerDefaultBolum, baslik: m.kesfet, Tab: HikayelerListe },
          { seo: 'hikayelerim', baslik: m.hikayelerim, Tab: HikayelerimListe },
        ]}
      />
    </Kap>
  );
}
