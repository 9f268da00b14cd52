/*
 * Lays two blur panels over a photo, each with a selector for its tint, the first with one for the
 * intensity too. Each panel keeps its own choices in state. The switch in the corner unmounts both
 * panels, so their choices are back at the first values when they return.
 */
import { type BlurTint, BlurView } from 'expo-blur';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { OstrelTextTranslated } from '@/components/brand/text/OstrelText';
import { OstrelSwitch } from '@/components/forms/controls/OstrelSwitch';
import { editorialPhoto } from '@/mockup/data/pictures';
import { em } from '@/styles/units';
import { Image } from '@/ui/image/Image';
import { SwitchSelector } from '@/ui/selector/SwitchSelector';

const TINTS: Record<string, BlurTint> = {
  xlight: 'extraLight',
  light: 'light',
  dark: 'dark',
  regular: 'regular',
  prominent: 'prominent',
};
/**
 * Keep these ascending: they become object keys, which JavaScript lists in numeric order when they
 * are whole numbers, while the initial index is counted in this array.
 */
const AMOUNTS = ['3', '5', '10', '20', '30', '50', '75', '100'];

function Panel({
  caption,
  firstType,
  withAmount,
}: {
  caption: string;
  firstType: string;
  withAmount?: boolean;
}) {
  const [type, setType] = useState(firstType);
  // A panel without the amount selector stays at this intensity.
  const [amount, setAmount] = useState('10');
  const color = type === 'xlight' ? 'black' : 'white';
  // A plain function and not a component: a component defined inside Panel would be a new type on
  // each render, and its selector would be mounted again.
  const selector = (values: string[], first: string, onChange: (value: string) => void) => (
    <SwitchSelector<string>
      options={Object.fromEntries(values.map((value) => [value, value]))}
      initial={values.indexOf(first)}
      borderColor={color}
      onChange={onChange}
    />
  );
  return (
    <BlurView tint={TINTS[type]} intensity={Number(amount)} style={styles.panel}>
      <OstrelTextTranslated h3 color={color}>
        {caption}
      </OstrelTextTranslated>
      {selector(Object.keys(TINTS), firstType, setType)}
      {withAmount && selector(AMOUNTS, '10', setAmount)}
    </BlurView>
  );
}

export function BlurDemo() {
  const [isShown, setIsShown] = useState(true);
  // The photo is placed absolutely behind the panels, which share the height equally.
  return (
    <View style={{ flex: 1 }}>
      <Image source={{ uri: editorialPhoto('coats') }} style={StyleSheet.absoluteFill} />
      {isShown && <Panel caption="Blur component (iOS)" firstType="light" withAmount />}
      {isShown && <Panel caption="Vibrancy component (iOS-only)" firstType="dark" />}
      <View style={styles.corner}>
        <OstrelSwitch aria-label="Show the panels" value={isShown} onChange={setIsShown} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { flex: 1, justifyContent: 'center', gap: em(), padding: em() },
  corner: { position: 'absolute', top: em(), right: em() },
});
