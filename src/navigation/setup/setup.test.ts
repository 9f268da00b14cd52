/*
 * Covers button descriptions, the close button of modals and changes to one side of the top bar.
 * The last two groups start a navigation and read the options of the front screen after each step.
 */
import { frontScreen, startNavigation } from '@test/navigation';
import { NavigationService } from '@/navigation/NavigationService';
import { addProcessors } from './appOptions';
import { type ButtonDescription, generateButton } from './buttons';
import { navIcons } from './navIcons';
import { addLeftButton, addRightButton, clearButtons, setTitle } from './topBar';

/**
 * The icon must be the very element in navIcons, and the label is the translated 'actions.close'.
 */
const close = { id: 'closeModal', icon: navIcons.header.x.icon, label: 'Close' };

test.each<[ButtonDescription, object]>([
  ['close', close],
  [
    { id: 'leave', text: 'close' },
    { ...close, id: 'leave' },
  ],
  [{ text: 'actions.back' }, { text: 'BACK', label: 'Back' }],
  [{ text: 'actions.back', upper: false }, { text: 'Back' }],
  [{ text: ' Two words ' }, { text: 'TWO WORDS' }],
  [{ text: ' ' }, { text: undefined }],
  [
    { iconName: 'bell', text: 'nav.favs', color: 'red' },
    { icon: navIcons.header.bell.icon, color: 'red', label: 'Favorites' },
  ],
])('the description %j gives its button', (description, button) => {
  // Extra fields such as fonts are let through; just the listed ones have to match.
  expect(generateButton(description)).toMatchObject(button);
});

test('only the first screen of a modal gets the close button, whatever it asked for', async () => {
  await startNavigation();
  addProcessors();
  // The screen asks for a left button of its own, to show that the processor replaces it.
  NavigationService.openModal('faq', {}, { topBar: { leftButtons: [{ id: 'own' }] } });
  expect(frontScreen().options.topBar?.leftButtons).toMatchObject([close]);

  // This is a push onto the modal's stack, a command that the processor leaves alone.
  NavigationService.navigate('region');
  expect(frontScreen().options.topBar?.leftButtons).toBeUndefined();

  // A new root while a modal is open counts as a first screen again, so the button returns.
  await NavigationService.replaceRoot(frontScreen().id, 'feedback');
  expect(frontScreen().options.topBar?.leftButtons).toMatchObject([close]);
});

test('a screen changes one side of its bar and leaves the rest', async () => {
  await startNavigation();
  addLeftButton({ id: 'left', text: 'Left' });
  addRightButton({ id: 'right', text: 'Right' });
  clearButtons('left');
  setTitle('Coats', 'tab.home');
  // Without a component id the title is refused, and the check below still finds 'Coats'.
  expect(setTitle('Lost', undefined)).toBe(false);

  expect(frontScreen().options.topBar).toMatchObject({
    title: { text: 'Coats' },
    leftButtons: [],
    rightButtons: [{ id: 'right' }],
  });
});
