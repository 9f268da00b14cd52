/*
 * Puts the catalogue's filter, search and shop components on one screen and joins them through a
 * single string, the last thing pressed. That string returns as the designer card's `q` and
 * decides whether the colour filter is selected.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { FilterCardContentDesigner } from '@/components/designers/FilterCardDesigner';
import { FilterItem } from '@/components/filters/FilterItem';
import { SearchResults } from '@/components/search/SearchResults';
import { SearchButton } from '@/screens/catalogue/designers-list/SearchButton';
import { SeeAllButton } from '@/screens/catalogue/shop/SeeAllButton';

/**
 * The empty `categories` covers a group without results beside two that have one.
 */
const RESULTS: Record<string, { title: string; subtitle?: string; color?: string }[]> = {
  designers: [{ title: 'Maison Averel', subtitle: 'Paris' }],
  categories: [],
  colors: [{ title: 'Camel', color: '#b98a55' }],
};

export default function CatalogueScene() {
  // Pressing the filter stores "colour" and selects it; choosing Camel then stores "Camel" and
  // deselects it.
  const [pressed, setPressed] = useState('');
  return (
    <View style={{ alignSelf: 'stretch', rowGap: 12 }}>
      <FilterCardContentDesigner q={pressed} />
      <SearchButton onPress={() => setPressed('search')} />
      <View>
        <SeeAllButton level={1} onPress={() => setPressed('all')} />
      </View>
      <FilterItem
        title="Multicolour"
        valueColor="#"
        isSelected={pressed === 'colour'}
        onPress={() => setPressed('colour')}
      />
      <SearchResults data={RESULTS} loadResults={({ title }) => setPressed(title)} />
    </View>
  );
}
