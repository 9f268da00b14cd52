/**
 * Points picture addresses at another size by rewriting the part that names it, without checking
 * that such a picture exists.
 */
export type ImageSize = 'xs' | 'sm' | 'md' | 'lg' | 'xl';

/** The address of the same picture in another size. */
export function getSizedOstrelImg<Address>(
  address: Address,
  size: ImageSize,
): Address extends string ? string : Address;
export function getSizedOstrelImg(address: unknown, size: ImageSize) {
  if (typeof address !== 'string') return address;
  return address.includes('nophoto-')
    ? address.replace(/nophoto-[d-x]{2}/, `nophoto-${size}`)
    : address.replace(/(\w)\/([lgmdsxup]{2})?\//, `$1/${size}/`);
}

export const sizedImages = (addresses: string[] | undefined, size: ImageSize) =>
  addresses?.map((address) => getSizedOstrelImg(address, size)) ?? [];
