import { type ScoreCellStyles, SharedBox } from './SharedBox';

const styles: ScoreCellStyles = {
  boxBorder: { backgroundColor: 'cardHighlight', borderColor: 'internal', borderRadius: 3 },
  fontVariation: 'default',
  fontSize: 'smallcopy',
  minWidth: 25,
  paddingX: 'smaller',
};

/** A statistic in the cell of a score. */
export function StatsBox({ stat }: { stat?: string }) {
  if (stat == null) return null;
  return <SharedBox value={stat} styles={styles} />;
}
