/** The part that is read here of what React tells its developer tools about each component on the page. */
interface Drawing {
  type: unknown;
  flags: number;
  child: Drawing | null;
  sibling: Drawing | null;
  /** As it was before. */
  alternate: Drawing | null;
}

const HAS_RUN = 1;
let drawn: string[] = [];

function record({ child }: Drawing) {
  for (let part = child; part; part = part.sibling) {
    if (typeof part.type === 'function' && part.flags & HAS_RUN) drawn.push(part.type.name);
    // The same child as before: nothing below has been drawn.
    if (part.child !== part.alternate?.child) record(part);
  }
}

// React looks for its tools once, while it loads.
Object.assign(globalThis, {
  __REACT_DEVTOOLS_GLOBAL_HOOK__: {
    supportsFiber: true,
    inject: () => 1,
    onCommitFiberRoot: (_renderer: number, { current }: { current: Drawing }) => record(current),
  },
});

/** What has been drawn may have a size that others are then drawn by, a frame or two later. */
async function untilStill() {
  let before: number;
  do {
    before = drawn.length;
    for (let frame = 0; frame < 5; frame++) await new Promise(requestAnimationFrame);
  } while (drawn.length > before);
}

/** For tests that import it first: the names of the components that are drawn because of an act, one for each time. */
export async function drawnBy(act: () => Promise<unknown>): Promise<readonly string[]> {
  await untilStill();
  drawn = [];
  await act();
  await untilStill();
  return drawn;
}
