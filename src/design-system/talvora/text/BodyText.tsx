import { typographyMappers } from '../../styles/typographyMappers';
import { Text } from './Text';
import { typeStyle, type SizedTextProps } from './typeStyle';

interface BodyTextProps extends SizedTextProps<'xs' | 'sm' | 'md' | 'lg' | 'xl'> {
  strong?: boolean;
  strikethrough?: boolean;
}

export function BodyText({ size, strong, strikethrough, ...props }: BodyTextProps) {
  return <Text {...typeStyle(typographyMappers.typographyBody({ size, strong, strikethrough }))} {...props} />;
}
