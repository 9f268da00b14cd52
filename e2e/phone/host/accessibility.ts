import { descendants, type View } from './views';

/** React Native's older names, where they differ from the web's. */
const ROLES: Record<string, string> = { header: 'heading', image: 'img', adjustable: 'slider' };

/** An accessory rides on the keyboard, which never opens here. */
const isHidden = ({ name, props }: View) =>
  name === 'RCTInputAccessoryView' ||
  props.importantForAccessibility === 'no-hide-descendants' ||
  props.accessibilityElementsHidden === true ||
  props.display === 'none';

/** A native stack shows only its top card. */
export const shownChildren = ({ name, children }: View) =>
  (name === 'RNSScreenStack' ? children.slice(-1) : children).filter((child) => !isHidden(child));

const isField = ({ name }: View) => /TextInput/.test(name);
export const isSwitch = ({ name }: View) => /^(Android|RCT)?Switch$/.test(name);

export function roleOf(view: View) {
  const role = view.props.role ?? view.props.accessibilityRole;
  return role ? (ROLES[role] ?? role) : isField(view) && 'textbox';
}

export const isDisabled = ({ props }: View) =>
  Boolean(props.accessibilityState?.disabled || props.disabled) ||
  props.editable === false ||
  props.enabled === false;

const tidy = (text: string) => text.replace(/\s+/g, ' ').trim();

function read(view: View, withLabels: boolean): string {
  if (view.name === 'RCTRawText') return view.props.text ?? '';
  const label = withLabels && view.props.accessibilityLabel;
  return (
    label ||
    shownChildren(view)
      .map((child) => read(child, withLabels))
      .join(/Text$/.test(view.name) ? '' : ' ')
  );
}

export const textOf = (view: View) => tidy(read(view, false));

/** What a screen reader would say. */
export const nameOf = (view: View) => tidy(read(view, true) || (view.props.placeholder ?? ''));

export const shown = (views: View[]) => descendants(views, shownChildren);
