import { typographyMappers } from '../../styles/typographyMappers';
import { Text } from './Text';
import { typeStyle, type SizedTextProps } from './typeStyle';

export function MetaDataText({ size, ...props }: SizedTextProps<'sm' | 'md'>) {
  return <Text {...typeStyle(typographyMappers.typographyMeta({ size }))} {...props} />;
}
