import { Circle, G, Path, Rect } from 'react-native-svg';
import { corePalette as core } from '#/config/theme/tokens/corePalette';
import { picture } from './iconDrawing';
import { Badge, illustration, stroke, tick, tonesOf, type Tones } from './illustrationPieces';

/** A followed bet as the phone shows it outside the app, 120 wide and 46 high: both sides, and how far it has come. */
const Widget = ({ tones, hasOdds = false }: { tones: Tones; hasOdds?: boolean }) => (
  <>
    <Rect width={120} height={46} rx={10} fill={tones.paper} stroke={tones.line} strokeWidth={2} />
    <Circle cx={18} cy={16} r={7} fill={tones.brand} />
    <Rect x={31} y={13} width={34} height={6} rx={3} fill={tones.ground} />
    {hasOdds ? (
      <Rect x={84} y={8} width={26} height={16} rx={4} fill={tones.accent} />
    ) : (
      <Circle cx={102} cy={16} r={7} fill={tones.accent} />
    )}
    <Path d="M14 34h92" stroke={tones.ground} {...stroke} strokeWidth={6} />
    <Path d="M14 34h58" stroke={tones.brand} {...stroke} strokeWidth={6} />
  </>
);

/** The upper half of a locked phone, 148 wide. */
const LockedPhone = ({ tones }: { tones: Tones }) => (
  <>
    <Path d="M2 120V20A18 18 0 0 1 20 2h108a18 18 0 0 1 18 18v100" fill={tones.ground} />
    <Path d="M2 120V20A18 18 0 0 1 20 2h108a18 18 0 0 1 18 18v100" stroke={tones.line} {...stroke} />
    <Rect x={56} y={10} width={36} height={8} rx={4} fill={tones.line} />
    <Rect x={46} y={30} width={56} height={12} rx={6} fill={tones.paper} />
  </>
);

/** What it looks like to follow a bet outside the app. */
export const liveActivityIllustrations = {
  SvgLiveActivity: illustration([180, 120], (tones) => (
    <>
      <G transform="translate(16 0)">
        <LockedPhone tones={tones} />
      </G>
      <G transform="translate(10 54) scale(1.33)">
        <Widget tones={tones} />
      </G>
    </>
  )),
  SvgLiveActivityWidget: illustration([180, 88], (tones) => (
    <>
      <G transform="translate(6 14) scale(1.33)">
        <Widget tones={tones} />
      </G>
      <Badge x={162} y={18} sign={tick} tones={tones} />
    </>
  )),
  SvgLiveActivityWidgetWithOdd: illustration([180, 112], (tones) => (
    <>
      <G transform="translate(24 4) scale(1.1)" opacity={0.6}>
        <Widget tones={tones} />
      </G>
      <G transform="translate(10 42) scale(1.33)">
        <Widget tones={tones} hasOdds />
      </G>
    </>
  )),
  /** `fill` is the colour of the notification mark. */
  SvgBetLimitReached: picture([180, 112], (theme, fill) => {
    const tones = tonesOf(theme);
    return (
      <>
        {[0, 1, 2].map((position) => (
          <G
            key={position}
            transform={`translate(${30 - position * 12} ${4 + position * 19}) scale(${1 + position / 6})`}
          >
            <Widget tones={tones} />
          </G>
        ))}
        <Circle cx={164} cy={42} r={14} fill={fill ?? tones.accent} stroke={tones.paper} strokeWidth={3} />
        <Path d="M164 35v8M164 48.5v.5" stroke={fill ? core.coreWhite : '#10191B'} {...stroke} />
      </>
    );
  }),
};
