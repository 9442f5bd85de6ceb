/*
 * Files that the browser holds have addresses without a name. Here the name stands behind the "#",
 * where it does no harm, so that such a file is known by its extension like any other.
 */

export const blobAddress = (content: Blob, name: string) =>
  `${URL.createObjectURL(content)}#${encodeURIComponent(name)}`;

export const blobName = (address: string) =>
  decodeURIComponent(address.slice(address.indexOf('#') + 1));
