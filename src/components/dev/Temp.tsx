import { View } from 'react-native';
import { OstrelTextTranslated } from '@/components/brand/text/OstrelText';
import { palette } from '@/styles/palette';
import { em } from '@/styles/units';

type Props = { h?: number; t?: boolean; [label: string]: unknown };

/** Holds a place while a layout is being worked out. Its last prop's name is its label: `<Temp banner />`. */
export function Temp(props: Props) {
  const label = Object.keys(props).at(-1) ?? '';
  return (
    <View
      style={{
        marginVertical: em(0.5),
        height: props.h ?? em(4),
        justifyContent: 'center',
        backgroundColor: props.t ? 'transparent' : palette.light,
      }}
    >
      <OstrelTextTranslated h1 sale>
        {props.t ? label.slice(1) : label}
      </OstrelTextTranslated>
    </View>
  );
}
