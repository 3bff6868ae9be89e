import LottieView from 'lottie-react-native';
import { StyleSheet } from 'react-native';
import type { LottieDocument } from './lottieDocument';

export interface LottiePlayerProps {
  document: LottieDocument;
  /** 1 is the document's own. */
  speed: number;
}

/** Plays a document once, from the moment on that it is drawn. */
export const LottiePlayer = ({ document, speed }: LottiePlayerProps) => (
  <LottieView source={document as never} speed={speed} autoPlay loop={false} style={StyleSheet.absoluteFill} />
);
