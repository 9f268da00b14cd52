/*
 * Shows a download button for a link and hands the link to the opener when it is pressed.
 */
import { useEffect, useState } from 'react';
import { OstrelButton } from '@/components/brand/buttons/OstrelButton';
import { opener } from '@/platform/opener/opener';
import { toast } from '@/runtime/toast';
import { css } from '@/styles/css';
import { icons } from '@/styles/icons/icons';
import { em, icos } from '@/styles/units';
import { isWebAddress } from '@/utils/web/origin';

/** Left out unless the link is a web address that the device can open. */
export function DocumentButton({ title, link }: { title: string; link?: string }) {
  // Starts as true, so the button shows at once and goes away only if the check answers no or
  // fails.
  const [canOpen, setCanOpen] = useState(true);
  useEffect(() => {
    if (isWebAddress(link)) opener.canOpen(link).then(setCanOpen, () => setCanOpen(false));
  }, [link]);
  // Stands below the hooks, because React needs the same hooks to run on each render.
  if (!isWebAddress(link) || !canOpen) return null;

  return (
    <OstrelButton
      fullWidth
      title={title}
      icon={{ ...icons.get('download'), size: icos.normal, color: css.button.txt.color }}
      containerStyle={{ marginTop: em(1) }}
      onPress={() => opener.open(link).catch(() => toast('alerts.general_error'))}
    />
  );
}
