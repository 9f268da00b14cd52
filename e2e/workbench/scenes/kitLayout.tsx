/*
 * Lays out the kit's boxes, lists, swipe row, progress bar and loading and error views on one
 * screen, below a status line with the last action. The gesture root wraps everything, because
 * gesture handlers work only beneath it. The save button sits after the list rather than in it, so
 * it does not scroll away with the rows.
 */
import { useRef, useState } from 'react';
import { View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { css } from '@/styles/css';
import { palette } from '@/styles/palette';
import { ButtonAtEnd, DevRestartButton } from '@/ui/buttons/variants';
import { PlainInput } from '@/ui/elements/PlainInput';
import { HeaderTitle } from '@/ui/header/AppHeaderTitle';
import { HeaderButtonNavigate } from '@/ui/header/headerButtons';
import { TabBarLabel } from '@/ui/header/TabBarLabel';
import { Absolute } from '@/ui/layout/Absolute';
import { AppView, Empty, OneLiner, Spacer } from '@/ui/layout/boxes';
import { Center } from '@/ui/layout/Center';
import { ComponentRenderer } from '@/ui/layout/ComponentRenderer';
import { Flexy } from '@/ui/layout/Flexy';
import { Item } from '@/ui/layout/Item';
import { ListItem } from '@/ui/list/ListItem';
import { ListView } from '@/ui/list/ListView';
import { FSLoading } from '@/ui/loading/FSLoading';
import { AutoProgressBar } from '@/ui/progress/AutoProgressBar';
import { ApiError } from '@/ui/screen/ApiError';
import { ItemsContainer, type ItemsContainerHandle } from '@/ui/swipe-list/ItemsContainer';
import { SwipeableItem } from '@/ui/swipe-list/SwipeableItem';
import { Text } from '@/ui/text/Text';

/**
 * A single action, so the swipe row's `onPress` can ignore which one was pressed and just write
 * "edited".
 */
const ACTIONS = [{ text: 'actions.edit', type: 'primary' }];

export default function KitLayout() {
  // Written by the home button, the swipe action, the note field on submit and the save button,
  // each replacing the text before it.
  const [last, setLast] = useState('nothing');
  // Null until the container has mounted, hence the optional call in `onSwipeStart`. The row does
  // not reach the container through props here: the scene passes the start of a swipe on by hand,
  // with a fixed 7 as the argument.
  const list = useRef<ItemsContainerHandle>(null);
  // `ComponentRenderer` gets its title as a function of `data`, which picks "Wool coat" out of the
  // record. The boxes around the pinned text, the error and the loader have a height of 100, since
  // views that fill their parent would have no height of their own inside a scrolling list.
  return (
    <GestureHandlerRootView style={css.flex1}>
      <AppView>
        <Item pad style={[css.row, { alignItems: 'center' }]}>
          <HeaderButtonNavigate icon="home" aria-label="Home" onPress={() => setLast('home')} />
          <HeaderTitle title="Layout" />
          <OneLiner align="flex-end">
            <TabBarLabel notNative tintColor={palette.red}>
              actions.back
            </TabBarLabel>
            <Spacer x={2} />
            <TabBarLabel>as given</TabBarLabel>
          </OneLiner>
        </Item>
        <Text role="status">{last}</Text>
        <ListView>
          <ItemsContainer ref={list}>
            <SwipeableItem
              showHelper
              helperDelay={100}
              actions={ACTIONS}
              onSwipeStart={() => list.current?.onSwipeStart(7)}
              onPress={() => setLast('edited')}
            >
              <ListItem title="Silk scarf" />
            </SwipeableItem>
          </ItemsContainer>
          <ComponentRenderer
            Component={ListItem}
            data={{ name: 'Wool coat' }}
            props={{ title: ({ name }) => name }}
          />
          <Item margin style={{ height: 100, backgroundColor: palette.ultra_light }}>
            <Flexy row center>
              <Text>Left</Text>
              <Empty />
              <Center>Centre</Center>
              <Text>Right</Text>
            </Flexy>
            <Absolute bottom={8} bg={palette.red} alpha={0.2}>
              <Text>Pinned</Text>
            </Absolute>
          </Item>
          <Item padHorizontal style={{ rowGap: 12 }}>
            <AutoProgressBar aria-label="Timer" duration="1s" />
            <PlainInput placeholder="Note" onSubmitEditing={({ nativeEvent }) => setLast(nativeEvent.text)} />
          </Item>
          <View style={{ height: 100 }}>
            <ApiError />
          </View>
          <View style={{ height: 100 }}>
            <FSLoading text="One moment" color={palette.light} />
          </View>
          <DevRestartButton relative />
        </ListView>
        <ButtonAtEnd wide title="actions.save" onPress={() => setLast('saved')} />
      </AppView>
    </GestureHandlerRootView>
  );
}
