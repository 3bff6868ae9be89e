import { Column, type ColumnProps } from './Column';

interface CircleProps extends Omit<ColumnProps, 'width' | 'height' | 'borderRadius'> {
  size: number;
}

/** The ground of an icon or a logo, which stands in its middle. */
export const Circle = ({ size, ...props }: CircleProps) => (
  <Column
    {...props}
    width={size}
    height={size}
    borderRadius={size / 2}
    alignChildren="center"
    contentPosition="center"
  />
);
