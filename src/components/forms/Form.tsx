/*
 * Lays out a form from its field definitions. useFormModel keeps the values and the state; this
 * component draws the logo, loader, error, field groups, footer, submit area and barcode reader
 * from it, and passes the model down so that fields can report back. When the model signals
 * `refused`, the error message is brought into view.
 */
import { useEffect, useRef } from 'react';
import { View } from 'react-native';
import { BarcodeMask } from '@/components/brand/camera/BarcodeMask';
import { CameraNotAuthorizedView } from '@/components/brand/camera/CameraNotAuthorizedView';
import { OstrelText } from '@/components/brand/text/OstrelText';
import { BarcodeReader } from '@/platform/barcodeReader/BarcodeReader';
import { useReveal } from '@/platform/scrollView/useReveal';
import { css } from '@/styles/css';
import { em, vw } from '@/styles/units';
import { Logo } from '@/ui/image/Logo';
import { Loading } from '@/ui/loading/Loading';
import { GroupView } from './fields/GroupView';
import { SubmitArea, showsSubmit } from './fields/SubmitArea';
import type { FormProps } from './formProps';
import { useFormModel } from './model/useFormModel';
import type { FormInputs } from './types';

const errorStyle = { ...css.text_error, marginHorizontal: 0, borderRadius: 0 };

/** A form drawn from its definitions. It holds the values; the screen decides what a submit does. */
export function Form<const Inputs extends FormInputs>(props: FormProps<Inputs>) {
  // The definitions type the names and values for the caller; inside, a field is any field.
  const settings = props as unknown as FormProps;
  // Both are on unless the screen passes false, for instance to show progress or errors in its own
  // way.
  const { logo, showLoader = true, displayErrors = true } = settings;
  const form = useFormModel(settings);
  // `barcode_reader_open_for` is undefined while the reader is closed, and any other value mounts
  // the camera.
  const { error, submitting, barcode_reader_open_for } = form.state;
  // The view it points to has `collapsable={false}`: Android may otherwise flatten it away,
  // leaving no native view to scroll to.
  const message = useRef<View>(null);
  const reveal = useReveal();
  // The result of `subscribe` is returned as the effect's cleanup, which ends the subscription on
  // unmount or when `form` changes. The ref is read when the signal comes, so it points to the
  // message on screen at that moment.
  useEffect(() => form.refused.subscribe(() => reveal(message.current)), [form, reveal]);

  return (
    <View style={[css.login_form.wrapper, settings.containerStyle]}>
      {logo && <Logo {...logo} size={form.isFocused() ? 'small' : 'big'} />}
      {submitting && showLoader && (
        <View style={css.form_loader}>
          <Loading />
        </View>
      )}
      {error && displayErrors ? (
        <View ref={message} collapsable={false}>
          <OstrelText role="alert" style={errorStyle}>
            {error}
          </OstrelText>
        </View>
      ) : null}
      {form.groups.map((group) => (
        <GroupView key={group.name} form={form} settings={settings} group={group} />
      ))}
      {settings.footer}
      {!settings.groupForSubmit && showsSubmit(settings) && <SubmitArea form={form} settings={settings} />}
      {barcode_reader_open_for !== undefined && (
        <BarcodeReader
          onRead={(code) => form.readBarcode(code)}
          notAuthorizedView={<CameraNotAuthorizedView />}
          style={{ height: vw(50), marginTop: em(0.5) }}
        >
          <BarcodeMask width="90%" height="85%" />
        </BarcodeReader>
      )}
    </View>
  );
}
