import { useState } from 'react';
import { Icon } from '../icons/Icon';
import { Image } from './Image';

interface AvatarProps {
  src?: string;
  /** Width and height. */
  size: number;
}

/** The customer's picture. One that has failed to load gives way to a drawing for good. */
export function Avatar({ src, size }: AvatarProps) {
  const [hasFailed, setHasFailed] = useState(false);
  if (!src || hasFailed) return <Icon name="avatarEmpty" size={size} testID="avatarEmpty" />;
  return (
    <Image
      src={src}
      resizeMode="cover"
      style={{ width: size, height: size, borderRadius: size / 2 }}
      onError={() => setHasFailed(true)}
    />
  );
}
