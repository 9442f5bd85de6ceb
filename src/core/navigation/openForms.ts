/** The pages on which somebody writes, by the keys of their routes; one with two forms stands twice. */
const pages: string[] = [];

export const isForm = (page: string) => pages.includes(page);

/** From now on nobody but its author closes the page; gives back the step that ends this. */
export function keepForm(page: string) {
  pages.push(page);
  return () => void pages.splice(pages.indexOf(page), 1);
}
