import { useGetNavParam } from './useGetNavParam';

/** The param by which a top tab knows itself. */
export const ListeTabNativeTabParamKey = '_nativeTabSeo';

export const useListeTabGetItem = (_web?: { webTabSeo?: string }) => ({
  tabSeo: useGetNavParam()(ListeTabNativeTabParamKey) as string | undefined,
});
