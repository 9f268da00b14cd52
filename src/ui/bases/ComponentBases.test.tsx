/*
 * Mounts small probe classes on the bases and checks what gets through to them: a late `setState`,
 * a hidden `componentDidMount`, a rerender. `needsUpdate` is called on plain objects instead, as
 * it reads only `props` and `state` from `this`.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Controlled, ControlledPure, needsUpdate } from './ComponentBases';
import { WithNavigation } from './WithNavigation';

test.each([Controlled, ControlledPure])(
  'a controlled component takes state only while mounted (%#)',
  (Base) => {
    const ownHook = jest.fn();
    const updated = jest.fn();
    // Replaced at mount with a function that reaches `setState`, so the test can call it after the
    // unmount, as a slow request would.
    let answer = (_text: string) => {};
    class Probe extends Base<object, { text: string }> {
      override state = { text: 'waiting' };
      override componentDidMount() {
        ownHook();
      }
      override childDidMount() {
        answer = (text) => this.setState({ text }, updated);
      }
      override render() {
        return <Text>{this.state.text}</Text>;
      }
    }

    render(<Probe />);
    const probe: Probe = screen.UNSAFE_getByType(Probe).instance;
    act(() => answer('loaded'));
    expect(screen.getByText('loaded')).toBeTruthy();
    screen.unmount();
    // `mounted` is false by now, so the state is dropped along with its callback, and `updated`
    // stays at one call.
    answer('too late');

    expect(probe.mounted).toBe(false);
    expect(updated).toHaveBeenCalledTimes(1);
    expect(ownHook).not.toHaveBeenCalled();
    // `componentDidMount` calls the hook outside `quietly`, so the error of a missing override
    // reaches the caller.
    expect(() => new Base({}).componentDidMount?.()).toThrow("You must implement 'childDidMount()'");
  },
);

test('needsUpdate ignores new functions and equal styles, but no other record', () => {
  const current = { props: { size: 1, style: { flex: 1 }, onPress() {} }, state: null };
  const next = { size: 1, style: { flex: 1 }, onPress() {} };
  expect(needsUpdate.call(current, next, null)).toBe(false);
  expect(needsUpdate.call(current, { ...next, size: '1' }, null)).toBe(true);
  expect(needsUpdate.call(current, next, {})).toBe(true);
  // Two separate empty records count as a change, unlike two equal styles.
  expect(needsUpdate.call({ props: { item: {} }, state: null }, { item: {} }, null)).toBe(true);
});

test('_afterMount runs once', () => {
  const afterMount = jest.fn();
  class Probe extends WithNavigation.PureComponent {
    override _afterMount = afterMount;
    override render() {
      return null;
    }
  }
  // The rerender keeps the same instance, so React does not mount it a second time.
  render(<Probe />).rerender(<Probe />);
  expect(afterMount).toHaveBeenCalledTimes(1);
});
