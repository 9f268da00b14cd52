import type { PropsWithChildren } from 'react';
import { View } from 'react-native';
import type { PageExtras } from '@/api/wire/page';
import { sectionStyle } from './blockSpacing';
import { TextOrImageBackground } from './TextOrImageBackground';

/** Gives one section of a block the block's paddings and background. */
export function BlockSection({ extras = {}, children }: PropsWithChildren<{ extras?: PageExtras }>) {
  return (
    <View style={sectionStyle(extras)}>
      {extras.bgText || extras.bgImage ? <TextOrImageBackground extras={extras} /> : null}
      {children}
    </View>
  );
}
