/*
 * Gathers controls, headers, layout aids, swipeable rows and screen states into panels of samples.
 * Components that would fill their parent are put on a stage of fixed height, the rest stand
 * directly in a column. State is slight: a checkbox flag, and a ref through which a row speaks to
 * its container. Most actions just call notImplemented or write to the log.
 */
import { type ReactNode, useRef, useState } from 'react';
import { View } from 'react-native';
import { DescriptedButton } from '@/components/brand/buttons/DescriptedButton';
import { OstrelSocialButtons } from '@/components/brand/buttons/OstrelSocialButtons';
import { type AuthenticatedProps, withAuthenticated } from '@/components/brand/notices/withAuthenticated';
import { WholeScreenWIP } from '@/components/brand/states/WholeScreenWIP';
import { Ruler } from '@/components/dev/Ruler';
import { Temp } from '@/components/dev/Temp';
import { Caption, Column, Row } from '@/dev/catalogue/parts';
import { notImplemented } from '@/runtime/toast';
import { frame } from '@/styles/fragments';
import { icons } from '@/styles/icons/icons';
import { palette } from '@/styles/palette';
import { addTestBorder, randomBorder } from '@/styles/testBorders';
import { em } from '@/styles/units';
import { ButtonBack, DevRestartButton } from '@/ui/buttons/variants';
import { Swipe } from '@/ui/card-stack/Swipe';
import { SwipeItem } from '@/ui/card-stack/SwipeItem';
import { Checkbox } from '@/ui/elements/Checkbox';
import { AppHeaderSearch } from '@/ui/header/AppHeaderSearch';
import { HeaderButtonNavigate } from '@/ui/header/headerButtons';
import { TabBarLabel } from '@/ui/header/TabBarLabel';
import { AppView } from '@/ui/layout/boxes';
import { Center } from '@/ui/layout/Center';
import { FlexboxDemo } from '@/ui/layout/FlexboxDemo';
import { Flexy } from '@/ui/layout/Flexy';
import { Grid } from '@/ui/layout/Grid';
import { SkewBar } from '@/ui/progress/SkewBar';
import { ApiError } from '@/ui/screen/ApiError';
import { InteractiveItem } from '@/ui/swipe-list/InteractiveItem';
import { ItemsContainer, type ItemsContainerHandle } from '@/ui/swipe-list/ItemsContainer';
import { Translated } from '@/ui/text/presets';
import { Logger } from '@/utils/log/logger';

/* The components that no screen of the shop shows. */

/** Room for a component that fills its parent. */
function Stage({ name, ems, children }: { name: string; ems: number; children: ReactNode }) {
  // The height has to be fixed, because a child that stretches to its parent has nothing to
  // measure against in a column sized by its content. Whatever is taller than the stage is cut off
  // by the hidden overflow instead of covering the next sample.
  return (
    <View>
      <Caption>{name}</Caption>
      <View style={[frame(palette.light), { height: em(ems), overflow: 'hidden' }]}>{children}</View>
    </View>
  );
}

export function BasicControls() {
  // The checkbox is controlled: it shows this value, and a press changes it here, not within the
  // checkbox.
  const [checked, setChecked] = useState(true);
  return (
    <Column>
      <Checkbox title="Checkbox" checked={checked} onPress={() => setChecked(!checked)} />
      <DescriptedButton text="A row with an action" buttonText="actions.edit" onPress={notImplemented} />
      <OstrelSocialButtons onPressFB={notImplemented} onPressGoogle={notImplemented} />
      <ButtonBack />
      <Stage name="DevRestartButton, in a debug build" ems={6}>
        <DevRestartButton />
      </Stage>
      <Stage name="SkewBar" ems={6}>
        <SkewBar primary />
      </Stage>
    </Column>
  );
}

/**
 * The search hands its input to the log, so typing can be followed there without a results screen.
 * The second label differs by notNative and its own tint.
 */
export const Headers = () => (
  <Column>
    <AppHeaderSearch
      title="AppHeaderSearch"
      titleTranslated
      leftComponent={<HeaderButtonNavigate route="cart" {...icons.get('header.cart')} aria-label="Cart" />}
      onSearch={Logger.log}
    />
    <Row style={{ justifyContent: 'space-around' }}>
      <TabBarLabel>TabBarLabel</TabBarLabel>
      <TabBarLabel notNative tintColor={palette.red}>
        nav.home
      </TabBarLabel>
    </Row>
  </Column>
);

/**
 * The Ruler comes after Center on its stage, since later siblings are painted over earlier ones.
 * The borders are made by calls during render, one for each text, so the two texts need not share
 * an outline.
 */
export const LayoutAids = () => (
  <Column>
    <Stage name="Center, under a Ruler" ems={8}>
      <Center>Centred</Center>
      <Ruler />
    </Stage>
    <Stage name="Flexy, with the outlines of a debug build" ems={4}>
      <Flexy row center style={addTestBorder()}>
        <Translated style={randomBorder(2)}>One</Translated>
        <Translated style={randomBorder(2)}>Two</Translated>
      </Flexy>
    </Stage>
    <Stage name="FlexboxDemo, in an AppView" ems={20}>
      <AppView>
        <FlexboxDemo />
      </AppView>
    </Stage>
    <Caption>Grid of Temp boxes</Caption>
    <Grid w={2}>
      <Temp banner />
      <Temp t _clear />
    </Grid>
  </Column>
);

/**
 * The id is the position in the list: Coats 0, Bags 1, Shoes 2. The titles must stay unique,
 * because the rows below use them as React keys and to name themselves to their container.
 */
const CARDS = ['Coats', 'Bags', 'Shoes'].map((title, id) => ({
  id,
  title,
  desc: 'Throw the card to either side',
}));

/**
 * The same cards feed both samples: as rows they use the title alone, while the swiped stack
 * receives the whole objects.
 */
export function SwipeRows() {
  // A press on a row calls onSwipeStart on the container with that row's title, so the container
  // hears of the row without a swipe. The optional call covers the time before the ref is set.
  const list = useRef<ItemsContainerHandle>(null);
  return (
    <Column>
      <ItemsContainer ref={list}>
        {CARDS.map(({ title }) => (
          <InteractiveItem
            key={title}
            translated
            actions={[{ text: 'Make current' }]}
            onPress={() => list.current?.onSwipeStart(title)}
          >
            <Translated left>{title}</Translated>
          </InteractiveItem>
        ))}
      </ItemsContainer>
      <Stage name="Swipe" ems={16}>
        <Swipe data={CARDS} renderCard={(card) => <SwipeItem data={card} />} />
      </Stage>
    </Column>
  );
}

/**
 * Wrapped once at module level: wrapping inside a render would create a new component type each
 * time, and React would remount it. The type argument object means that callers pass no props, as
 * isLoggedIn is supplied by the wrapper.
 */
const LoginState = withAuthenticated<object>(({ isLoggedIn }: AuthenticatedProps) => (
  <Translated>{`withAuthenticated: ${isLoggedIn ? 'logged in' : 'a guest'}`}</Translated>
));

/**
 * The two whole-screen states need a stage, or they would have no screen to fill; the login line
 * takes its natural height.
 */
export const ScreenStates = () => (
  <Column>
    <LoginState />
    <Stage name="WholeScreenWIP" ems={28}>
      <WholeScreenWIP />
    </Stage>
    <Stage name="ApiError" ems={8}>
      <ApiError />
    </Stage>
  </Column>
);
