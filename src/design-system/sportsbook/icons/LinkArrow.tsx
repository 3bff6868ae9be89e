import type { TextColor } from '../styles/styleProps';
import { Icon } from './Icon';

/** After a text or at the end of a row that leads somewhere. */
export const LinkArrow = ({ color = 'link' }: { color?: TextColor }) => (
  <Icon name="arrowRight" width={6} height={10} fill={color} />
);
