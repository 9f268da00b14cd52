/*
 * Draws one option as a swatch when it has a colour, and as a plain list item otherwise. Both
 * kinds start from `sharedProps` and then spread the option's own `props` over the result, so an
 * option can replace anything there, even the press handler. The style alone is merged: it is set
 * after that spread, which keeps the row's own height underneath. The surrounding cell clips
 * whatever grows beyond it.
 */
import { StyleSheet, View } from 'react-native';
import { OstrelRadioOption } from '@/components/brand/choices/OstrelRadioOption';
import { OstrelClickableItem } from '@/components/brand/lists/OstrelClickableItem';
import { modalStyles, ROW_HEIGHT } from '@/components/modals/modalStyles';
import { css } from '@/styles/css';
import { noMarginH } from '@/styles/fragments';
import { em } from '@/styles/units';
import { Image } from '@/ui/image/Image';
import type { ModalOptionsProps, SelectorOption } from './types';

type Props = Pick<ModalOptionsProps, 'dontCheck' | 'useBookForChecked' | 'numberOfLines'> & {
  option: SelectorOption;
  chosen: boolean;
  isMultiple: boolean;
  isLast: boolean;
  onPress: () => void;
};

const MARK_SIZE = css.checkbox.size;

/**
 * `dontCheck` wins over the kind of choice, so such a row is announced as a button and not as a
 * radio or a checkbox. The title of a chosen row is bold unless `useBookForChecked` is set.
 */
function sharedProps({ option, chosen, isMultiple, dontCheck, useBookForChecked, onPress }: Props) {
  const choiceRole = isMultiple ? 'checkbox' : 'radio';
  return {
    role: dontCheck ? 'button' : choiceRole,
    title: option.name,
    translated: true,
    upper: true,
    bold: chosen && !useBookForChecked,
    onPress,
  } as const;
}

/**
 * A `numberOfLines` of 0 is passed on as undefined, the same as when none is given.
 */
function PlainRow(props: Props) {
  const { option, chosen, dontCheck, useBookForChecked, numberOfLines } = props;
  return (
    <OstrelClickableItem
      {...sharedProps(props)}
      aria-checked={dontCheck ? undefined : chosen}
      leftChecked={chosen && !dontCheck}
      book={chosen && useBookForChecked}
      arrowIcon={null}
      numberOfLines={numberOfLines || undefined}
      noPad
      {...option.props}
      style={[styles.row, option.props?.style]}
    />
  );
}

function ColorRow(props: Props) {
  const { option, chosen } = props;
  const picture = option.thumbnail && {
    leftComponent: <Image source={{ uri: option.thumbnail }} resizeMode="contain" style={styles.thumbnail} />,
    icon: chosen ? { name: 'check', size: MARK_SIZE } : undefined,
    imageStyle: styles.mark,
  };
  // Without a thumbnail `picture` is null, undefined or an empty string, and spreading that adds
  // nothing, so the plain swatch remains.
  return (
    <OstrelRadioOption
      {...sharedProps(props)}
      checked={chosen}
      bg={option.color}
      useRipple
      isFirst
      {...picture}
      {...option.props}
      style={[styles.row, noMarginH, option.props?.style]}
    />
  );
}

/** One option, in a cell of a fixed height: lists place their rows without measuring them. */
export function OptionRow(props: Props) {
  // An empty list of colours is still truthy and gives a swatch, while an empty string gives a
  // plain row.
  return (
    <View style={[modalStyles.modal.content_item, styles.cell, props.isLast && styles.last]}>
      {props.option.color ? <ColorRow {...props} /> : <PlainRow {...props} />}
    </View>
  );
}

const styles = StyleSheet.create({
  cell: { overflow: 'hidden' },
  last: { borderBottomWidth: 0 },
  // Fills the cell down to its separator. A taller row would shift in it on taking the focus.
  row: { minHeight: ROW_HEIGHT - 1, paddingVertical: 0 },
  thumbnail: { width: MARK_SIZE, height: 1.5 * MARK_SIZE, marginRight: em(0.75) },
  mark: { backgroundColor: 'transparent', alignItems: 'flex-end' },
});
