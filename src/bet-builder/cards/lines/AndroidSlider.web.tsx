import { useEffect, useEffectEvent, useRef } from 'react';
import { SLIDER_HEIGHT, type SliderProps } from './sliderProps';

/** The browser's own slider. */
export function AndroidSlider(props: SliderProps) {
  const { min, max, increment, value, lineColor, onValueChange, onSlidingComplete, accessibilityLabel } = props;
  const input = useRef<HTMLInputElement>(null);
  // React's `onChange` is each step of a drag; only the browser's own event says that it has ended.
  const complete = useEffectEvent(() => onSlidingComplete(Number(input.current?.value)));
  useEffect(() => {
    const end = new AbortController();
    input.current?.addEventListener('change', () => complete(), end);
    return () => end.abort();
  }, []);
  return (
    <input
      ref={input}
      type="range"
      min={min}
      max={max}
      step={increment}
      value={value}
      aria-label={accessibilityLabel}
      onChange={({ target }) => onValueChange(Number(target.value))}
      style={{ width: '100%', height: SLIDER_HEIGHT, margin: 0, accentColor: lineColor }}
    />
  );
}
