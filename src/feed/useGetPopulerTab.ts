/** The order last chosen for the popular lists; empty for the usual one. */
export const useGetPopulerTab = () => '';
