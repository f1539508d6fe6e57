/*
 * Gives the slides one shared shape of props.
 */
import type { OkumaRaporuKaydi } from '../../../../records/okumaRaporu';

export type SlaytProps = { veri: OkumaRaporuKaydi; aktifMi?: boolean };
