import { combineReducers, configureStore, Tuple } from '@reduxjs/toolkit';
import { aramaReducer } from './aramaSlice';
import { cacheReducer } from './cacheSlice';
import { dataDegisimReducer } from './dataDegisimSlice';
import { dynamicModalReducer } from './dynamicModalSlice';
import { genelReducer } from './genelSlice';
import { listeReducer } from './listeSlice';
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

export type Durum = ReturnType<typeof store.getState>;
