/*
 * Checks that fields sharing one accessory name still get separate native accessories, by
 * comparing the ids on the fields with those on the rendered accessory views.
 */
import { render, screen } from '@testing-library/react-native';
import { InputAccessoryView, Text } from 'react-native';
import { setFakeOs } from '@/platform/os/os.fake';
import { ElementInput } from './ElementInput';
import { KeyboardAccessory } from './KeyboardAccessory';

// The toolkit draws for Android here, where it would warn.
jest.mock('react-native/Libraries/Components/TextInput/InputAccessoryView', () => ({ default: () => null }));

test("each field that names the accessory has one of its own on an iPhone's keyboard", () => {
  setFakeOs('ios');
  render(
    <KeyboardAccessory id="buttons" content={<Text>Save</Text>}>
      <ElementInput aria-label="Number" inputAccessoryViewID="buttons" />
      <ElementInput aria-label="PIN" inputAccessoryViewID="buttons" />
      <ElementInput aria-label="Note" />
    </KeyboardAccessory>,
  );
  const named = ['Number', 'PIN'].map((name) => screen.getByLabelText(name).props.inputAccessoryViewID);
  const shown = screen.UNSAFE_getAllByType(InputAccessoryView).map(({ props }) => props.nativeID);
  // Both fields were given "buttons", so two distinct values show that each id was replaced by a
  // generated one.
  expect(new Set(named).size).toBe(2);
  // Also proves that the unnamed "Note" field adds no third view.
  expect(shown).toEqual(named);
});
