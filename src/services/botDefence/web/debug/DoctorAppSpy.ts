interface SpiedCall {
  args: readonly unknown[];
  response: unknown;
}

type Target = object;

const POLL_IN_MS = 100;

/** Tells of each call of a function that belongs to another script. */
export class DoctorAppSpy {
  on(target: Target, property: string, callback?: (call: SpiedCall) => void) {
    const previous: unknown = Reflect.get(target, property);
    Reflect.set(target, property, (...args: unknown[]) => {
      const response: unknown = typeof previous === 'function' ? previous(...args) : undefined;
      callback?.({ args, response });
      return response;
    });
  }

  /** The same once the function exists; the other script may take its time. */
  addSpyListen(target: Target, property: string, callback?: (call: SpiedCall) => void) {
    const timer = setInterval(() => {
      if (!Object.hasOwn(target, property)) return;
      clearInterval(timer);
      this.on(target, property, callback);
    }, POLL_IN_MS);
  }
}
