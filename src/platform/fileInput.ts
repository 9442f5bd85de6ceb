interface Choice {
  /** Which files the browser offers, as a file input takes it. */
  accept: string;
  multiple?: boolean;
}

/** Opens the browser's own choice of files; empty when the user picks nothing. */
export function chooseFiles({ accept, multiple = false }: Choice): Promise<File[]> {
  const input = document.createElement('input');
  Object.assign(input, { type: 'file', accept, multiple, hidden: true });
  document.body.append(input);
  return new Promise<File[]>((resolve) => {
    input.oncancel = () => resolve([]);
    input.onchange = () => resolve(Array.from(input.files ?? []));
    input.click();
  }).finally(() => input.remove());
}
