import type { OkumaRaporuKaydi } from '../../../../api/kayit/okumaRaporu';

export type SlaytProps = { veri: OkumaRaporuKaydi; aktifMi?: boolean };
