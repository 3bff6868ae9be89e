import { typographyMappers } from '../../styles/typographyMappers';
import { Text, type SizedTextProps } from './Text';

interface BodyTextProps extends SizedTextProps<'xs' | 'sm' | 'md' | 'lg' | 'xl'> {
  strong?: boolean;
  strikethrough?: boolean;
}

export function BodyText({ size, strong, strikethrough, ...props }: BodyTextProps) {
  return <Text typography={typographyMappers.typographyBody({ size, strong, strikethrough })} {...props} />;
}
