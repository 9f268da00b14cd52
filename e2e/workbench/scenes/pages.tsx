/*
 * Puts a looping banner swiper, an image picker and two product lists on three tabs. Both lists
 * share data and tiles and differ only in the engine, so their behaviour can be compared. The
 * children of `renderScene` stand in the order of `ROUTES`: the banners first, then the recycling
 * list, then the plain one.
 */
import { range } from 'es-toolkit';
import { useState } from 'react';
import { Text, View } from 'react-native';
import { FastList } from '@/components/brand/fast-list/FastList';
import { ImagePicker } from '@/components/brand/images/ImagePicker';
import { OstrelSwiper } from '@/components/brand/swiper/OstrelSwiper';
import { TabView } from '@/components/brand/tab-view/TabView';

const ROUTES = ['Banners', 'RecyclingList', 'PlainList'].map((key) => ({ key, title: key }));
const PRODUCTS = range(3000).map((id) => ({ id }));
/**
 * The length must equal the tile height of 200 set in `renderItem`, or the list would scroll to
 * wrong places. Index 3, for example, starts at 600.
 */
const tileLayout = (_row: unknown, index: number) => ({ length: 200, offset: 200 * index, index });

function Products({ engine }: { engine: 'PlainList' | 'RecyclingList' }) {
  // Each list counts its own refreshes, so pulling one leaves the other's header alone.
  const [refreshes, setRefreshes] = useState(0);
  return (
    <FastList
      fastListType={engine}
      data={PRODUCTS}
      numColumns={2}
      getItemLayout={tileLayout}
      Header={<Text>Refreshed {refreshes} times</Text>}
      onRefresh={(done) => {
        setRefreshes(refreshes + 1);
        // Ends the refresh at once, as the data is constant and only the header changes.
        done();
      }}
      renderItem={({ item }) => (
        <View
          role="listitem"
          style={{ width: 195, height: 200, justifyContent: 'center', alignItems: 'center' }}
        >
          <Text>Product {item.id}</Text>
        </View>
      )}
    />
  );
}

export default function PagesScene() {
  const [index, setIndex] = useState(0);
  return (
    <TabView
      routes={ROUTES}
      index={index}
      setIndex={setIndex}
      renderScene={() => (
        <>
          <View>
            <OstrelSwiper loop height={200} maxDots={10}>
              {range(20).map((page) => (
                <View key={page} style={{ flex: 1, justifyContent: 'center', backgroundColor: '#f6f3ee' }}>
                  <Text role="heading" style={{ textAlign: 'center' }}>
                    Banner {page + 1}
                  </Text>
                </View>
              ))}
            </OstrelSwiper>
            <ImagePicker max={3} buttonTitle="actions.add" label="Up to three pictures" />
          </View>
          <Products engine="RecyclingList" />
          <Products engine="PlainList" />
        </>
      )}
    />
  );
}
