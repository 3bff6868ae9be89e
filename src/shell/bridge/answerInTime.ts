/** For what the app can do without: nothing when the device refuses, or needs longer. */
export async function answerInTime<Answer>(answer: Promise<Answer>, limitInMs: number): Promise<Answer | undefined> {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const end = new Promise<undefined>((resolve) => {
    timer = setTimeout(() => resolve(undefined), limitInMs);
  });
  try {
    return await Promise.race([answer, end]);
  } catch {
    return undefined;
  } finally {
    clearTimeout(timer);
  }
}
