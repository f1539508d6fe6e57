/*
 * Shows the message screen to a member, a request to sign in to a visitor and a waiting page to
 * everybody else. For a member the `id` of the page decides both columns: with it the right one
 * holds that thread, without it the left holds the list and the right an invitation to write. The
 * socket side and the thread share one ref, which is registered here once and handed down.
 */
import { useEffect, useRef } from 'react';
import { useCeviri } from '../../../lang/useCeviri';
import { useEkMetin } from '../../../lang/useEkMetin';
import { useGetParams } from '../../../links/page/useGetParams';
import type { Sayi } from '../../../records/degerler';
import { useUyeDurum, useZiyaretciMi } from '../../../state/useUyeBilgileri';
import { IkonMesajGonder } from '../../../ui/icon/ikonlar';
import { Kap } from '../../../ui/Kap';
import { OrtaBuyuk } from '../../../ui/OrtaBuyuk';
import { MesajYaz } from '../../../ui/page/MesajYaz';
import { MesajYazGirisYap } from '../../../ui/page/MesajYazGirisYap';
import { UstMenu } from '../../../ui/page/UstMenu';
import { UyeBekleniyor } from '../../../ui/page/UyeBekleniyor';
import type { AcilirMenuIslemleri } from '../../../ui/sheet/acilirMenuProps';
import { type MesajlarIslemRef, sohbetKaydet, useMesajlarSocket } from '../core/mesajlarSoketi';
import { Mesajlar } from '../thread/Mesajlar';
import { YeniMesajAraVeSecModal } from '../YeniMesajAraVeSecModal';
import { Konusmalar } from './Konusmalar';
import { useKlasor } from './useKlasor';

function YeniMesajDaveti() {
  const ek = useEkMetin();
  // The button and the sheet are siblings, so the press reaches the sheet through this ref; while
  // it is still null the press does nothing.
  const menuRef = useRef<AcilirMenuIslemleri>(null);
  return (
    <>
      <MesajYaz
        Ikon={IkonMesajGonder}
        baslik={ek('yeniMesajYaz')}
        butonBaslik={ek('yeniMesaj')}
        butonOnPress={() => menuRef.current?.setVisible()}
      />
      <YeniMesajAraVeSecModal yeniMesajInitial="" menuRef={menuRef} />
    </>
  );
}

function MesajlarIc() {
  const { id } = useGetParams<{ id: Sayi }>();
  const soket = useMesajlarSocket();
  const mesajlarIslemRef: MesajlarIslemRef = useRef(null);
  // One registration lasts for the whole mount, because the ref object stays the same while its
  // content changes with `id`. What `sohbetKaydet` returns becomes the cleanup.
  useEffect(() => sohbetKaydet(mesajlarIslemRef), []);
  // Without an `id` the ref is emptied, so nothing of a thread that was left stays reachable
  // through it.
  useEffect(() => {
    if (id) soket.current.join(id);
    else mesajlarIslemRef.current = {};
  }, [id, soket]);
  // The `key` mounts a new thread for each `id`, so local state of one conversation does not carry
  // over into the next.
  return (
    <OrtaBuyuk
      seciliSutun={id ? 'sag' : 'sol'}
      sol={id ? null : <Konusmalar />}
      sag={
        id ? (
          <Mesajlar key={id} konusmaId={id} mesajlarIslemRef={mesajlarIslemRef} />
        ) : (
          <YeniMesajDaveti />
        )
      }
    />
  );
}

/** A folder of conversations, or one of them. */
export function MesajlarBase() {
  const { mesajlar } = useCeviri('ortak');
  const uyeMi = useUyeDurum();
  const ziyaretciMi = useZiyaretciMi();
  const { id } = useGetParams<{ id: Sayi }>();
  const klasor = useKlasor();
  if (uyeMi) return <MesajlarIc />;
  if (ziyaretciMi) return <MesajYazGirisYap />;
  // The back button is left out only at the root of the inbox; another folder or a single
  // conversation keeps it.
  return (
    <Kap className="flex-1 bg-ana">
      <UstMenu baslik={mesajlar} geriYok={!id && klasor === 'gelen'} />
      <UyeBekleniyor />
    </Kap>
  );
}
