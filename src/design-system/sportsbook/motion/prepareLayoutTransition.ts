import { LayoutAnimation } from 'react-native';

/** To call before a section opens or closes: what stands below it then glides to its new place. */
export const prepareLayoutTransition = () => LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
