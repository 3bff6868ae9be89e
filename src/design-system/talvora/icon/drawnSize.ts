import type { SvgProps } from 'react-native-svg';

type Size = Pick<SvgProps, 'width' | 'height'>;

/** Where only one side is given the other keeps the field's shape; without either the drawing has its own size. */
export function drawnSize([fieldWidth, fieldHeight]: readonly [number, number], { width, height }: Size): Size {
  if (width === undefined && height === undefined) return { width: fieldWidth, height: fieldHeight };
  return {
    width: width ?? (Number(height) * fieldWidth) / fieldHeight,
    height: height ?? (Number(width) * fieldHeight) / fieldWidth,
  };
}
