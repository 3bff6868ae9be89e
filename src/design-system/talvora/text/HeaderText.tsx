import { typographyMappers } from '../../styles/typographyMappers';
import { Text } from './Text';
import { typeStyle, type SizedTextProps } from './typeStyle';

export function HeaderText({ size, ...props }: SizedTextProps<'xs' | 'sm' | 'md' | 'lg' | 'xl' | 'xxl'>) {
  return <Text {...typeStyle(typographyMappers.typographyHeader({ size }))} {...props} />;
}
