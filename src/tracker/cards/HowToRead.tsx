import { useConfigContext } from '../data/ConfigProvider';
import { Sport } from '../model/vocabulary';
import { EmptySlide } from './EmptySlide';

/** What the lines of the drawing mean. */
export const HowToRead = () =>
  useConfigContext().sport === Sport.FOOTBALL ? (
    <EmptySlide title="Reading the field" description="Blue: line of scrimmage. Yellow: first down." />
  ) : (
    <EmptySlide title="Reading the court" description="Solid line: shot made. Dashed line: shot missed." />
  );
