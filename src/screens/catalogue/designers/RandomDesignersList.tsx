/*
 * Draws a few designers at random on the first render and shows each as a banner row, under an
 * optional header. The draw is kept in state, so later renders leave the rows and their order
 * alone. In favourites mode, later additions to the list can only take places still free.
 */
import { unionBy } from 'es-toolkit';
import { type ReactNode, useState } from 'react';
import type { DesignerRecord } from '@/api/records/catalogue';
import { TextGraphicBanner } from '@/screens/catalogue/departments/TextGraphicBanner';
import { type Id, sameId } from '@/utils/data/ids';
import { shuffleArray } from '@/utils/numbers/random';

type Props = {
  designersList: readonly DesignerRecord[];
  itemsToRender: number;
  onDesignerPress(id: Id): unknown;
  header?: ReactNode;
  /** Rows have hearts, and new favourites fill the free places. A former one keeps its row, so it can be won back. */
  isFavourite?: boolean;
  allFavDesigners?: readonly DesignerRecord[];
  onIconPress?(id: Id): unknown;
};

/** A few designers, drawn by lot once. */
export function RandomDesignersList({ designersList, itemsToRender, isFavourite, ...props }: Props) {
  // The draw happens once per mount: without `isFavourite`, a list that is empty then shows
  // nothing afterwards either.
  const [kept, setKept] = useState(() => shuffleArray([...designersList]).slice(0, itemsToRender));
  // With 3 places, kept rows A and B and a list that is now B, C, D, the union is A, B, C, D and
  // the cut leaves A, B, C. A stays although it has left the list.
  const filled = isFavourite
    ? unionBy(kept, designersList, ({ id }) => String(id)).slice(0, itemsToRender)
    : kept;
  // State is set while rendering only when the rows grow, so the repeated render finds equal
  // lengths and stops.
  if (filled.length > kept.length) setKept(filled);
  if (kept.length === 0) return null;

  return (
    <>
      {props.header}
      {kept.map(({ id, name, photo, logo, img }) => (
        <TextGraphicBanner
          key={id}
          id={id}
          title={name}
          img={photo || logo || img}
          favourite={isFavourite}
          isInFavs={props.allFavDesigners?.some((favourite) => sameId(favourite.id, id))}
          onPress={() => props.onDesignerPress(id)}
          onIconPress={props.onIconPress}
        />
      ))}
    </>
  );
}
