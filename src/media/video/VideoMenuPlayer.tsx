/*
 * Wraps a small picture of a video in a menu whose sheet holds the large player. The trigger is
 * the children if there are any, else the poster, else a small player that is not told to play.
 */
import { memo, type ReactNode } from 'react';
import { Kap } from '../../ui/Kap';
import { AcilirMenu } from '../../ui/sheet/AcilirMenu';
import { AcilirMenuView } from '../../ui/sheet/AcilirMenuView';
import { VideoResmi } from '../VideoResmi';
import { VideoPlayer } from './VideoPlayer';

type Props = {
  item: { video?: string; poster?: string | null };
  width: number;
  /** In the place of the small picture. */
  children?: ReactNode;
  /**
   * Goes to the menu, so it has no effect without a video.
   */
  className?: string;
  kontrolleriGoster?: boolean;
  nativeOnLongPress?: () => void;
};

function VideoMenuPlayerHam({
  item: { video, poster },
  width,
  children,
  className,
  kontrolleriGoster,
  nativeOnLongPress,
}: Props) {
  // Without an address there is nothing to open, and the children are drawn bare.
  if (!video) return children;
  // A null or empty poster also leads to the small player.
  const kucukResim = poster ? (
    <VideoResmi src={poster} width={width} />
  ) : (
    <Kap style2={{ width }}>
      <VideoPlayer video={video} baseWidthForce={width} />
    </Kap>
  );
  return (
    <AcilirMenu
      className={className}
      renkTuru="forceSiyah"
      nativeIsNoDynamic
      uxTuru="webModal"
      nativeOnLongPress={nativeOnLongPress}
      icerik={() => (
        <AcilirMenuView className="bg-siyah-gunduz">
          <VideoPlayer
            video={video}
            poster={poster}
            isOdaklandi
            isForceSesAcik
            kontrolleriGoster={kontrolleriGoster}
          />
        </AcilirMenuView>
      )}
    >
      {children ?? kucukResim}
    </AcilirMenu>
  );
}

/** A small video that plays with sound in a sheet. */
export const VideoMenuPlayer = memo(VideoMenuPlayerHam);
