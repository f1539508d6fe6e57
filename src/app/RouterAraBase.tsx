import { QueryProvider } from '../api/QueryProvider';
import { RouterNativeBase } from '../nav/screens/RouterNativeBase';
import { useNativeNavSurumu } from '../state/useNativeNavSurumu';

/** Everything that a login starts afresh: the request cache and the navigator with its screens. */
export function RouterAraBase() {
  const surum = useNativeNavSurumu();
  return (
    <QueryProvider currentDid={surum}>
      <RouterNativeBase key={surum} />
    </QueryProvider>
  );
}
