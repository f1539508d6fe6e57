/*
 * Returns one function that sends the composer's content. Inside taslak.gonder the photos are
 * uploaded first and the fields are posted with the resulting ids, so no post is stored when the
 * upload gives no result. After a success the attachments are emptied and useGonderiyeGit leads on
 * to the post.
 */
import { useApiPostObj } from '../../../api/useApiPost';
import { useNonReactiveCallback } from '../../../base/useNonReactiveCallback';
import type { Taslak } from '../../../forms/taslak';
import type { ApiCevabi } from '../../../records/ApiCevabi';
import type { Gonderi } from '../../../records/gonderi';
import type { IletiEkleri, IletiMetinleri } from './iletiEkleri';
import type { FotografIslemleri } from './photos/FotografPaylasimiButon';
import { useGonderiyeGit } from './useGonderiyeGit';

type IletiAlanlari = Record<
  'id' | 'konuId' | 'gonderiId' | 'ileti' | 'baslik' | 'yorumAyari' | 'konuyaOzgu',
  string
>;
type Cevap = ApiCevabi & { gonderi?: Gonderi | null };

/** Uploads the photos, stores the post and shows it. */
export function useIletiGonder(taslak: Taslak<IletiMetinleri>, ekler: IletiEkleri) {
  const apiPost = useApiPostObj();
  const gonderiyeGit = useGonderiyeGit();
  return useNonReactiveCallback(
    async (alanlar: IletiAlanlari, fotograflar: FotografIslemleri | null) => {
      const cevap = await taslak.gonder(async (): Promise<Cevap> => {
        const resimIdler = fotograflar ? await fotograflar.yukle() : '';
        // Here undefined means that the upload did not go through, while '' is a valid result
        // without photos. The made-up error stops the code below before the attachments are
        // cleared.
        if (resimIdler === undefined) return { hata: 1 };
        return apiPost<Cevap>({
          url: alanlar.id ? 'iletiDuzenle' : 'iletiEkle',
          data: { ...alanlar, resimIdler },
          kendiAdina: true,
        });
      });
      if (!cevap || cevap.hata) return;
      ekler.bosalt();
      gonderiyeGit(cevap.gonderi, !alanlar.id);
    },
  );
}
