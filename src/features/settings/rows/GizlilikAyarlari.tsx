import { UyeAyarlar } from '../UyeAyarlar';

/** Who sees what of the member. */
export const GizlilikAyarlari = () => <UyeAyarlar url="gizlilikAyarlari" apiKey="gizlilik" />;
