/**
 * Fetches the whole file, then has the browser save it through a link to its blob.
 */
export async function saveFile(address: string, name: string, onStart: () => void) {
  onStart();
  const answer = await fetch(address);
  if (!answer.ok) throw new Error(`The file answered ${answer.status}`);
  const link = document.createElement('a');
  link.href = URL.createObjectURL(await answer.blob());
  link.download = name;
  link.click();
  // The browser may still be reading the address after the click.
  setTimeout(() => URL.revokeObjectURL(link.href), 60_000);
  return true;
}
