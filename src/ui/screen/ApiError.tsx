/*
 * Shows a fixed error text inside a `ScreenView`, marked as an alert for assistive technology.
 */
import { css } from '@/styles/css';
import { Text } from '@/ui/text/Text';
import { ScreenView } from './ScreenView';

export function ApiError({ title }: { title?: string }) {
  return (
    <ScreenView title={title}>
      <Text role="alert" style={css.text_error}>
        api.error.undefined
      </Text>
    </ScreenView>
  );
}
