/*
 * Lists the chapters of a story, each with arrows to move it, a row that leads to the editor and a
 * menu. A move sends a request and rearranges nothing here: the order on screen is that of
 * item.bolumler, so it changes only when the owner passes in a newer item. For that reason
 * onHikayeDegisti goes to the move request as well as to each HikayemBolumMenu.
 */
import { useState } from 'react';
import { doluOgeler } from '../../../base/doluOgeler';
import { nu } from '../../../base/nu';
import { useCeviri } from '../../../lang/useCeviri';
import { useEkMetin } from '../../../lang/useEkMetin';
import { useLinkHikayeBolumEkle } from '../../../links/useLinkHikayeBolumEkle';
import type { HikayeBolumOzet, HikayemItem } from '../../../records/hikaye';
import { ButonIkon } from '../../../ui/button/ButonIkon';
import { IkonAsagi, IkonYukari } from '../../../ui/icon/ikonlar';
import { Kap } from '../../../ui/Kap';
import { AcilirMenuItem } from '../../../ui/sheet/AcilirMenuItem';
import { useZamanHesapla } from '../../../ui/time/useZamanHesapla';
import { Yazi } from '../../../ui/Yazi';
import { HikayemBolumMenu } from './HikayemBolumMenu';
import { type HikayeDegisti, useHikayemIstegi } from './useHikayemIstegi';

type Props = { item: Partial<HikayemItem>; onHikayeDegisti: HikayeDegisti };
type Yon = 'yukari' | 'asagi';

/** The chapters of a story, to be put in order and edited. */
export function HikayemBolumlerDuzenleIcerik({ item, onHikayeDegisti }: Props) {
  const m = useCeviri('ortak').hikayemBolumler;
  const ek = useEkMetin();
  const zamanHesapla = useZamanHesapla();
  const link = useLinkHikayeBolumEkle();
  // The arrow that was pressed last, so that only this button shows the spinner. It is not cleared
  // after the request and need not be, because it counts only together with loading.
  const [tasinan, setTasinan] = useState<{ id: unknown; yon: Yon }>();
  // One request serves all rows, so the id of the chapter is given to gonder with each move. It
  // also means that only one move runs at a time.
  const { loading, gonder } = useHikayemIstegi('hikayeler/bolumler/siraTasi', '', onHikayeDegisti);
  const bolumler = doluOgeler(item.bolumler);

  // A press during a running move is dropped, as the service would otherwise get a second move
  // based on an order that is about to change. Moving chapter 12 up sends id 12 with isYukari 1,
  // moving it down sends 0.
  const tasi = ({ id }: HikayeBolumOzet, yon: Yon) => {
    if (loading) return;
    setTasinan({ id, yon });
    void gonder({ id, isYukari: yon === 'yukari' ? 1 : 0 });
  };
  // While a move runs every arrow is disabled, but the spinner needs both the id and the direction
  // to match. The two arrows of one chapter would otherwise spin together.
  const tasiButonu = (bolum: HikayeBolumOzet, yon: Yon) => (
    <ButonIkon
      variant="silik"
      size="small"
      Ikon={yon === 'yukari' ? IkonYukari : IkonAsagi}
      accessTitle={ek(yon === 'yukari' ? 'yukariTasi' : 'asagiTasi')}
      disabled={loading}
      loading={loading && tasinan?.id === bolum.id && tasinan.yon === yon}
      onPress={() => tasi(bolum, yon)}
    />
  );
  return (
    <Kap className="w-full pt-6">
      <Yazi fb fontSize={18} className="ph-4 pb-3">
        {m.bolumler}
      </Yazi>
      {bolumler.length === 0 && (
        <Kap className="border-t border-b border-cizgi ph-4 pv-6">
          <Yazi silik fontSize={16}>
            {m.bolumYok}
          </Yazi>
        </Kap>
      )}
      {bolumler.length > 0 && (
        <Kap className="border-t border-b border-cizgi">
          {bolumler.map((bolum, sira) => {
            // sira decides which arrows a row gets. Of three chapters the first can only go down,
            // the second both ways and the third only up. A single chapter has nowhere to go, so
            // its column of arrows is left out altogether. The first row also has no line above
            // it, because the frame around the list draws one.
            const { yazi } = zamanHesapla({ input: bolum.tarihsaat_d, istenen: 'normal' });
            return (
              <Kap
                key={bolum.id}
                className={`flex-row items-center ph-3 pv-2 ${sira ? 'border-t border-cizgi-thin' : ''}`}
              >
                {bolumler.length > 1 && (
                  <Kap className="w-8 items-center gap-3">
                    {sira > 0 && tasiButonu(bolum, 'yukari')}
                    {sira < bolumler.length - 1 && tasiButonu(bolum, 'asagi')}
                  </Kap>
                )}
                <Kap className="flex-1">
                  <AcilirMenuItem
                    title={bolum.baslik}
                    bilgi={`${m.sonGuncelleme}: ${yazi} · ${m.kelime(bolum.sayiKelime ?? 0)}`}
                    bilgiFontSize={13}
                    label={
                      nu(bolum.isYayin)
                        ? { turu: 'yesil', size: 'small', children: m.yayinda }
                        : { turu: 'gri', size: 'small', children: m.taslak }
                    }
                    metin={bolum.metinFirst}
                    onPress={link({ id: bolum.id, hikayeId: bolum.hikayeId })}
                  />
                </Kap>
                <HikayemBolumMenu item={bolum} onHikayeDegisti={onHikayeDegisti} size="normal" />
              </Kap>
            );
          })}
        </Kap>
      )}
    </Kap>
  );
}
