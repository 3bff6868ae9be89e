import { typographyMappers } from '../../styles/typographyMappers';
import { Text, type SizedTextProps } from './Text';

export function JumboText({ size, ...props }: SizedTextProps<'sm' | 'md' | 'lg' | 'xl' | 'xxl'>) {
  return <Text typography={typographyMappers.typographyJumbo({ size })} {...props} />;
}
