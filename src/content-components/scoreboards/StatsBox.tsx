import { boxed, type ScoreCellStyles, SharedBox } from './SharedBox';

const styles: ScoreCellStyles = { ...boxed, minWidth: 25 };

/** A statistic in the cell of a score. */
export function StatsBox({ stat }: { stat?: string }) {
  if (stat == null) return null;
  return <SharedBox value={stat} styles={styles} />;
}
