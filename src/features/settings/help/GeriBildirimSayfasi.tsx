/*
 * Collects a score from 1 to 10 and optional answers to a list of questions, then sends them as
 * one message. The questions come from the link that opened the page or else from the service.
 * Each answer is kept as a draft under a key made of the member and the question, written by its
 * own field and read again on sending. Depending on the state, the page shows thanks, a spinner, a
 * retry message or the form.
 */
import { useState } from 'react';
import { useIstekGetCache } from '../../../api/useIstekGetCache';
import { useIstekPost } from '../../../api/useIstekPost';
import { doluOgeler } from '../../../base/doluOgeler';
import { gidenIslem, gidenVarMi, useGiden } from '../../../base/gidenIslem';
import { metni } from '../../../base/metni';
import { useNonReactiveCallback } from '../../../base/useNonReactiveCallback';
import { Input } from '../../../forms/Input';
import { useYaziTaslagi } from '../../../forms/useYaziTaslagi';
import { yaziTaslagi } from '../../../forms/yaziTaslagi';
import { useCeviri } from '../../../lang/useCeviri';
import { useGetRouterCache } from '../../../links/page/useGetRouterCache';
import { useMesajHata } from '../../../state/message/useMesaj';
import { useUyeId } from '../../../state/useUyeBilgileri';
import { Buton } from '../../../ui/button/Buton';
import { CrossContentBase } from '../../../ui/CrossContentBase';
import { IkonMtBegenDolu } from '../../../ui/icon/ikonlar';
import { Kap } from '../../../ui/Kap';
import { SayfaMesaj } from '../../../ui/page/SayfaMesaj';
import { UstMenu } from '../../../ui/page/UstMenu';
import { Yukleniyor } from '../../../ui/page/Yukleniyor';
import { Yazi } from '../../../ui/Yazi';

/**
 * Starts at 1, which leaves 0 free to mean that no score was chosen.
 */
const puanlar = Array.from({ length: 10 }, (_, sira) => sira + 1);

type Sorular = { sorular?: string[] };

type CevapProps = { soru: string; anahtar: string; disabled: boolean };

function Cevap({ soru, anahtar, disabled }: CevapProps) {
  const { istegeBagli } = useCeviri('ortak');
  // The text lives in the draft and not in the page, so typing needs no callback to the parent.
  // The key must match the one gonder reads.
  const [cevap, taslak] = useYaziTaslagi(anahtar);
  return (
    <Input
      cokluSatir
      baslikNoTekSatir
      baslik={soru}
      placeholder={istegeBagli}
      disabled={disabled}
      value={cevap}
      onChangeText={taslak.yaz}
    />
  );
}

/** A score for the app, and answers to what the service wants to know. */
export function GeriBildirimSayfasi() {
  const m = useCeviri('ortak');
  // Present when the card that led here passed its questions along; otherwise undefined.
  const verilen = useGetRouterCache<Sorular>('geri-bildirim')?.sorular;
  const { sonuc, isFetching, yenile } = useIstekGetCache<{ formCek?: Sorular }>(
    'v2/genel/geriBildirimler/formCek',
    undefined,
    { hatadaDaYokla: true },
  );
  // Questions from the link win whenever they are an array, and the fetched ones fill in
  // otherwise. Blank texts are dropped. The wording also serves as React key and draft key, so it
  // is what identifies a question.
  const sorular = doluOgeler(Array.isArray(verilen) ? verilen : sonuc?._sonuc?.formCek?.sorular)
    .map(metni)
    .filter(Boolean);
  const istekPost = useIstekPost();
  const mesajHata = useMesajHata();
  // Pressing the chosen score again sets this back to 0.
  const [puan, setPuan] = useState(0);
  // Includes the member id, so members on one device have separate drafts. The same text names the
  // sending operation.
  const yer = `geriBildirimTaslak${useUyeId()}`;
  const anahtar = (soru: string) => `${yer}-${soru}`;
  const gonderiyor = !!useGiden(yer);
  const [bitti, setBitti] = useState(false);

  const gonder = useNonReactiveCallback(async () => {
    // Read once before the request, so that the message and the clean-up below work from the same
    // texts.
    const cevaplar = sorular.map((soru) => [soru, yaziTaslagi(anahtar(soru)).oku()] as const);
    // Unanswered questions are left out: with two questions and one answer, the message holds a
    // single heading and its answer. With no answers at all it is empty and the score goes alone.
    const mesaj = cevaplar
      .filter(([, cevap]) => cevap)
      .map(([soru, cevap]) => `**${soru}**:\n${cevap}\n\n`)
      .join('');
    const { bilgi } = await istekPost('v2/genel/geriBildirimler/ekle', { puan: `${puan}`, mesaj });
    // On refusal the drafts and the score stay, ready for another try.
    if (!bilgi) return;
    // Each draft is told the text that was sent, which may differ from what it holds by now.
    for (const [soru, cevap] of cevaplar) yaziTaslagi(anahtar(soru)).gonderildi(cevap);
    setBitti(true);
  });
  const gonderBasildi = () => {
    // A score is required, the answers are not.
    if (!puan) mesajHata(m.lutfenPuanVer);
    else if (!gidenVarMi(yer)) void gidenIslem(yer, true, gonder);
  };

  const baslik = m.geriBildirimGonder;
  // Comes before the checks on the questions, so a later fetch can't replace the thanks.
  if (bitti) {
    return (
      <Kap className="flex-1 bg-ana">
        <UstMenu baslik={baslik} />
        <Kap className="flex-1 flex-center p-4 gap-3">
          <IkonMtBegenDolu fontSize={40} color="kirmizi" />
          <Yazi fb fontSize={17} className="text-center">
            {m.geriBildirimBasariliMesaj}
          </Yazi>
        </Kap>
      </Kap>
    );
  }
  // Waits only while there is nothing to show; a fetch in the background leaves a form with
  // questions in place.
  if (!sorular.length && isFetching) {
    return (
      <Kap className="flex-1 bg-ana">
        <UstMenu baslik={baslik} />
        <Yukleniyor />
      </Kap>
    );
  }
  // No questions and no fetch under way: pressing the message asks the service again.
  if (!sorular.length) {
    return <SayfaMesaj menuBaslik={baslik} mesajOnPress={() => void yenile()} />;
  }
  return (
    <Kap className="flex-1 bg-ana">
      <UstMenu
        baslik={baslik}
        sagButon={
          <Buton size="small" className="mr-4" loading={gonderiyor} onPress={gonderBasildi}>
            {m.gonder}
          </Buton>
        }
      />
      <CrossContentBase contentClassName="p-4 gap-4">
        <Yazi fb fontSize={16}>
          {m.geriBildirimPuanBaslik}
        </Yazi>
        <Kap className="flex-row flex-wrap gap-2">
          {puanlar.map((deger) => (
            <Buton
              key={deger}
              size="large"
              className="min-w-12"
              variant={deger === puan ? 'siyah' : 'gri'}
              disabled={gonderiyor}
              onPress={() => setPuan(deger === puan ? 0 : deger)}
            >
              {`${deger}`}
            </Buton>
          ))}
        </Kap>
        {sorular.map((soru, sira) => (
          <Kap key={soru} className="flex-row gap-2">
            <Yazi fm className="w-4">{`${sira + 1}.`}</Yazi>
            <Kap className="flex-1">
              <Cevap soru={soru} anahtar={anahtar(soru)} disabled={gonderiyor} />
            </Kap>
          </Kap>
        ))}
      </CrossContentBase>
    </Kap>
  );
}
