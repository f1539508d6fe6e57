export { page as pageNoSsr } from './page';
