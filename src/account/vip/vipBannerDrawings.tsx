import { useId } from 'react';
import Svg, { Circle, Defs, LinearGradient, Path, Stop } from 'react-native-svg';

const navy = '#0B1B2B';

/** The metal of the VIP programme, from the top to the bottom of what it fills. */
function Gold({ id }: { id: string }) {
  return (
    <Defs>
      <LinearGradient id={id} x1={0} y1={0} x2={0} y2={1}>
        <Stop offset={0} stopColor="#F6E3A1" />
        <Stop offset={1} stopColor="#B8892B" />
      </LinearGradient>
    </Defs>
  );
}

/** Bands of light that fall across the banner's right part. */
export const SvgVipBannerBackground = () => (
  <Svg width={200} height={48} viewBox="0 0 200 48" aria-hidden>
    <Path d="M60 0h40L76 48H36z" fill="#FFFFFF" fillOpacity={0.04} />
    <Path d="M116 0h84v48H92z" fill="#FFFFFF" fillOpacity={0.07} />
  </Svg>
);

/** The banner cuts its top and foot off. */
export function SvgVipBannerBackgroundShield() {
  const gold = useId();
  return (
    <Svg width={112} height={48} viewBox="0 0 112 48" aria-hidden>
      <Gold id={gold} />
      <Path
        d="M8-14L56-26L104-14V20C104 44 84 62 56 74C28 62 8 44 8 20z"
        fill={navy}
        stroke={`url(#${gold})`}
        strokeWidth={2}
      />
    </Svg>
  );
}

export function SvgVipBannerBackgroundLogo() {
  const gold = useId();
  return (
    <Svg width={69} height={32} viewBox="0 0 69 32" aria-hidden>
      <Gold id={gold} />
      <Circle cx={15} cy={16} r={12} fill="none" stroke={`url(#${gold})`} strokeWidth={2} />
      <Path
        d="M15 8.5l2.2 4.8l5.2.6l-3.9 3.5l1.1 5.1l-4.6-2.6l-4.6 2.6l1.1-5.1l-3.9-3.5l5.2-.6z"
        fill={`url(#${gold})`}
      />
      <Path
        d="M33 9l5 14L43 9M48 9v14M54 23V9h5a4.2 4.2 0 0 1 0 8.5h-5"
        fill="none"
        stroke={`url(#${gold})`}
        strokeWidth={3}
        strokeLinejoin="round"
      />
    </Svg>
  );
}
