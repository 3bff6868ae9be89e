/*
 * Puts a picture, or a drawn silhouette when `src` is missing or empty, into a round frame that
 * clips it. `alt` describes only the picture; the silhouette has a label of its own.
 */
import { Box, type BoxProps } from '../layout/Box';

interface AvatarProps extends Omit<BoxProps, 'src' | 'alt'> {
  src?: string;
  alt?: string;
}

/**
 * Equals the width of the svg's viewBox, so one unit of the path is one pixel. Props can resize
 * the frame, but the silhouette keeps this size.
 */
const DIAMETER = 32;
// The same in both modes, as the pictures are.
const GROUND = '#F7FBFF';
const SILHOUETTE = '#6A6F73';

/** A customer's picture in a round frame, or a silhouette. */
export function Avatar({ src, alt = 'User Avatar', ...props }: AvatarProps) {
  return (
    <Box width={DIAMETER} height={DIAMETER} borderRadius="borderRadiusCircle" overflow="hidden" bg={GROUND} {...props}>
      {src ? (
        <Box
          as="img"
          src={src}
          alt={alt}
          display="block"
          width="100%"
          height="100%"
          css={{ objectFit: 'cover', objectPosition: 'center center' }}
        />
      ) : (
        <svg
          display="block"
          width={DIAMETER}
          height={DIAMETER}
          viewBox="0 0 32 32"
          role="img"
          aria-label="Placeholder User Avatar"
        >
          <path d="M16 7a5.5 5.5 0 1 0 0 11a5.5 5.5 0 0 0 0-11zM5 32c0-7 4.5-11 11-11s11 4 11 11z" fill={SILHOUETTE} />
        </svg>
      )}
    </Box>
  );
}
