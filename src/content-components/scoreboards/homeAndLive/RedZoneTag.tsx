import Svg, { Path, Rect } from 'react-native-svg';

/** "RZ" in a frame. */
export const RedZoneTag = ({ color }: { color: string }) => (
  <Svg width={22} height={16} viewBox="0 0 22 16" fill="none">
    <Rect x={0.75} y={0.75} width={20.5} height={14.5} rx={3} stroke={color} strokeWidth={1.5} />
    <Path
      d="M5 12V4h2.8a2.2 2.2 0 0 1 0 4.4H5M7.8 8.4L10 12M12.5 4H17l-4.5 8H17"
      stroke={color}
      strokeWidth={1.5}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </Svg>
);
