import { dialog } from './dialog';

/** Browsers without a share sheet copy the address. */
export async function shareAddress(address: string, title: string) {
  try {
    if (navigator.share) return await navigator.share({ url: address, title });
    await navigator.clipboard.writeText(address);
    await new Promise<void>((onPress) =>
      dialog(title, 'Enlace copiado', [{ text: 'Cerrar', onPress }]),
    );
  } catch (reason) {
    // Also a user who changed his mind ends here.
    console.warn(`The address was not shared: ${reason}`);
  }
}
