/*
 * Renders the single request page as it is, without props.
 */
import { IstekDetaySayfasi } from './IstekDetaySayfasi';

export const IstekGoster = () => <IstekDetaySayfasi />;
