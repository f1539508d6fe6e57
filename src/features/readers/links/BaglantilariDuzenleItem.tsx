/*
 * Draws one row of the link editor, with its value and the buttons to move, delete and edit it.
 * Deleting goes from sor, which asks, to sil, which sends the request and hands its promise to
 * degistir, so the list changes by the reply. While that request is on its way the row's buttons
 * are disabled.
 */
import { useApiV2Get } from '../../../api/useApiGet';
import { gidenIslem, gidenVarMi, useGiden } from '../../../base/gidenIslem';
import { nu } from '../../../base/nu';
import { useCeviri } from '../../../lang/useCeviri';
import { useEkMetin } from '../../../lang/useEkMetin';
import { useSetAlertModal } from '../../../state/message/useSetAlertModal';
import { ButonIkon } from '../../../ui/button/ButonIkon';
import { IkonAsagi, IkonMtCopKutusuBos, IkonYukari } from '../../../ui/icon/ikonlar';
import { Kap } from '../../../ui/Kap';
import { OkurResmi } from '../../../ui/picture/OkurResmi';
import { YazarResmi } from '../../../ui/picture/YazarResmi';
import { Yazi } from '../../../ui/Yazi';
import { BaglantilarDuzenleForm } from './BaglantilarDuzenleForm';
import type { Baglanti } from './baglanti';
import { useBaglantiTuru } from './baglantiTurlerConfig';
import { secilebilirler } from './secilebilirler';
import { TurRozeti } from './TurRozeti';
import type { BaglantiCevabi, BaglantiDegistir } from './useBaglantilarim';

type Props = {
  item: Baglanti;
  degistir: BaglantiDegistir;
  /**
   * Left out for the first link, as onAsagi is for the last; the row then draws no such button.
   */
  onYukari?: () => void;
  onAsagi?: () => void;
};

/**
 * Shows the value according to the kind: a post by its member and number, a picked kind by the
 * name and picture of its record, the others by the raw text. A picked kind whose record is
 * missing or has no name shows the kind's title followed by the text sec.
 */
function Deger({ item }: { item: Baglanti }) {
  const { sec, gonderiMetni } = useCeviri('okurlar');
  const { baslik } = useBaglantiTuru()(item.tur);
  const { tur, gonderi } = item;
  if (tur === 'gonderi') {
    return <Yazi tekSatir>{gonderiMetni(gonderi?.uye?.kadi ?? '', nu(gonderi?.id))}</Yazi>;
  }
  // Own keys alone count, so a kind named like an inherited member, such as "toString", is still
  // shown as text.
  if (!Object.hasOwn(secilebilirler, tur)) return <Yazi tekSatir>{item.deger}</Yazi>;
  // The first record that is there gives name and picture, while the kind decides which picture
  // component draws it.
  const kayit = item.kitap ?? item.yazar ?? item.okur;
  const Resim = tur === 'lirevo' ? OkurResmi : YazarResmi;
  return (
    <Kap className="flex-row items-center gap-2">
      {!!kayit?.resim && <Resim r={kayit.resim} w={32} alt={kayit.adi} />}
      <Yazi tekSatir className="shrink-1">
        {kayit?.adi || `${baslik} ${sec}`}
      </Yazi>
    </Kap>
  );
}

/** One of the member's links, with all that can be done to it. */
export function BaglantilariDuzenleItem({ item, degistir, onYukari, onAsagi }: Props) {
  const m = useCeviri('okurlar');
  const ek = useEkMetin();
  const { baslik: turAdi } = useBaglantiTuru()(item.tur);
  const setAlertModal = useSetAlertModal();
  const apiV2Get = useApiV2Get();
  const { id } = item;
  // The id is part of the key, so deleting one link does not block the buttons of the others.
  const anahtar = `baglantiSil ${id}`;
  const siliniyor = !!useGiden(anahtar);

  const sil = async () => {
    // Looks at the requests at the moment of the call, whereas siliniyor is as old as the last
    // render. A second confirmation sends nothing while the first request runs.
    if (gidenVarMi(anahtar)) return;
    // The id tells degistir to replace just this link by what the reply holds under the same id.
    // After a deletion that is nothing, so the row goes; a reply without a list leaves it in
    // place.
    await gidenIslem(anahtar, true, async () =>
      degistir(apiV2Get<BaglantiCevabi>({ url: 'uyeler/baglantilar/sil', data: { id } }), id),
    );
  };
  const sor = () =>
    setAlertModal({
      baslik: m.sil,
      bilgi: m.silmekIstediginizeEminMisiniz,
      onTamam: () => void sil(),
    });
  // Spread into the buttons below. Without "as const" variant and size would widen to string and
  // no longer fit props that take fixed names.
  const dugme = { variant: 'silik', size: 'small', disabled: siliniyor } as const;
  return (
    <Kap className="border border-cizgi rounded-3 p-3 gap-3">
      <Kap className="flex-row items-center gap-3">
        <TurRozeti tur={item.tur} />
        <Kap className="flex-1">
          <Yazi silik tekSatir fontSize={14}>
            {item.baslik || turAdi}
          </Yazi>
          <Deger item={item} />
        </Kap>
      </Kap>
      <Kap className="flex-row justify-end gap-3">
        {onAsagi && (
          <ButonIkon {...dugme} Ikon={IkonAsagi} accessTitle={ek('asagiTasi')} onPress={onAsagi} />
        )}
        <ButonIkon {...dugme} Ikon={IkonMtCopKutusuBos} accessTitle={m.sil} onPress={sor} />
        <BaglantilarDuzenleForm item={item} degistir={degistir} disabled={siliniyor} />
        {onYukari && (
          <ButonIkon
            {...dugme}
            Ikon={IkonYukari}
            accessTitle={ek('yukariTasi')}
            onPress={onYukari}
          />
        )}
      </Kap>
    </Kap>
  );
}
