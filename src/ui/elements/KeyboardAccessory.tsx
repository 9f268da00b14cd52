import { createContext, type PropsWithChildren, type ReactNode, use, useId } from 'react';
import { InputAccessoryView } from 'react-native';
import { os } from '@/platform/os/os';

type Accessory = { id: string; content: ReactNode };

const AccessoryContext = createContext<Accessory | undefined>(undefined);

/** A browser has no keyboard of its own to ride on, whichever paths it takes. */
export const hasAccessories = () => os.isIOS && !os.isBrowser;

/** Shows `content` above an iPhone's keyboard while a text field among the children that names `id` has the focus. */
export function KeyboardAccessory({ id, content, children }: PropsWithChildren<Accessory>) {
  return <AccessoryContext value={{ id, content }}>{children}</AccessoryContext>;
}

/** React Native gives an accessory to a single field, the first with its id. So each field has a copy of its own. */
export function useOwnAccessory(id: string | undefined) {
  const nativeID = useId();
  const accessory = use(AccessoryContext);
  if (!hasAccessories() || !id || accessory?.id !== id) return {};
  return {
    inputAccessoryViewID: nativeID,
    accessoryView: <InputAccessoryView nativeID={nativeID}>{accessory.content}</InputAccessoryView>,
  };
}
