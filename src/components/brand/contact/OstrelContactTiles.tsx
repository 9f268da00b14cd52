/*
 * Lays out one tile per entry and gives each a press handler. A function is simply called, while
 * addresses go to openContact, whose failure is logged.
 */
import { View } from 'react-native';
import { css } from '@/styles/css';
import { Logger } from '@/utils/log/logger';
import { OstrelTile, type OstrelTileProps } from './OstrelTile';
import { openContact } from './openContact';

/**
 * The name doubles as the React key, so it must be unique within a row.
 */
export type ContactTile = Pick<OstrelTileProps, 'name' | 'text'> & {
  /** An action, or "tel:" and "mailto:" addresses. */
  onPress?: (() => unknown) | string | readonly string[];
};

type Props = Pick<OstrelTileProps, 'size' | 'color' | 'borderColor'> & { data: readonly ContactTile[] };

/**
 * A lone address becomes a list of one, and a missing action an empty list, with which openContact
 * does nothing.
 */
const press = (action: ContactTile['onPress']) =>
  typeof action === 'function' ? action() : openContact([action ?? []].flat()).catch(Logger.error);

/** A row of ways to reach the shop. */
export function OstrelContactTiles({ data, size = css.contact_tiles.icon.size, ...look }: Props) {
  return (
    <View style={css.contact_tiles.wrapper}>
      {data.map(({ name, text, onPress }, index) => (
        <OstrelTile
          key={name}
          name={name}
          text={text}
          size={size}
          isFirst={index === 0}
          onPress={() => press(onPress)}
          {...look}
        />
      ))}
    </View>
  );
}
