/*
 * Records each render of two hearts to prove that a store change redraws a component only when its
 * selected value differs.
 */
import { renderWithStore } from '@test/renderWithStore';
import { act, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { action } from './action';
import { FAVS } from './actionTypes';
import { selectIsFav } from './favs/selectors';
import { useAppSelector } from './hooks';
import { getStore } from './store';

test('a change made outside React redraws only the components that select it', () => {
  const drawn: number[] = [];
  function Heart({ id }: { id: number }) {
    drawn.push(id);
    return <Text>{useAppSelector((state) => selectIsFav(state, id)) && `Loved ${id}`}</Text>;
  }
  renderWithStore(
    <>
      <Heart id={1} />
      <Heart id={2} />
    </>,
    { favs: { items: ['1'] } },
  );

  // Id 1 changes from '1' to 1 but still counts as a favourite, so only heart 2 is redrawn, adding
  // one 2 to [1, 2].
  act(() => void getStore().dispatch(action(FAVS.UPDATE, { items: [1, 2], tm: 1 })));

  expect(screen.getByText('Loved 2')).toBeTruthy();
  expect(drawn).toEqual([1, 2, 2]);
});
