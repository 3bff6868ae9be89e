import { typographyMappers } from '../../styles/typographyMappers';
import { Text } from './Text';
import { typeStyle, type SizedTextProps } from './typeStyle';

interface ButtonTextProps extends SizedTextProps<'xs' | 'sm' | 'md' | 'lg'> {
  strong?: boolean;
}

export function ButtonText({ size, strong, ...props }: ButtonTextProps) {
  return <Text {...typeStyle(typographyMappers.typographyButton({ size, strong }))} {...props} />;
}
