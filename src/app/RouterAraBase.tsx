import { QueryProvider } from '../api/QueryProvider';
import { RouterNativeBase } from '../nav/RouterNativeBase';
import { useNativeNavSurumu } from './useNativeNavSurumu';

/** Everything that a login starts afresh: the request cache and the navigator with its screens. */
export function RouterAraBase() {
  const surum = useNativeNavSurumu();
  return (
    <QueryProvider currentDid={surum}>
      <RouterNativeBase key={surum} />
    </QueryProvider>
  );
}
