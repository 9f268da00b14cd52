/*
 * Draws one FAQ section as an accordion with a single panel, open from the start, whose content is
 * the questions that getSections left in it. The header picture comes from the section's own image
 * data or, failing that, from the app's icon set. Each layout reports a rounded height through
 * `onHeight`, the kind of figure that sectionOffset adds up.
 */
import { StyleSheet, View } from 'react-native';
import { Accordion } from '@/components/brand/accordion/Accordion';
import { DataImage } from '@/components/brand/icon/DataImage';
import { Icon } from '@/components/brand/icon/Icon';
import { isIconKey } from '@/styles/icons/icons';
import { em, icos } from '@/styles/units';
import type { ShownSection } from './faqSections';

type Props = { section: ShownSection; onHeight: (height: number) => void };

export function FaqSection({ section: { title, icon, icon_data_image, questions }, onHeight }: Props) {
  // An `icon` of 'orders' gives 'faq.orders'. If isIconKey rejects the key, `picture` is false and
  // the header gets null instead of an empty View with a margin.
  const iconKey = `faq.${icon}`;
  const picture = icon_data_image ? (
    <DataImage data={icon_data_image} size={icos.large} />
  ) : (
    isIconKey(iconKey) && <Icon icon={iconKey} size={icos.large} />
  );
  return (
    <Accordion
      bordered
      stripTags
      autoUrlContent
      titleProps={{ translated: true, fontSizeLevel: 2 }}
      contentTextProps={{ translated: true }}
      sections={[
        {
          title,
          is_active: true,
          content: questions,
          titleProps: {
            icon: picture ? <View style={styles.picture}>{picture}</View> : null,
            bold: true,
            upper: true,
          },
        },
      ]}
      style={styles.section}
      onLayout={({ nativeEvent }) => onHeight(Math.round(nativeEvent.layout.height))}
    />
  );
}

const styles = StyleSheet.create({
  section: { paddingHorizontal: em(1), paddingTop: em(1) },
  picture: { marginRight: em(0.75) },
});
