import { useState } from 'react';
import { Button } from '@/ui/buttons/Button';
import { OstrelPlaceHolder } from '@/ui/placeholder/OstrelPlaceHolder';
import { PlaceHolder } from '@/ui/placeholder/PlaceHolder';
import { errorBoundaryPort } from '@/ui/screen/ports';
import { ScreenView } from '@/ui/screen/ScreenView';
import { Text } from '@/ui/text/Text';
import { noop } from '@/utils/callbacks';

export function prepare() {
  errorBoundaryPort.provide({
    report: noop,
    WholeScreenInfo: ({ info }) => <Text role="alert">{info}</Text>,
  });
}

function Fragile() {
  const [isBroken, setBroken] = useState(false);
  if (isBroken) throw new Error('Broken on purpose');
  return <Button title="Break" onPress={() => setBroken(true)} />;
}

export default function KitScreen() {
  const [refreshes, setRefreshes] = useState(0);
  function refresh(done: () => void) {
    setRefreshes(refreshes + 1);
    done();
  }
  return (
    <ScreenView full onRefresh={refresh}>
      <Text h5>Refreshed {refreshes}</Text>
      <Fragile />
      <OstrelPlaceHolder fromTemplate="prods_mini" />
      <OstrelPlaceHolder fromTemplate="radio_with_img" />
      <PlaceHolder rounded tpl="o|===|." h={90} />
      <OstrelPlaceHolder fromTemplate="short_list" />
    </ScreenView>
  );
}
