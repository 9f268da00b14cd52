/*
 * Draws nested sections as one flat list of rows, in which a section's position serves as its
 * identity. The state pairs the open positions with a signature of the sections they were worked
 * out for, and both are replaced when the signature changes. A press works out the next positions,
 * announces them, stores them and reports them. Titles and string bodies may pass through a markup
 * stripper that is loaded on demand.
 */
import { useState } from 'react';
import { View, type ViewProps } from 'react-native';
import {
  OstrelClickableItem,
  type OstrelClickableItemProps,
} from '@/components/brand/lists/OstrelClickableItem';
import { markupReaders } from '@/components/brand/markup/markupReaders';
import { useDebugName } from '@/runtime/useDebugName';
import { css } from '@/styles/css';
import { em } from '@/styles/units';
import { stringifyMarkingCycles } from '@/utils/data/json';
import { useOnDemand } from '@/utils/react/onDemand';
import { type AccordionContentLook, AccordionItemContent } from './AccordionItemContent';
import { Collapsible } from './Collapsible';
import {
  type AccordionSection,
  activePositions,
  type FlatSection,
  flattenSections,
  isHidden,
  toggled,
} from './sections';

type Flag =
  | 'expandMultiple'
  | 'disabled'
  | 'bordered'
  | 'firstLevelIndent'
  | 'noArrow'
  | 'noClickable'
  | `${'stripTags' | 'autoUrl'}${'' | 'Title' | 'Content'}`;

export type AccordionProps = AccordionContentLook &
  Partial<Record<Flag, boolean>> &
  Pick<ViewProps, 'onLayout' | 'style'> & {
    /** A change of their data, elements and functions aside, resets what is open to their `is_active`. */
    sections: readonly AccordionSection[];
    onBeforeChange?: (open: FlatSection[]) => void;
    onChange?: (open: FlatSection[]) => void;
    titleProps?: OstrelClickableItemProps;
    /** Of the holder of each title row. */
    touchableProps?: ViewProps;
  };

const look = css.generic_accordion;

/**
 * With `firstLevelIndent` level 0 is inset by 1 em and level 1 by 2 em. Without it level 0 has no
 * left padding and level 1 gets one `look.paddingLeft`.
 */
function levelStyle({ level }: FlatSection, { firstLevelIndent, bordered }: AccordionProps) {
  return [
    { paddingLeft: firstLevelIndent ? em(level + 1) : look.paddingLeft * level },
    firstLevelIndent && level === 0 && { paddingRight: em(1) },
    bordered && look.bordered,
  ];
}

/**
 * Later spreads win: the section's own `titleProps` beat the accordion's, which beat the defaults
 * above them. Only `style` is merged, since a spread would drop the indent. Subtitles take over
 * `translated` from the title unless their own props set it.
 */
function rowProps(section: FlatSection, isOpen: boolean, props: AccordionProps): OstrelClickableItemProps {
  const { subtitle, subtitleProps, subtitleRight, subtitleRightProps, titleProps } = section;
  const translated = props.titleProps?.translated || titleProps?.translated;
  return {
    bold: isOpen,
    arrowDir: isOpen ? 'up' : 'down',
    arrowIcon: props.noArrow ? null : undefined,
    'aria-expanded': isOpen,
    ...props.titleProps,
    ...titleProps,
    style: [levelStyle(section, props), props.titleProps?.style, titleProps?.style],
    ...(subtitle ? { subtitle, subtitleProps: { translated, ...subtitleProps } } : null),
    ...(subtitleRight ? { subtitleRight, subtitleRightProps: { translated, ...subtitleRightProps } } : null),
  };
}

/** Titled sections that open and close, nested to any depth. */
export function Accordion(props: AccordionProps) {
  const { sections, touchableProps, contentProps, contentTextProps } = props;
  const flat = flattenSections(sections);
  // Compares by content, so a parent that passes a new but equal array at each render does not
  // close what is open.
  const signature = stringifyMarkingCycles(sections);
  const [state, setState] = useState({ signature, open: activePositions(flat) });
  // Positions are indexes into `flat`, so old ones could point at other sections once the data
  // changes. Setting state during the render makes React start over before it draws the children,
  // and the condition keeps that from looping.
  if (state.signature !== signature) setState({ signature, open: activePositions(flat) });
  const { open } = state;
  useDebugName('acc', state);

  const strips = (part: 'Title' | 'Content') => Boolean(props.stripTags || props[`stripTags${part}`]);
  const stripper = useOnDemand(markupReaders, strips('Title') || strips('Content'));

  function plain<Given>(given: Given, part: 'Title' | 'Content') {
    // Elements, and strings without "<" or "&", need no stripping and pass as they are. So does
    // everything when the stripper could not be loaded.
    if (typeof given !== 'string' || !strips(part) || stripper.failed || !/[<&]/.test(given)) return given;
    // Until the module is there the text is blank, so that raw tags do not flash up.
    return stripper.module?.stripTags(given, props.autoUrl || props[`autoUrl${part}`]) ?? '';
  }

  // `disabled` stops only this built-in toggle. A section's own `onPress` still runs.
  function toggle(section: FlatSection) {
    if (props.disabled) return;
    // Both callbacks get the whole set that will be open, in display order, not just the pressed
    // section. `onBeforeChange` cannot veto, as its result is not read.
    const next = toggled(flat, open, section, props.expandMultiple);
    const records = flat.filter(({ position }) => next.includes(position));
    props.onBeforeChange?.(records);
    setState({ signature, open: next });
    props.onChange?.(records);
  }

  function draw(section: FlatSection) {
    const { position, title, content, contentKey, titleProps } = section;
    const isOpen = open.includes(position);
    // `noClickable` beats even a section's own `onPress`. The accordion-wide `titleProps.onPress`
    // is not used, because this value is passed after the row's props.
    const onPress = props.noClickable ? undefined : (titleProps?.onPress ?? (() => toggle(section)));
    return (
      <View key={position}>
        <View {...touchableProps} style={[look.touchable, touchableProps?.style]}>
          <OstrelClickableItem
            title={plain(title, 'Title')}
            {...rowProps(section, isOpen, props)}
            onPress={onPress}
          />
        </View>
        {content ? (
          <Collapsible open={isOpen}>
            <AccordionItemContent
              key={typeof contentKey === 'function' ? contentKey() : contentKey}
              content={plain(content, 'Content')}
              style={levelStyle(section, props)}
              contentProps={contentProps}
              contentTextProps={contentTextProps}
            />
          </Collapsible>
        ) : null}
      </View>
    );
  }

  // A nested row shows while its parent or the row itself is open, so an `is_active` child can
  // stand under a closed parent.
  return (
    <View onLayout={props.onLayout} style={props.style}>
      {flat.filter((section) => !isHidden(section, open)).map(draw)}
    </View>
  );
}
