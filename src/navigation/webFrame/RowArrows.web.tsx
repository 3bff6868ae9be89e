import { useEffect, useState } from 'react';
import { isHoverableDevice } from '#/design-system/browser-kit/isHoverableDevice';
import { navigationZIndex } from '#/design-system/sportsbook/constants/layers';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Touchable } from '#/design-system/sportsbook/press/Touchable';
import { findAround, isRow } from './scrollers';

const SIZE = 36;
/** From the edges of the row. */
const MARGIN = 8;
/** Of what is in sight: the last card stays, as the first one. */
const STEP = 0.8;

/** The row below the pointer that goes on beyond its edges. */
function findRow(target: EventTarget | null): Element | undefined {
  const row = target instanceof Element ? findAround(target, isRow) : undefined;
  return row?.closest('[role="dialog"]') ? undefined : row;
}

interface Place {
  row: Element;
  left: number;
  right: number;
  middle: number;
  canGoBack: boolean;
  canGoOn: boolean;
}

function findPlace(row: Element): Place {
  const { left, right, top, bottom } = row.getBoundingClientRect();
  const { scrollLeft, clientWidth, scrollWidth } = row;
  return {
    row,
    left,
    right,
    middle: (top + Math.min(bottom, window.innerHeight)) / 2,
    canGoBack: scrollLeft > 1,
    canGoOn: scrollLeft + clientWidth < scrollWidth - 1,
  };
}

/** The arrows themselves are no part of the row. */
const isArrow = (target: EventTarget | null) =>
  target instanceof Element && target.closest('[data-row-arrow]') !== null;

/**
 * Rows that go on beyond their edges have no scroll bar. A finger moves them, and so does the keyboard; for a mouse there
 * are arrows over the row that it points at.
 */
export function RowArrows() {
  const [place, setPlace] = useState<Place>();
  useEffect(() => {
    if (!isHoverableDevice()) return undefined;
    function follow({ target }: Event) {
      if (isArrow(target)) return;
      const row = findRow(target);
      setPlace(row && findPlace(row));
    }
    // The row moves, or the page with it.
    const followScroll = () => setPlace((current) => current && findPlace(current.row));
    document.addEventListener('pointerover', follow);
    document.addEventListener('scroll', followScroll, true);
    return () => {
      document.removeEventListener('pointerover', follow);
      document.removeEventListener('scroll', followScroll, true);
    };
  }, []);
  if (!place) return null;
  const { row, left, right, middle, canGoBack, canGoOn } = place;
  const move = (direction: 1 | -1) => row.scrollBy({ left: direction * STEP * row.clientWidth, behavior: 'smooth' });
  return (
    <>
      {canGoBack && <Arrow name="arrowLeft" left={left + MARGIN} middle={middle} onPress={() => move(-1)} />}
      {canGoOn && <Arrow name="arrowRight" left={right - MARGIN - SIZE} middle={middle} onPress={() => move(1)} />}
    </>
  );
}

interface ArrowProps {
  name: 'arrowLeft' | 'arrowRight';
  left: number;
  middle: number;
  onPress(): void;
}

const Arrow = ({ name, left, middle, onPress }: ArrowProps) => (
  <div data-row-arrow aria-hidden>
    <Touchable
      fixed
      left={left}
      top={middle - SIZE / 2}
      width={SIZE}
      height={SIZE}
      borderRadius={SIZE / 2}
      backgroundColor="content"
      shadow={{ orientation: 'center', blur: 8 }}
      alignChildren="center"
      contentPosition="center"
      zIndex={navigationZIndex}
      tabIndex={-1}
      onInteraction={onPress}
    >
      <Icon name={name} size={14} fill="link" />
    </Touchable>
  </div>
);
