/*
 * Draws a floating panel for choosing a member, forcing a view of the screen, reading the reply as
 * JSON and asking again. It holds no state of its own: each choice goes up through a callback and
 * comes back as a prop, so the parent decides what follows from it. One object of views supplies
 * the exported type, the buttons and their labels.
 */
import { memo, type ReactNode } from 'react';
import { HizliAramaModal } from '../../../forms/search/HizliAramaModal';
import { useCeviri } from '../../../lang/useCeviri';
import type { Sayi } from '../../../records/degerler';
import { Buton } from '../../../ui/button/Buton';
import { Dugme } from '../../../ui/Dugme';
import { IkonMtCarpi } from '../../../ui/icon/ikonlar';
import { JsonView } from '../../../ui/JsonView';
import { Kap } from '../../../ui/Kap';
import { AcilirMenu } from '../../../ui/sheet/AcilirMenu';
import { AcilirMenuScroll } from '../../../ui/sheet/AcilirMenuScroll';
import { Yazi } from '../../../ui/Yazi';

/**
 * The keys are exchanged with the parent and the values are button labels. A new key adds a button
 * and widens `FotoEkrani`, but the parent must also learn to draw that view, or choosing it leaves
 * the picture's place empty.
 */
const ekranlar = {
  otomatik: 'Otomatik',
  yukleniyor: 'Yükleniyor',
  hata: 'Hata',
  bekleme: 'Bekleme',
  basarili: 'Başarılı',
};
/** A view that is drawn whatever the service says; "otomatik" forces none. */
export type FotoEkrani = keyof typeof ekranlar;
/**
 * `Object.keys` is typed as `string[]`, hence the cast. Text keys keep their order of insertion,
 * so the buttons follow the object above.
 */
const ekranAdlari = Object.keys(ekranlar) as FotoEkrani[];

type Props = {
  /**
   * Undefined until a reply has been stored, and again after the parent clears the picture; a
   * short text then replaces the JSON button.
   */
  apiSonuc?: object;
  debugUyeId?: Sayi;
  debugUyeAdi?: string;
  secilenEkran: FotoEkrani;
  /**
   * Called without arguments, it drops the chosen member.
   */
  onUyeDegisti: (id?: Sayi, adi?: string) => void;
  onEkranDegisti: (ekran: FotoEkrani) => void;
  onYenile: () => void;
  /**
   * Offered only while a member is chosen.
   */
  onSifirla: () => void;
};

const Satir = ({ baslik, children }: { baslik: string; children: ReactNode }) => (
  <Kap className="gap-1">
    <Yazi silik fontSize={12}>
      {baslik}
    </Yazi>
    <Kap className="flex-row flex-wrap items-center gap-2">{children}</Kap>
  </Kap>
);

function YillikFotoDebugPanelHam(p: Props) {
  const { kapat } = useCeviri('ortak');
  // The same search is offered for the first choice and for a replacement, so only the label is a
  // parameter.
  const uyeSec = (yazi: string) => (
    <HizliAramaModal
      sadece="okur"
      ustMenuBaslik="Uye Sec"
      placeholder="Uye ara..."
      onSecildi={({ id, adi }) => p.onUyeDegisti(id, adi)}
    >
      <Buton noPress size="small" variant="cizgi">
        {yazi}
      </Buton>
    </HizliAramaModal>
  );
  // Being absolutely placed, the panel lies over the screen and doesn't push the picture aside.
  return (
    <Kap className="absolute left top z-index-10 w-80 pt-safe bg-ana rounded-br-2">
      <Kap className="p-4 gap-3">
        <Yazi fb fontSize={14}>
          DEBUG PANEL
        </Yazi>
        <Satir baslik="Uye:">
          {p.debugUyeId ? (
            <>
              <Yazi fontSize={14}>{`${p.debugUyeAdi} (${p.debugUyeId})`}</Yazi>
              {uyeSec('Degistir')}
              <Dugme hitSlop={10} accessTitle={kapat} onPress={() => p.onUyeDegisti()}>
                <IkonMtCarpi fontSize={16} color="kirmizi" />
              </Dugme>
            </>
          ) : (
            uyeSec('Uye Sec')
          )}
        </Satir>
        <Satir baslik="Ekran:">
          {ekranAdlari.map((ekran) => (
            <Buton
              key={ekran}
              size="small"
              variant={ekran === p.secilenEkran ? 'mavi' : 'silik'}
              onPress={() => p.onEkranDegisti(ekran)}
            >
              {ekranlar[ekran]}
            </Buton>
          ))}
        </Satir>
        <Satir baslik="API Yaniti:">
          {p.apiSonuc ? (
            <AcilirMenu
              icerik={() => (
                <AcilirMenuScroll contentClassName="ph-4">
                  <JsonView noKucultme json={p.apiSonuc} />
                </AcilirMenuScroll>
              )}
            >
              <Buton noPress size="small" variant="cizgi">
                JSON Gor
              </Buton>
            </AcilirMenu>
          ) : (
            <Yazi fontSize={14}>Henuz istek yapilmadi</Yazi>
          )}
        </Satir>
        <Kap className="flex-row gap-2">
          <Buton size="small" variant="mavi" onPress={p.onYenile}>
            Yenile
          </Buton>
          {!!p.debugUyeId && (
            <Buton size="small" variant="kirmizi" onPress={p.onSifirla}>
              Istegi Sifirla
            </Buton>
          )}
        </Kap>
      </Kap>
    </Kap>
  );
}

/** For administrators and testers: the picture of any member, and each view of the screen. */
export const YillikFotoDebugPanel = memo(YillikFotoDebugPanelHam);
