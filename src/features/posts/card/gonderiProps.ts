import type { EkranIzle } from '../../../lists/listeTurleri';
import type { Gonderi } from '../../../records/gonderi';
import type { MetinVariant } from '../../../ui/text/metinProps';
import type { UxTuru } from '../gonderiStyleBul';

export type GonderiProps = {
  gonderiVeri: Gonderi;
  uxTuru?: UxTuru;
  /** Where the card stands: "konu" hides the line that names the topic. */
  uxYer?: string;
  metinVariant?: MetinVariant;
  isOnEkran?: boolean;
  isOnEkranaYakin?: boolean;
  /** In place of the two: the card is told without being drawn again. */
  ekranIzle?: EkranIzle;
  /** The links of the compact cards do nothing. */
  disabled?: boolean;
  className?: string;
  onHedefiDuzenle?: () => void;
  onHedefiKaldir?: () => void;
  /** The list is about one book: its reviews don't name it. */
  noIncelemeKitap?: boolean;
};
