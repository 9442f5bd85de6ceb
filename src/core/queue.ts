/** Does one thing after the other. What fails is reported, and keeps nothing that comes after it. */
export function createQueue(report: (reason: unknown) => void) {
  let last: Promise<unknown> = Promise.resolve();
  return <Result>(work: () => Promise<Result>) => {
    const result = last.then(work);
    last = result.catch(report);
    return result;
  };
}
