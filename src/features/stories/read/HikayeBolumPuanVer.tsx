/*
 * Shows the member's rating in a small button and opens a sheet to change it, with ten stars and,
 * once a rating exists, a remove button. The value shown comes from `useKaydedilen`, which is
 * given the record's rating and `soruldu`; `degeriKaydet` saves a new one under the same key.
 * While a save is under way the menu and its buttons are disabled. A rating of 0 means none, on
 * the screen and in the request.
 */
import { useApiV2Get } from '../../../api/useApiGet';
import { degeriKaydet, useKaydedilen } from '../../../base/kaydedilen';
import { sayisi } from '../../../base/sayisi';
import { useCeviri } from '../../../lang/useCeviri';
import type { HikayeBolum } from '../../../records/hikaye';
import { ButonIkon } from '../../../ui/button/ButonIkon';
import { ButonWithIkon } from '../../../ui/button/ButonWithIkon';
import { IkonMtCopKutusuBos, IkonYildiz, IkonYildizBos } from '../../../ui/icon/ikonlar';
import { Kap } from '../../../ui/Kap';
import { AcilirMenu } from '../../../ui/sheet/AcilirMenu';
import { AcilirMenuBaslik } from '../../../ui/sheet/AcilirMenuBaslik';
import { AcilirMenuView } from '../../../ui/sheet/AcilirMenuView';

const puanlar = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10];
// Three buttons in a row; the last row holds one, and room for two.
const birPay = { flexGrow: 1, flexBasis: '30%' };
/**
 * 62% is two shares of 30% with some room for the gap between them. The box with this style is
 * drawn even when it is empty, so the tenth button does not stretch across the row.
 */
const ikiPay = { flexGrow: 2, flexBasis: '62%' };

type Props = { item: Pick<Partial<HikayeBolum>, 'id' | 'uyePuan'>; soruldu?: number };

/** The member's rating of a chapter. */
export function HikayeBolumPuanVer({ item, soruldu }: Props) {
  const { hikayeBolumPuan, puan: puanYazisi } = useCeviri('ortak');
  const apiGet = useApiV2Get();
  // The chapter's id is part of the key, so each chapter has a rating and a running save of its
  // own.
  const anahtar = `bolumPuanVer ${item.id}`;
  const { deger: puan = 0, gidiyorMu } = useKaydedilen(anahtar, sayisi(item.uyePuan), soruldu);

  // Choosing the rating already held, or any during a save, sends nothing and leaves the sheet
  // open. Otherwise the sheet closes first and the save goes on without it: a change from 7 to 9
  // sends 9, and removing sends 0.
  const puanVer = (yeni: number, kapat: () => void) => {
    if (yeni === puan || gidiyorMu) return;
    kapat();
    const data = { id: item.id, puan: yeni };
    void degeriKaydet(anahtar, yeni, () => apiGet({ url: 'hikayeler/bolumler/puanVer', data }));
  };

  return (
    <AcilirMenu
      disabled={gidiyorMu}
      accessTitle={puan ? `${puanYazisi}: ${puan}` : puanYazisi}
      hitSlop={6}
      icerik={({ setHiddenVisible }) => (
        <AcilirMenuView>
          <AcilirMenuBaslik>{hikayeBolumPuan.soru}</AcilirMenuBaslik>
          <Kap className="flex-row flex-wrap gap-2 ph-4">
            {puanlar.map((sayi) => (
              <Kap key={sayi} style2={birPay}>
                <ButonWithIkon
                  size="large"
                  variant={sayi === puan ? undefined : 'gri'}
                  Ikon={IkonYildiz}
                  disabled={gidiyorMu}
                  onPress={() => puanVer(sayi, setHiddenVisible)}
                >
                  {String(sayi)}
                </ButonWithIkon>
              </Kap>
            ))}
            <Kap style2={ikiPay}>
              {!!puan && (
                <ButonWithIkon
                  size="large"
                  variant="text"
                  className="ph-1"
                  Ikon={IkonMtCopKutusuBos}
                  disabled={gidiyorMu}
                  onPress={() => puanVer(0, setHiddenVisible)}
                >
                  {hikayeBolumPuan.kaldir}
                </ButonWithIkon>
              )}
            </Kap>
          </Kap>
        </AcilirMenuView>
      )}
    >
      {puan ? (
        <ButonWithIkon size="small" variant="gri" Ikon={IkonYildiz} noPress>
          {String(puan)}
        </ButonWithIkon>
      ) : (
        <ButonIkon size="small" variant="gri" Ikon={IkonYildizBos} noPress />
      )}
    </AcilirMenu>
  );
}
