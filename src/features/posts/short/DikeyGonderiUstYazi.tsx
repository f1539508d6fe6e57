/*
 * Draws one small line over a video: the post's own upper text if it has one, otherwise a link to
 * its topic. With neither, the whole pill is left out.
 */
import { memo } from 'react';
import type { useLinkKonu } from '../../../links/useLinkKonu';
import type { Gonderi } from '../../../records/gonderi';
import { IkonMtGrupDolu, IkonMtRtDolu, IkonMtYorumDolu, IkonPin } from '../../../ui/icon/ikonlar';
import type { IkonTuru } from '../../../ui/icon/ikonProps';
import { Kap } from '../../../ui/Kap';
import { Yazi } from '../../../ui/Yazi';
import { YaziLink } from '../../../ui/YaziLink';

type Props = {
  gonderi: Gonderi;
  uxYer: string;
  linkKonu: ReturnType<typeof useLinkKonu>;
};

/**
 * The key type allows undefined, so a post without a kind can be looked up too. A kind that isn't
 * listed finds nothing, and its text then stands without an icon.
 */
const ikonlar = new Map<string | undefined, IkonTuru>([
  ['sabitlenmisGonderi', IkonPin],
  ['paylas', IkonMtRtDolu],
  ['yorum', IkonMtYorumDolu],
]);

const yaziProps = { tekSatir: true, fontSize: 12, color: 'beyaz-gunduz' } as const;

function DikeyGonderiUstYaziHam({ gonderi, uxYer, linkKonu }: Props) {
  const { ustYazi, ustYaziTuru, konu } = gonderi;
  // With no upper text and a topic of id 7, this is true on 'kisaVideolar' and false on 'konu',
  // where the next line then returns null.
  const konuMu = !ustYazi && !!konu?.id && uxYer !== 'konu';
  if (!ustYazi && !konuMu) return null;
  const Ikon = konuMu ? IkonMtGrupDolu : ikonlar.get(ustYaziTuru);
  return (
    <Kap className="self-start max-w-full flex-row items-center gap-1_5 rounded-full ph-3 pv-1_5 bg-overflow-color">
      {Ikon && <Ikon fontSize={12} color="beyaz-gunduz" />}
      {konuMu ? (
        <YaziLink {...yaziProps} className="shrink-1" onPress={linkKonu({ item: konu })}>
          {konu?.adi}
        </YaziLink>
      ) : (
        <Yazi {...yaziProps} className="shrink-1">
          {ustYazi}
        </Yazi>
      )}
    </Kap>
  );
}

/** Why a video stands here, or its topic. */
export const DikeyGonderiUstYazi = memo(DikeyGonderiUstYaziHam);
