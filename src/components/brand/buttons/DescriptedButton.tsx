import { NavigationService } from '@/navigation/NavigationService';
import type { RouteName } from '@/navigation/routes';
import { ListItem, type ListItemProps } from '@/ui/list/ListItem';

type Props = ListItemProps & {
  text: string;
  buttonText: string;
  /** Opened by a press, unless there is an `onPress`. */
  route?: RouteName;
};

/** A row with a description over the label of its action. */
export function DescriptedButton({ text, buttonText, route, onPress, ...props }: Props) {
  const openRoute = () => route && NavigationService.navigateByName(route);
  return (
    <ListItem
      upsideDown
      chevron
      borderTop
      title={text}
      subtitle={buttonText}
      onPress={onPress ?? openRoute}
      {...props}
    />
  );
}
