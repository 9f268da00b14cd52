/*
 * Shows the kit's screen wrapper with a refresh counter, a button that makes its own component
 * fail, and several placeholders. `prepare` provides the ports and starts the API client without
 * waiting for it, so the scene may mount before that work ends.
 */
import { useState } from 'react';
import { apiInstance } from '@/api/client/apiInstance';
import { providePorts } from '@/shell/ports/providePorts';
import { Button } from '@/ui/buttons/Button';
import { OstrelPlaceHolder } from '@/ui/placeholder/OstrelPlaceHolder';
import { PlaceHolder } from '@/ui/placeholder/PlaceHolder';
import { ScreenView } from '@/ui/screen/ScreenView';
import { Text } from '@/ui/text/Text';

export function prepare() {
  providePorts();
  void apiInstance.init();
}

function Fragile() {
  const [isBroken, setBroken] = useState(false);
  // Thrown while rendering, because React's error boundaries do not catch what an event handler
  // throws.
  if (isBroken) throw new Error('Broken on purpose');
  return <Button title="Break" onPress={() => setBroken(true)} />;
}

export default function KitScreen() {
  const [refreshes, setRefreshes] = useState(0);
  function refresh(done: () => void) {
    setRefreshes(refreshes + 1);
    // Tells the screen that the refresh is over; nothing is loaded here, so it follows at once.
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
