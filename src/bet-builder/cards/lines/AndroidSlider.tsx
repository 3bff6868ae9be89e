import { nativeView } from '#/shell/bridge/nativeView';
import type { SliderProps } from './sliderProps';

interface SlideEvent {
  nativeEvent: { value: number };
}

interface NativeSliderProps extends Omit<SliderProps, 'onValueChange' | 'onSlidingComplete'> {
  onValueChange(event: SlideEvent): void;
  onSlidingComplete(event: SlideEvent): void;
}

const NativeSlider = nativeView<NativeSliderProps>('AndroidSlider');

/** The shell's slider. */
export const AndroidSlider = ({ onValueChange, onSlidingComplete, ...props }: SliderProps) => (
  <NativeSlider
    {...props}
    onValueChange={({ nativeEvent }) => onValueChange(nativeEvent.value)}
    onSlidingComplete={({ nativeEvent }) => onSlidingComplete(nativeEvent.value)}
  />
);
