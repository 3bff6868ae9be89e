import { typographyMappers } from '../../styles/typographyMappers';
import { Text, type SizedTextProps } from './Text';

export function HeaderText({ size, ...props }: SizedTextProps<'xs' | 'sm' | 'md' | 'lg' | 'xl' | 'xxl'>) {
  return <Text typography={typographyMappers.typographyHeader({ size })} {...props} />;
}
