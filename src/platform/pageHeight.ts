/** A page's script that calls `send` with the height of its content, and again when that changes. */
export const reportHeight = (send: string) => `{
  const report = () => ${send}(String(document.documentElement.offsetHeight));
  // A browser may not draw a small frame, and then its observer sleeps.
  report();
  addEventListener('load', report);
  new ResizeObserver(report).observe(document.documentElement);
}`;
