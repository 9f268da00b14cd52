/*
 * Fills its space with a centred heading saying that the camera is not authorized, given as a
 * message key.
 */
import { View } from 'react-native';
import { OstrelText } from '@/components/brand/text/OstrelText';
import { css } from '@/styles/css';
import { centered } from '@/styles/fragments';

export function CameraNotAuthorizedView() {
  return (
    <View style={[css.flex1, centered, css.custom.pad_em]}>
      <OstrelText h1 role="heading">
        infos.permissions.camera_not_authorized
      </OstrelText>
    </View>
  );
}
