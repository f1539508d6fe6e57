import { KuyrukIsle } from './KuyrukIsle';
import { useKuyruk } from './KuyrukProvider';
import { useYarimVideolar } from './useYarimVideolar';

/** Works off the upload queue, once there is something in it. */
export function KuyrukIsleBase() {
  useYarimVideolar();
  return useKuyruk().length > 0 ? <KuyrukIsle /> : null;
}
