import { useEffect, useState } from 'react';
import { Image } from 'react-native';
import { useRetryOnline } from '#/navigation/frame/useRetryOnline';

interface Shape {
  uri: string;
  /** Its height in widths; 0 when it can't be had. */
  ratio: number;
}

/** How high a picture is across that width: nothing until that is known, 0 when there is no picture. */
export function useScaledImageSize(uri: string | undefined, targetWidth: number): number | undefined {
  const [shape, setShape] = useState<Shape>();
  const [attempt, setAttempt] = useState(0);
  const ratio = shape?.uri === uri ? shape?.ratio : undefined;

  useEffect(() => {
    if (!uri) return undefined;
    // A late answer may be about the picture that stood here before.
    let isCurrent = true;
    const take = (newRatio: number) => isCurrent && setShape({ uri, ratio: newRatio });
    Image.getSize(
      uri,
      (width, height) => take(width > 0 ? height / width : 0),
      (error) => {
        console.warn('The size of a picture is unknown:', uri, error);
        take(0);
      },
    );
    return () => void (isCurrent = false);
  }, [uri, attempt]);
  useRetryOnline(ratio === 0, () => setAttempt(attempt + 1));

  return uri ? ratio && ratio * targetWidth : 0;
}
