import { typographyMappers } from '../../styles/typographyMappers';
import { Text, type SizedTextProps } from './Text';

interface ButtonTextProps extends SizedTextProps<'xs' | 'sm' | 'md' | 'lg'> {
  strong?: boolean;
}

export function ButtonText({ size, strong, ...props }: ButtonTextProps) {
  return <Text typography={typographyMappers.typographyButton({ size, strong })} {...props} />;
}
