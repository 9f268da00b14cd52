import { mapValues, omit, pickBy } from 'es-toolkit';
import { LocalStorage } from '@/config/storage/LocalStorage';
import { oneSignal } from '@/platform/oneSignal/oneSignal';
import type { Tags } from '@/platform/oneSignal/types';
import { quietly } from '@/utils/async/callbacks';
import { oneAtATime } from '@/utils/async/oneAtATime';
import { recordOf } from '@/utils/data/conversions';

const KEY = 'onesignal_tags';

/** Null and the empty text delete a tag. */
export type TagChanges = Record<string, string | null>;

const now = () => new Date().toISOString();
const timeOf = (tags: Tags) => Date.parse(tags._tm ?? '');

/** Each operation reads and writes the whole record, so two at once would lose a tag. */
const inOrder = oneAtATime();

/** Whichever copy was changed last, the device's or the service's, replaces the other. */
async function synchronised(): Promise<Tags> {
  const local = mapValues(recordOf(await LocalStorage.getItem(KEY)), String);
  const remote = await oneSignal.getTags();
  if (Number.isNaN(timeOf(local)) || timeOf(remote) > timeOf(local)) {
    const adopted = Number.isNaN(timeOf(remote)) ? { ...remote, _tm: now() } : remote;
    await LocalStorage.setItem(KEY, adopted);
    return adopted;
  }
  if (timeOf(local) > timeOf(remote)) await oneSignal.sendTags(local);
  return local;
}

/** Gives the tags as saved, or false. */
const save = (changesFor: (tags: Tags) => TagChanges) =>
  quietly(
    () =>
      inOrder(async () => {
        const current = await synchronised();
        const merged = { ...current, ...changesFor(current) };
        const deleted = Object.keys(pickBy(merged, (value) => !value));
        const tags = { ...mapValues(omit(merged, deleted), String), _tm: now() };
        await LocalStorage.setItem(KEY, tags);
        await oneSignal.sendTags(tags);
        if (deleted.length > 0) await oneSignal.deleteTags(deleted);
        return tags as Tags;
      }),
    false as const,
  );

const deleting = (names: string[]) => Object.fromEntries(names.map((name) => [name, null]));

/** The push tags, kept on the device and in step with the service. No operation fails. */
export const OneSignalStore = {
  saveTag: (tags: TagChanges | string, value?: string | number | boolean | null) =>
    save(() => (typeof tags === 'string' ? { [tags]: value ? String(value) : null } : tags)),
  removeTag: (name: string) => save(() => deleting([name])),
  removeTags: (names: string[]) => save(() => deleting(names)),
  removeTagsByPattern: (pattern: RegExp) =>
    save((tags) => deleting(Object.keys(tags).filter((name) => name.match(pattern)))),
  removeAllTags: () => save((tags) => deleting(Object.keys(tags))),
  getTags: (): Promise<Tags> => quietly(() => inOrder(synchronised).catch(oneSignal.getTags), {}),
};
