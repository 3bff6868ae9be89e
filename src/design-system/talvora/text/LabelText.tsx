import { typographyMappers } from '../../styles/typographyMappers';
import { Text, type SizedTextProps } from './Text';

export function LabelText({ size, ...props }: SizedTextProps<'xs' | 'sm' | 'md' | 'lg' | 'xl'>) {
  return <Text typography={typographyMappers.typographyLabel({ size })} {...props} />;
}
