/*
 * Tries the platform's scroll views, secure store and web view side by side. Each callback adds a
 * line to one shared log, printed at the bottom with commas, so the order of events can be read
 * from the page.
 */
import { useState } from 'react';
import { Pressable, Text, View } from 'react-native';
import { FlatList } from '@/platform/scrollView/FlatList';
import { ScrollView } from '@/platform/scrollView/ScrollView';
import { secureStore } from '@/platform/secureStore/secureStore';
import { PlatformWebView } from '@/platform/webView/PlatformWebView';

/**
 * Every page is 390 wide, so resting on the second one logs 'rested at 390' if the scroller has
 * that width too.
 */
const PAGES = ['First', 'Second', 'Third'];
const ROWS = Array.from({ length: 50 }, (_, index) => `Row ${index}`);

export default function PlatformScene() {
  const [log, setLog] = useState<string[]>([]);
  // Builds on the latest lines rather than those of the render, since `keepSecret` logs again
  // after an await.
  const say = (line: string) => setLog((lines) => [...lines, line]);

  async function keepSecret() {
    // Read before writing, so the log shows what was stored earlier; after a successful save, a
    // later press can find 'velvet'.
    say(`had ${await secureStore.get('secret')}`);
    await secureStore.set('secret', 'velvet');
    say('kept');
  }

  return (
    <View style={{ flex: 1 }}>
      <ScrollView
        horizontal
        pagingEnabled
        style={{ flexGrow: 0 }}
        onMomentumScrollEnd={({ nativeEvent }) => say(`rested at ${nativeEvent.contentOffset.x}`)}
      >
        {PAGES.map((name) => (
          <Pressable
            key={name}
            role="button"
            style={{ width: 390, height: 120 }}
            onPress={() => say(`pressed ${name}`)}
          >
            <Text>{name}</Text>
          </Pressable>
        ))}
      </ScrollView>
      <FlatList
        style={{ flex: 1 }}
        data={ROWS}
        renderItem={({ item }) => <Text>{item}</Text>}
        refreshing={false}
        onRefresh={() => say('refreshed')}
      />
      <PlatformWebView
        source={{ uri: `${location.origin}/framed/start` }}
        injectedJavaScript="ReactNativeWebView.postMessage('hello from ' + document.title)"
        onMessage={({ data }) => say(data)}
        onShouldStartLoadWithRequest={({ url }) => {
          // Only addresses that end in '/forbidden' are logged and refused; one with a query after
          // it would load.
          if (url.endsWith('/forbidden')) say('refused');
          return !url.endsWith('/forbidden');
        }}
      />
      <Pressable role="button" onPress={keepSecret}>
        <Text>Keep a secret</Text>
      </Pressable>
      <Text role="status">{log.join(', ')}</Text>
    </View>
  );
}
