/*
 * Renders the order card and the foundation picker on their own and checks how they react when new
 * props arrive. The parent's part is played by hand: onChange is a mock, so a new foundationId
 * reaches the picker only through the next rerender.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { OrderCard } from './OrderCard';
import { OrderCardFoundations } from './OrderCardFoundations';

const foundations = [
  { id: 1, name: 'First' },
  { id: 2, name: 'Second' },
];

test('a complete card may start collapsed, and opens when it becomes an error', () => {
  const card = {
    label: 'order.labels.address',
    content: <Text>Inside</Text>,
    collapsed: true,
    showError: true,
  };
  render(<OrderCard {...card} filled />);
  expect(screen.queryByText('Inside')).toBeNull();

  screen.rerender(<OrderCard {...card} filled={false} />);
  expect(screen.getByText('Inside')).toBeVisible();
});

test.each([
  [false, 0, /Join Ostrel Club/],
  [true, 6, /Reach the Bronze level/],
])('without points, membership %s at level %s is told %s', (ocParticipated, ocLevelId, notice) => {
  render(
    <OrderCardFoundations {...{ foundations, ocParticipated, ocLevelId }} points={-1} onChange={jest.fn()} />,
  );
  expect(screen.getByText(notice)).toBeVisible();
});

test('switching support off and on again restores the last foundation', async () => {
  const props = { foundations, points: 17, onChange: jest.fn() };
  render(<OrderCardFoundations {...props} foundationId={2} />);
  await screen.findByText(/you will receive 17 pts/);
  fireEvent(screen.getByLabelText('Donate my points to a foundation'), 'valueChange', false);
  // The mock keeps no state, so the null that the switch has just reported must be passed back in
  // here. The 2 expected from the last call can then come only from what the component remembered.
  screen.rerender(<OrderCardFoundations {...props} foundationId={null} />);
  fireEvent(screen.getByLabelText('Donate my points to a foundation'), 'valueChange', true);
  expect(props.onChange.mock.calls).toEqual([[null], [2]]);
});
