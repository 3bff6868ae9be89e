type Work = (isOverdue: boolean) => unknown;

interface Task {
  work: Work | null;
}

function runTask(task: Task) {
  const rest = task.work?.(false);
  task.work = typeof rest === 'function' ? (rest as Work) : null;
  if (task.work) setImmediate(runTask, task);
}

const NORMAL_PRIORITY = 3;

/**
 * React's work in the order of its arrival, timers and answers in between. Without a scheduler of the platform React
 * queues it as microtasks, and a screen that waits for its code would never let anything else run.
 */
export const nativeRuntimeScheduler = {
  unstable_ImmediatePriority: 1,
  unstable_UserBlockingPriority: 2,
  unstable_NormalPriority: NORMAL_PRIORITY,
  unstable_LowPriority: 4,
  unstable_IdlePriority: 5,
  unstable_scheduleCallback(_priority: number, work: Work): Task {
    const task = { work };
    setImmediate(runTask, task);
    return task;
  },
  unstable_cancelCallback(task: Task) {
    task.work = null;
  },
  unstable_getCurrentPriorityLevel: () => NORMAL_PRIORITY,
  unstable_shouldYield: () => false,
  unstable_requestPaint: () => undefined,
  unstable_now: () => performance.now(),
};
