import { type IconKey, icons } from '@/styles/icons/icons';
import { IconBase, type IconBaseProps } from '@/ui/icon/IconBase';
import { type IconSource, isIconElement } from '@/ui/icon/IconNode';

export type IconProps = IconBaseProps & {
  /** A key of the icon registry, a description, or a ready element. The other properties win over a description. */
  icon?: IconKey | (string & {}) | IconSource | null;
};

/** The app's icon. A description that names no set means the app's icon font. */
export function Icon({ icon, color, ...props }: IconProps) {
  const source: IconSource = typeof icon === 'string' ? icons.get(icon) : (icon ?? {});
  if (isIconElement(source)) return source;
  return (
    <IconBase
      {...source}
      {...props}
      type={props.type ?? source.type ?? 'ostrel-app'}
      color={color || source.color}
    />
  );
}

/** Gives a button's icon description the app's icon font, where it names no set. */
export const withAppIconSet = (icon?: IconSource): IconSource | undefined =>
  !icon || isIconElement(icon) ? icon : { ...icon, type: icon.type ?? 'ostrel-app' };
