import { combineReducers, configureStore, Tuple } from '@reduxjs/toolkit';
import { gidenleriDegistir } from '../base/gidenIslem';
import { aramaReducer } from './aramaSlice';
import { cacheReducer } from './cacheSlice';
import { dataDegisimReducer } from './dataDegisimSlice';
import { dynamicModalReducer } from './dynamicModalSlice';
import { genelReducer, uyeDegisti } from './genelSlice';
import { listeReducer } from './listeSlice';
import { oturumKoduBox } from './sessionManager';
import { sonAramalarReducer } from './sonAramalarSlice';
import { videoSaniyeleriReducer } from './videoSaniyeleriSlice';

/** The app's one store: in memory, for the whole run. */
export const store = configureStore({
  reducer: combineReducers({
    dataDegisim: dataDegisimReducer,
    genelCevap: genelReducer,
    aramalar: aramaReducer,
    cache: cacheReducer,
    sonAramalar: sonAramalarReducer,
    videoSaniyeleri: videoSaniyeleriReducer,
    liste: listeReducer,
    dynamicModal: dynamicModalReducer,
  }),
  middleware: () => new Tuple(),
  devTools: false,
});

// Also a logout without a connection leaves nothing of the member to whoever comes next.
oturumKoduBox.subscribe((kod, biten) => {
  gidenleriDegistir(kod, biten);
  store.dispatch(uyeDegisti());
});

export type Durum = ReturnType<typeof store.getState>;
