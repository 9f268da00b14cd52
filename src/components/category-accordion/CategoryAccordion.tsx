/*
 * Draws a tree of foldable sections by recursion: an open section shows its own content or `Rows`,
 * which draws another `CategoryAccordion` for each child. Every accordion keeps its own open state
 * and a registry of its mounted children's handles. A child that opens reports its id through
 * `onExpand`, and the parent answers by folding the others in the registry. `expandChild` uses the
 * same registry to open a direct child from outside.
 */
import { useImperativeHandle, useState } from 'react';
import { View } from 'react-native';
import { css } from '@/styles/css';
import { AnimatedView } from '@/ui/layout/AnimatedView';
import { type Id, sameId } from '@/utils/data/ids';
import { AccordionHeader } from './AccordionHeader';
import type { AccordionSection, CategoryAccordionHandle, CategoryAccordionProps } from './types';

/** The drawn children, by the text of their ids. */
type Registry = Map<string, CategoryAccordionHandle>;

const keyOf = ({ key, id, name }: AccordionSection) => key ?? id ?? name;

function Rows({ registry, ...props }: CategoryAccordionProps & { registry: Registry }) {
  const { sections, textProps, seeAllTextProps, onPressItem, seeAll = true, autoFold = true } = props;
  // A level may be text, and a missing or unreadable one counts as 0. This number places only the
  // see-all and extra rows: a section at '1' puts them at 2, while children are indented by their
  // own `level`.
  const level = (Number(sections.level) || 0) + 1;

  // Registry keys are text and `opened` may be a number, hence `sameId`. Folding does not call
  // `onExpand`, so this cannot set off a chain.
  function foldSiblings(opened: Id) {
    if (!autoFold) return;
    for (const [id, child] of registry) if (!sameId(id, opened)) child.fold();
  }

  // React passes the handle on mounting and null on removal. A child without an id is not
  // registered, so its siblings do not fold it and `expandChild` cannot reach it.
  const register = (id?: Id) => (child: CategoryAccordionHandle | null) => {
    if (id === undefined) return;
    if (child) registry.set(String(id), child);
    else registry.delete(String(id));
  };

  const seeAllRow = seeAll && (
    <AccordionHeader
      title="actions.see_all"
      level={level}
      titleProps={seeAllTextProps ?? textProps}
      itemStyle={props.seeAllStyle}
      disableIcon
      onPress={() => onPressItem?.(sections)}
    />
  );

  return (
    <View style={props.contentStyle}>
      {!props.seeAllAtEnd && seeAllRow}
      {sections.subcats?.map((child, position) => (
        <CategoryAccordion
          key={keyOf(child) ?? `--${position}`}
          sections={child}
          {...{ textProps, seeAllTextProps, onPressItem, seeAll }}
          {...child.props}
          onExpand={foldSiblings}
          autoFold={autoFold}
          ref={register(child.id)}
        />
      ))}
      {props.seeAllAtEnd && seeAllRow}
      {props.extraChild && <AccordionHeader level={level} titleProps={textProps} {...props.extraChild} />}
    </View>
  );
}

/** A section that unfolds into its content, or into child sections of the same kind. */
export function CategoryAccordion({ ref, expanded: wanted = false, ...props }: CategoryAccordionProps) {
  const { sections, onPressItem } = props;
  // Changed in place, without a redraw. Rows exist only while the section is open, so on a folded
  // section `expandChild` finds nobody and does nothing.
  const [registry] = useState<Registry>(() => new Map());
  const [expanded, setExpanded] = useState(wanted);
  const [lastWanted, setLastWanted] = useState(wanted);
  // Compares the flag with its last value, not with the current state. If `expanded` stays true
  // and the user folds the section, it stays folded until the flag itself changes.
  if (wanted !== lastWanted) {
    setLastWanted(wanted);
    setExpanded(wanted);
  }

  const fold = () => setExpanded(false);
  // Also runs for `expandChild`, so opening a child from outside folds its siblings just as a
  // press does.
  function expand() {
    setExpanded(true);
    if (sections.id !== undefined) props.onExpand?.(sections.id);
  }
  useImperativeHandle(ref, () => ({ expand, fold, expandChild: (id) => registry.get(String(id))?.expand() }));

  // An empty `subcats` makes a leaf, whose press goes to `onPressItem`. A section with only
  // `renderContent` still unfolds, but shows no arrow.
  const hasChildren = Boolean(sections.subcats?.length);
  const unfolds = hasChildren || Boolean(sections.renderContent);
  const toggle = expanded ? fold : expand;
  // Kept as a function so that `renderContent` runs only while the section is open.
  const content = () =>
    sections.renderContent
      ? sections.renderContent()
      : sections.subcats && <Rows {...props} registry={registry} />;

  return (
    <View style={css.accordion.container}>
      {sections.renderHeader !== null && (
        <AccordionHeader
          title={sections.name}
          level={Number(sections.level) || 0}
          renderHeader={sections.renderHeader}
          expanded={unfolds ? expanded : undefined}
          onPress={unfolds ? toggle : onPressItem && (() => onPressItem(sections))}
          titleProps={props.textProps}
          itemStyle={props.itemStyle}
          headerStyle={props.headerStyle}
          expandedHeaderStyle={props.expandedHeaderStyle}
          disableIcon={props.disableIcon || !hasChildren}
          accordionKey={keyOf(sections)}
          onHeaderLayout={props.onHeaderLayout}
        />
      )}
      <AnimatedView>{expanded && content()}</AnimatedView>
    </View>
  );
}
