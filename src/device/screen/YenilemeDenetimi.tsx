export { RefreshControl as YenilemeDenetimi } from 'react-native';
