/*
 * Turns contact addresses into entries, keeps those the device can open, and then dials, offers a
 * selector or shows the contacts in a toast. Both selectors get `open` as their callback.
 */
import { openModalSelectorIOS, openNativeSelector } from '@/components/modals/modalApi';
import { _ } from '@/i18n/translate';
import { opener } from '@/platform/opener/opener';
import { os } from '@/platform/os/os';
import { toast } from '@/runtime/toast';
import { Logger } from '@/utils/log/logger';
import { canOpenScheme } from '@/utils/web/origin';

const labelFor = (scheme: string) =>
  scheme === 'tel' ? 'labels.phone_to' : scheme === 'mailto' ? 'labels.email_to' : undefined;

/**
 * An empty array makes flatMap skip an address without a lower-case scheme. "tel:+48 22 100" keeps
 * "+48 22 100" as the text to show, while its url becomes "tel:+4822100".
 */
function readEntry(address: string, index: number) {
  const [, type, rest] = /^([a-z]+):(.+)$/.exec(address) ?? [];
  if (!type || !rest) return [];
  const label = labelFor(type);
  // On iOS the label is part of the name; elsewhere it goes into the title.
  const name = os.isIOS && label ? `${_(label)} ${rest}` : rest;
  return [
    { id: index + 1, name, url: address.replace(/\s/g, ''), title: os.isIOS ? undefined : label, type, rest },
  ];
}

const open = ({ url }: { url: string }) => opener.open(url).catch(Logger.error);

/** Dials a lone phone number at once; otherwise asks which of the addresses to open. */
export async function openContact(addresses: readonly string[]) {
  const entries = addresses.flatMap(readEntry).filter(({ url }) => canOpenScheme(url));
  const openable = await Promise.all(entries.map(({ url }) => opener.canOpen(url)));
  // The answers are matched by index, so entries must keep its order and length until here.
  const offered = entries.filter((_entry, index) => openable[index]);
  const [first] = offered;

  if (!first) {
    // A device that cannot call or write still tells the shopper where to turn.
    if (entries.length > 0)
      toast(entries.map(({ rest }) => rest).join('\n'), undefined, undefined, { translated: true });
  } else if (offered.length === 1 && first.type === 'tel') await open(first);
  else if (os.isIOS) openModalSelectorIOS(first, offered, open);
  else openNativeSelector(first, offered, open, { props: { dontCheck: true } });
}
