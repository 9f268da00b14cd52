/*
 * Runs one notice component through many combinations of type, texts, link, icon, colours and
 * closing, down to a notice with no props. Link and colour props that recur are kept in two
 * constants and spread. The single piece of state belongs to the notice that its owner hides; the
 * others are rendered whatever happens here.
 */
import { noop } from 'es-toolkit';
import { useState } from 'react';
import { CommonNotification as Notice } from '@/components/brand/notices/CommonNotification';
import { openAlert } from '@/components/modals/modalApi';
import { config } from '@/config/config';
import { Column } from '@/dev/catalogue/parts';
import { palette } from '@/styles/palette';
import { em } from '@/styles/units';

/**
 * The three link props travel together, so the notices that spread them open the same target with
 * the same slug.
 */
const rulesLink = {
  linkName: 'cart.notification.sale_desc.link_name',
  linkUrl: 'website_modal',
  linkParams: { slug: 'rules_promo' },
};
const reds = { titleColor: palette.red, iconColor: palette.red_inactive };

export function Notices() {
  // Lives in this component, so it is lost on unmount and the notice is back at the next mount.
  const [all_notification_state, setShown] = useState(true);
  // Nothing sets the state back to true while the component stays mounted.
  const disableAllNotificationState = () => setShown(false);
  // The first notice stays after a press on its close mark, since its onClose opens an alert and
  // changes no state. Empty strings and omitted props are separate cases: a default value replaces
  // undefined but not '', so the notice with empty props and the one with none may take different
  // paths. A noop handler likewise differs from no handler, because the notice still receives an
  // onClose.
  return (
    <Column>
      <Notice
        type="error"
        title="An error with a link"
        subtitle="A subtitle long enough to run over several lines, and so to show where the icon and the close mark stand."
        {...rulesLink}
        onClose={() => openAlert('The owner of a notice hides it in onClose')}
      />
      <Notice type="warning" title="A warning" />
      <Notice type="info" title="Information" />
      <Notice type="success" title="A success" />
      <Notice type="success" title="A success with its own icon" icon="question-mark" />
      <Notice
        type="warning"
        title="A warning with its own icon and colour"
        icon="question-mark"
        iconColor={palette.red_inactive}
      />
      <Notice title="No type" subtitle="A title and a subtitle" />
      {all_notification_state && (
        <Notice
          title="Closes until the screen opens again"
          icon="warning"
          {...rulesLink}
          {...reds}
          onClose={disableAllNotificationState}
        />
      )}
      <Notice
        title="A link without parameters"
        linkName="Ostrel Club"
        linkUrl="ostrel_club"
        icon="question-mark"
        {...reds}
      />
      <Notice icon="filled-error" />
      <Notice title="Only a title" />
      <Notice subtitle="Only a subtitle" />
      <Notice title="A title with an icon" icon="oc-discount" />
      <Notice title="A close mark that does nothing" icon="question-mark" onClose={noop} />
      <Notice title="Closes for the session" subtitle="It comes back when the app restarts" closeForSession />
      <Notice title="" subtitle="An empty title" />
      <Notice title="" subtitle="" linkName="" linkUrl="" linkParams={{ slug: '' }} icon="" />
      <Notice />
      <Notice title="Its own background" subtitle="In the palette's yellow" bg={palette.iYellow} />
      <Notice
        type="error"
        title="A tinted background"
        subtitle="With round corners"
        bgAlpha
        borderRadius={em()}
      />
      <Notice title="Pure web URL" linkName="OC LP" linkUrl={`${config.app.base_url}/pl/ostrel-club`} />
    </Column>
  );
}
