import { KuyrukIsle } from './KuyrukIsle';
import { useKuyruk } from './KuyrukProvider';

/** Works off the upload queue, once there is something in it. */
export const KuyrukIsleBase = () => (useKuyruk().length > 0 ? <KuyrukIsle /> : null);
