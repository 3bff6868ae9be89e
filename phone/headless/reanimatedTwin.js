// oxlint-disable react/immutability -- the values live outside React on purpose, as the library's own do
'use no memo';

// The animation library on a phone without a UI thread: an animation is at its end at once, and values keep what they
// are told from one drawing to the next, so that whatever waits for an animation (a sheet that opens) goes on.
const { useEffect, useRef, useState } = require('react');
const scriptOnly = require('react-native-reanimated/mock.js');

const reactions = new Set();
let isReactionDue = false;

function valueChanged() {
  if (isReactionDue) return;
  isReactionDue = true;
  queueMicrotask(() => {
    isReactionDue = false;
    for (const react of reactions) react();
  });
}

function makeMutable(initial) {
  let current = initial;
  const set = (next) => {
    const value = typeof next === 'function' ? next(current) : next;
    if (Object.is(value, current)) return;
    current = value;
    valueChanged();
  };
  return {
    get: () => current,
    set,
    get value() {
      return current;
    },
    set value(next) {
      set(next);
    },
    modify: (change) => set(change ? change(current) : current),
    addListener() {},
    removeListener() {},
  };
}

function useSharedValue(initial) {
  return useState(() => makeMutable(initial))[0];
}

function useDerivedValue(compute) {
  const latest = useRef(compute);
  latest.current = compute;
  return useState(() => ({
    get: () => latest.current(),
    get value() {
      return latest.current();
    },
  }))[0];
}

function useAnimatedReaction(prepare, react) {
  const latest = useRef({ prepare, react, previous: null });
  Object.assign(latest.current, { prepare, react });
  useEffect(() => {
    const check = () => {
      const { current } = latest;
      const previous = current.previous;
      current.previous = current.prepare();
      if (!Object.is(previous, current.previous)) current.react(current.previous, previous);
    };
    reactions.add(check);
    check();
    return () => reactions.delete(check);
  }, []);
}

const doNothing = () => undefined;

module.exports = {
  ...scriptOnly,
  makeMutable,
  useSharedValue,
  useDerivedValue,
  useAnimatedReaction,
  useReducedMotion: () => true,
  useHandler: () => ({ context: {}, doDependenciesDiffer: false, useWeb: false }),
  useFrameCallback: () => ({ setActive: doNothing, isActive: false }),
  dispatchCommand: doNothing,
  setNativeProps: doNothing,
};
