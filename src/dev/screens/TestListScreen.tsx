/*
 * Lists the names in test_routes as items that navigate to the route of the same name, with one
 * exception. Titles and subtitles are keys built from the name.
 */
import { NavigationService } from '@/navigation/NavigationService';
import { ListItem } from '@/ui/list/ListItem';
import { ListView } from '@/ui/list/ListView';

/**
 * The entry two opens test_icons, though its labels still use two.
 */
export const test_routes = [
  'one',
  'two',
  'demo',
  'tabs',
  'utils_app',
  'slider',
  'zoom',
  'lang',
  'p24',
  'url_tests',
  'logs',
  'lp',
  'empty',
  'push_test',
];

export function TestListScreen() {
  return (
    <ListView>
      {test_routes.map((name) => (
        <ListItem
          key={name}
          chevron
          title={`nav.${name}`}
          subtitle={`dev.scr.${name}`}
          onPress={() => NavigationService.navigateByName(name === 'two' ? 'test_icons' : name)}
        />
      ))}
    </ListView>
  );
}
