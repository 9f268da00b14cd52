/*
 * Draws each icon in the table with its key beneath it, so a wrong or empty glyph can be traced to
 * its name.
 */
import { Text, View } from 'react-native';
import { ScrollView } from '@/platform/scrollView/ScrollView';
import { icons } from '@/styles/icons/icons';
import { iconTable } from '@/styles/icons/iconTable';
import { IconGlyph } from '@/styles/icons/iconTypes';

/** A contact sheet of the icon registry. */
export default function IconsScene() {
  // Cells have a fixed size, so a long key cannot shift its neighbours; four take 388 across.
  return (
    <ScrollView contentContainerStyle={{ flexDirection: 'row', flexWrap: 'wrap' }}>
      {Object.keys(iconTable).map((key) => (
        <View key={key} style={{ width: 97, height: 48, alignItems: 'center' }}>
          <IconGlyph {...icons.get(key)} size={24} color="black" />
          <Text style={{ fontSize: 7 }}>{key}</Text>
        </View>
      ))}
    </ScrollView>
  );
}
