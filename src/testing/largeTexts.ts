// Import it before modules of the app: they take their measures for the largest texts, as the phone is set to them.
import { Dimensions } from 'react-native';

Object.assign(Dimensions.get('window'), { fontScale: 2 });
