import { typographyMappers } from '../../styles/typographyMappers';
import { Text } from './Text';
import { typeStyle, type SizedTextProps } from './typeStyle';

export function LabelText({ size, ...props }: SizedTextProps<'xs' | 'sm' | 'md' | 'lg' | 'xl'>) {
  return <Text {...typeStyle(typographyMappers.typographyLabel({ size }))} {...props} />;
}
