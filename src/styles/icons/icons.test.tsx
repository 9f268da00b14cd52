/*
 * Checks the icon table against the name lists of the sets, and the ways in which specs and sizes
 * fail. The first test collects the offending keys, so a failure shows them together.
 */
import { render } from '@testing-library/react-native';
import { crashLog } from '@/platform/crashReporter/crashReporter';
import { svgIcons } from './drawings';
import { AppIcon } from './glyphSets';
import { icons } from './icons';
import { iconTable } from './iconTable';
import { stockIconNames } from './StockIcon';
import { SvgIcon } from './SvgIcon';

test('every key names something that its set can draw', () => {
  const ownSets: Record<string, string[]> = {
    'ostrel-app': Object.keys(AppIcon.glyphMap),
    svg: Object.keys(svgIcons),
  };
  // A spec without a name passes, as there is nothing to look up.
  const undrawable = Object.keys(iconTable).filter((key) => {
    const { name, type = 'ostrel-app' } = icons.get(key);
    return name !== undefined && !(ownSets[type] ?? stockIconNames).includes(name);
  });
  expect(undrawable).toEqual([]);
  expect(AppIcon.glyphMap.bookmark).toBe(0xe946);
});

test('a spec is the caller’s own, and an unknown key gives the error mark', () => {
  // Changing this copy must not reach the table, where the size stays 25.
  icons.get('user.edit').size = 1;
  expect(icons.get('user.edit').size).toBe(25);
  expect(icons.get('constructor')).toEqual({ type: 'ostrel-app', name: 'network-error', color: '#EB0000' });
});

test('a negative size is reported once, and size 0 only leaves a breadcrumb', () => {
  render(<SvgIcon name="add" size={0} />);
  expect(crashLog).toMatchObject({ reports: [], breadcrumbs: [{ message: 'SvgIcon.style' }] });
  render(<SvgIcon name="add" size={-4} />);
  // The -4 above set a flag that lives as long as the module, so -5 adds no second report.
  render(<SvgIcon name="add" size={-5} />);
  expect(crashLog.reports).toHaveLength(1);
});
