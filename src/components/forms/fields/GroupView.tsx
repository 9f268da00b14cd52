/*
 * Lays out one group of fields and, when the settings name that group, puts the submit button in
 * its row. GroupView chooses between a bare field, one row and several labelled runs; GroupRow
 * draws a row and hands each member to FieldView.
 */
import { chunk } from 'es-toolkit';
import { View } from 'react-native';
import { FIELD_GAP, formCss } from '@/components/forms/formStyles';
import type { Group } from '@/components/forms/model/fields';
import { css } from '@/styles/css';
import { row } from '@/styles/fragments';
import { FieldLabel } from './FieldFrame';
import { FieldView } from './FieldView';
import { SubmitButton, showsSubmit } from './SubmitArea';
import type { FormViewProps } from './types';

type Props = FormViewProps & { group: Group };

/**
 * Bottom alignment keeps the inputs level when some have a header above them and others do not.
 */
const sideBySide = { ...row, gap: FIELD_GAP, alignItems: 'flex-end' } as const;

/**
 * Members share the width by `flex`, 1 by default, and the submit button takes one share as well.
 */
function GroupRow({ group, withSubmit, ...view }: Props & { withSubmit: boolean }) {
  return (
    <View>
      <FieldLabel label={group.label} tooltip={group.tooltip} adjustTooltip={group.adjustTooltip} />
      <View style={sideBySide}>
        {group.members.map((field) => (
          <View key={field.name} style={{ flex: field.flex ?? 1 }}>
            <FieldView {...view} field={field} />
          </View>
        ))}
        {withSubmit && showsSubmit(view.settings) && (
          <View style={[css.flex1, formCss(view.settings).input_wrapper]}>
            <SubmitButton {...view} compact />
          </View>
        )}
      </View>
    </View>
  );
}

/** A single field, a row of fields, or labelled runs of fields side by side. */
export function GroupView({ group, ...view }: Props) {
  const { name, members, chunks } = group;
  const withSubmit = view.settings.groupForSubmit === name;
  // A lone field goes without a row, and an empty group draws nothing. With the submit button the
  // row is needed even for a single field.
  if (members.length < 2 && !withSubmit)
    return members[0] ? <FieldView {...view} field={members[0]} /> : null;
  if (!chunks?.len) return <GroupRow {...view} group={group} withSubmit={withSubmit} />;

  // Four members with a `len` of 2 give two runs; a fifth would stand in a third run alone. Each
  // run becomes a group of its own with the label at its index, and the last one carries the
  // submit button.
  const runs = chunk(members, chunks.len);
  return (
    <View style={sideBySide}>
      {runs.map((run, index) => (
        <View key={run[0]?.name} style={css.flex1}>
          <GroupRow
            {...view}
            withSubmit={withSubmit && index === runs.length - 1}
            group={{
              ...group,
              members: run,
              label: chunks.labels?.[index],
              tooltip: chunks.tooltips?.[index],
            }}
          />
        </View>
      ))}
    </View>
  );
}
