/*
 * The sign-in screen as a page, with GirisYap's default header.
 */
import { GirisYap } from './GirisYap';

export const GirisYapSayfasi = () => <GirisYap />;
