import { QueryProvider } from '../api/QueryProvider';
import { useNativeNavSurumu } from '../links/page/useNativeNavSurumu';
import { RouterNativeBase } from './RouterNativeBase';

/** Everything that a login starts afresh: the request cache and the navigator with its screens. */
export function RouterAraBase() {
  const surum = useNativeNavSurumu();
  return (
    <QueryProvider currentDid={surum}>
      <RouterNativeBase key={surum} />
    </QueryProvider>
  );
}
