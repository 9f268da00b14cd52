import type { FormFieldDefinition, InitialValue } from '@/components/forms/types';

/** Groups of four. A space waits after each full group but the last. */
export function formatCardNumber(text: string) {
  const grouped = text.replace(/\D/g, '').replace(/(\d{4})(?=\d)/g, '$1 ');
  return /\d{4}$/.test(grouped) && grouped.length < 16 ? `${grouped} ` : grouped;
}

/** What a field stores for a change. While deleting, a card number stays as it is, so that its spaces can go. */
export function cleanText(
  field: FormFieldDefinition | undefined,
  value: InitialValue | undefined,
  isDeleting = false,
) {
  const given = String(value || '');
  const text = field?.autoCapitalize === 'characters' ? given.toUpperCase() : given;
  const rule = field?.autoReplace;
  if (rule === 'credit-card') return isDeleting ? text : formatCardNumber(text);
  return rule ? text.replace(new RegExp(rule[0], rule[2]), rule[1]) : text;
}
