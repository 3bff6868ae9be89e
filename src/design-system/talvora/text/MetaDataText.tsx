import { typographyMappers } from '../../styles/typographyMappers';
import { Text, type SizedTextProps } from './Text';

export function MetaDataText({ size, ...props }: SizedTextProps<'sm' | 'md'>) {
  return <Text typography={typographyMappers.typographyMeta({ size })} {...props} />;
}
