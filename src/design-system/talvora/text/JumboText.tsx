import { typographyMappers } from '../../styles/typographyMappers';
import { Text } from './Text';
import { typeStyle, type SizedTextProps } from './typeStyle';

export function JumboText({ size, ...props }: SizedTextProps<'sm' | 'md' | 'lg' | 'xl' | 'xxl'>) {
  return <Text {...typeStyle(typographyMappers.typographyJumbo({ size }))} {...props} />;
}
