import type { RenderItemBilgisi } from '../../lists/listeTurleri';

/** Will draw a post in a list. */
export const listeRenderGonderi = (_bilgi: Partial<RenderItemBilgisi> & { uxYer?: string }) => null;
