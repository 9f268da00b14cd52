/*
 * Declares the props the field components pass down: the form model, the form's settings and, for
 * a single field, its definition.
 */
import type { FormProps } from '@/components/forms/formProps';
import type { FormModel } from '@/components/forms/model/FormModel';
import type { Field } from '@/components/forms/model/fields';

export type FormViewProps = { form: FormModel; settings: FormProps };

export type FieldViewProps = FormViewProps & { field: Field };
