/*
 * Shows the picture section of the sell form: a heading, a button that opens tips in a modal, and
 * the image picker. No images are kept here; the parent reads them from the picker through the
 * ref.
 */
import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { OstrelButton } from '@/components/brand/buttons/OstrelButton';
import { ImagePicker, type ImagePickerHandle } from '@/components/brand/images/ImagePicker';
import { OstrelText } from '@/components/brand/text/OstrelText';
import { config } from '@/config/config';
import { NavigationService } from '@/navigation/NavigationService';
import { spreadRow } from '@/styles/fragments';
import { em } from '@/styles/units';

const openTips = () =>
  NavigationService.openModal(
    'landing',
    { slug: 'psr-sell-item-tips-app' },
    { modalPresentationStyle: 'pageSheet' },
  );

/**
 * The ref goes straight to ImagePicker, and useSellForm depends on it: without the handle, submit
 * would count zero photos. Only the maximum is given to the picker, while the minimum is checked
 * by getErrors.
 */
export function Pictures({ ref }: { ref: Ref<ImagePickerHandle> }) {
  return (
    <View style={styles.section}>
      <View style={spreadRow}>
        <OstrelText h2 left role="heading">
          psr.sell.images.title
        </OstrelText>
        <OstrelButton noPad sameBorder variant="light" title="psr.sell.images.hint_btn" onPress={openTips} />
      </View>
      <ImagePicker
        ref={ref}
        max={config.app.psr.images.max}
        buttonTitle="psr.sell.images.add_btn"
        buttonWithImgTitle="psr.sell.images.add_btn_short"
        label="psr.sell.images.info_max_size"
      />
    </View>
  );
}

const styles = StyleSheet.create({ section: { marginBottom: em(1) } });
