import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import type { DimensionValue } from 'react-native';
import { fetchText, type JsxAST, parse, SvgAst } from 'react-native-svg';
import { Image } from '../../sportsbook/images/Image';

export interface RemoteDrawingProps {
  src: string;
  width?: number | string;
  height?: number | string;
  /** Takes the place of a picture that can't be shown. */
  fallback?: ReactNode;
  accessibilityLabel?: string;
  testID?: string;
}

interface PictureProps extends Omit<RemoteDrawingProps, 'fallback'> {
  /** The address has nothing of this kind. */
  onError(): void;
}

async function loadDrawing(src: string): Promise<JsxAST> {
  const text = (await fetchText(src)) ?? '';
  const drawing = /<svg\b/i.test(text) ? parse(text) : null;
  if (!drawing) throw new Error('No drawing');
  return drawing;
}

function Drawing({ src, onError, ...props }: PictureProps) {
  const [drawing, setDrawing] = useState<JsxAST>();
  const fail = useEffectEvent(onError);
  useEffect(() => {
    let isWanted = true;
    loadDrawing(src).then(
      (loaded) => isWanted && setDrawing(loaded),
      () => isWanted && fail(),
    );
    return () => {
      isWanted = false;
    };
  }, [src]);
  return drawing && <SvgAst ast={drawing} override={props} />;
}

function Photo({ width, height, ...props }: PictureProps) {
  const size = { width: width as DimensionValue, height: height as DimensionValue };
  return <Image {...props} resizeMode="contain" style={size} />;
}

const photoAddress = /\.(png|jpe?g|webp|gif)(?:[?#]|$)/i;

/** What phones draw in two ways: their own pictures hold no vector drawings. The address says which way is likely right. */
const kindsOf = (src: string) => (photoAddress.test(src) ? [Photo, Drawing] : [Drawing, Photo]);

/** A small picture from the web, as a rule a vector drawing. */
export function RemoteDrawing({ src, width = '100%', height = '100%', fallback, ...props }: RemoteDrawingProps) {
  const [failures, setFailures] = useState({ src, count: 0 });
  const count = failures.src === src ? failures.count : 0;
  const Picture = src ? kindsOf(src)[count] : undefined;
  if (!Picture) return fallback;
  return (
    <Picture
      {...props}
      // Nothing of the last one is left.
      key={src}
      src={src}
      width={width}
      height={height}
      onError={() => setFailures({ src, count: count + 1 })}
    />
  );
}
