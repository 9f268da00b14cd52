import { useEffect, useImperativeHandle, useLayoutEffect, useState, useSyncExternalStore } from 'react';
import { LayoutAnimation } from 'react-native';
import type { FormProps } from '@/components/forms/formProps';
import { phoneRules } from '@/components/forms/phone/phoneNumbers';
import { os } from '@/platform/os/os';
import { setGlobalMe } from '@/utils/log/debug';
import { useOnDemand } from '@/utils/react/onDemand';
import { FormModel } from './FormModel';

const animateNextLayout = () =>
  LayoutAnimation.configureNext(LayoutAnimation.create(150, 'linear', 'opacity'));

/** The form's model, built once. The caller is drawn again at each of its changes. */
export function useFormModel(props: FormProps) {
  const [form] = useState(() => new FormModel(props));
  useSyncExternalStore(form.changed.subscribe, () => form.state);
  useLayoutEffect(() => form.receive(props), [form, props]);
  useImperativeHandle(props.ref, () => form, [form]);
  useOnDemand(phoneRules, form.hasPhone);

  useEffect(() => {
    setGlobalMe(form, 'form');
    setGlobalMe(form, ['form', ...form.fields.map(({ name }) => name)].join('_'));
    // A text field asks for the focus itself, when it is ready to take it.
    if (form.autoFocused?.type === 'select') form.focusInput(form.autoFocused.name);
    return () => form.close();
  }, [form]);

  useEffect(
    () => (os.isIOS && !os.isBrowser ? form.changed.subscribe(animateNextLayout) : undefined),
    [form],
  );
  return form;
}
