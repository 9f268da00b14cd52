/** The key's last segment made readable: "actions.add_to_cart" gives "Add to cart". */
export function humanize(key: string) {
  const words = key.slice(key.lastIndexOf('.') + 1).replaceAll('_', ' ');
  return words.charAt(0).toUpperCase() + words.slice(1);
}

/** Whether a text begins like a translation key. */
export const matchPattern = (text: string) => /^([a-z]+(_[a-z]+)*\.)+[a-z]/.test(text);

/** Sentences, e-mail and web addresses may begin like a key, but must not be cut down to a last segment. */
export const isFreeText = (text: string) => /[\s@/]/.test(text);
