import type { SVGProps } from 'react';
import type { DrawingProps } from '../../talvora/icon/drawing';

/** Those of the phone's drawings, so that `Icon` draws both. All go to the svg element, after its defaults. */
export interface BrowserIconProps extends DrawingProps {
  /** What a screen reader says. */
  title?: string;
  display?: 'block' | 'inline';
}

interface Layer {
  /** Lines, drawn with a round pen. */
  lines?: string;
  /** Filled areas. */
  areas?: string;
  /** Only brand marks have colours of their own. */
  color?: string;
}

interface Drawing {
  layers: readonly Layer[];
  /** Width and height of the field that the drawing stands in. */
  field?: number;
  pen?: number;
}

/** An icon in several colours. */
export function browserMark(name: string, { layers, field = 16, pen = 1.5 }: Drawing) {
  return function BrowserIcon({ title = name, ...props }: BrowserIconProps) {
    return (
      <svg
        width={16}
        height={16}
        viewBox={`0 0 ${field} ${field}`}
        fill="none"
        display="block"
        role="img"
        {...(props as SVGProps<SVGSVGElement>)}
      >
        <title>{title}</title>
        {layers.map(({ lines, areas, color = 'currentColor' }) => (
          <g key={lines ?? areas}>
            {areas && <path d={areas} fill={color} fillRule="evenodd" />}
            {lines && <path d={lines} stroke={color} strokeWidth={pen} strokeLinecap="round" strokeLinejoin="round" />}
          </g>
        ))}
      </svg>
    );
  };
}

/** An icon in the colour of the text around it. */
export const browserIcon = (name: string, layer: Omit<Layer, 'color'>) => browserMark(name, { layers: [layer] });
