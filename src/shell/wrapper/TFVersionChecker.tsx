/*
 * Compares the running build with the store's version, using figures already in the app's state,
 * and draws a small badge from them. Two effects work apart from the drawing: one looks up the
 * remembered email, which the staff check needs, and the other tags the device as a tester's. Both
 * run even when the badge is hidden.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { DeviceInfoMerged } from '@/config/deviceInfo';
import { isStaffEmail } from '@/config/staff';
import { OneSignalStore } from '@/push/onesignal/OneSignalStore';
import { isDevMode } from '@/runtime/devMode';
import { useDebugName } from '@/runtime/useDebugName';
import { useAppSelector } from '@/store/hooks';
import { css } from '@/styles/css';
import { ostrelFont, vfs } from '@/styles/fonts';
import { palette } from '@/styles/palette';
import { Logger } from '@/utils/log/logger';
import { refreshRememberedEmail } from './rememberedEmail';

/**
 * Keyed by the relation of this build to the store's: equal, older or newer.
 */
const ACCENTS = { '=': 'seagreen', '<': 'crimson', '>': 'royalblue' };

async function tagAsTester() {
  // The tags are read first, so a device that already has the tag is not written to again.
  if (!(await OneSignalStore.getTags()).testflight) await OneSignalStore.saveTag({ testflight: 'true' });
}

/** Shows testers how their build compares with the one in the app store. */
export function TFVersionChecker({ hidden }: { hidden?: boolean }) {
  const versions = useAppSelector((state) => state.other.app_versions);
  const { eq, is_tf, old, my_ver, as_ver, diff } = versions;
  const userEmail = useAppSelector((state) => state.user.email_address);
  const [email, setEmail] = useState('');
  // The difference must exceed 1, so exactly 1 does not count. A missing diff becomes NaN, which
  // compares as false.
  const isFarAhead = is_tf && Number(diff) > 1;
  useDebugName('tfv', versions);

  useEffect(() => {
    void refreshRememberedEmail(userEmail).then(setEmail);
  }, [userEmail]);

  useEffect(() => {
    if (isFarAhead) tagAsTester().catch(Logger.warn);
  }, [isFarAhead]);

  // A false value is a real answer here; only undefined means that the comparison is not ready.
  if (hidden || [eq, is_tf, old, my_ver, as_ver].includes(undefined)) return null;
  if (!isDevMode() && !(is_tf && isStaffEmail(email))) return null;

  // Equality is tested first, then age. With eq false and old true the result is '<' and crimson;
  // with both false it is '>'.
  const relation = (eq && '=') || (old && '<') || '>';
  // Without a bottom bar the badge is turned to run along the left edge, in smaller type and
  // without the sign. The colour still shows the relation.
  const hasRoomBelow = css.bottom_bar_height > 0;
  const sign = hasRoomBelow ? relation : '';
  const label = [styles.label, !hasRoomBelow && styles.tiny];
  return (
    <View style={[styles.badge, hasRoomBelow ? styles.below : styles.alongEdge]}>
      <Text
        style={[label, { backgroundColor: ACCENTS[relation] }]}
      >{`TF: ${my_ver} (${DeviceInfoMerged.getBuildNumber()}) ${sign}`}</Text>
      <Text style={label}>{`${sign} AppStore: ${as_ver}`}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  badge: { position: 'absolute', bottom: 0, flexDirection: 'row', pointerEvents: 'none' },
  below: { alignSelf: 'center' },
  alongEdge: { left: 0, transformOrigin: 'left top', transform: [{ rotate: '-90deg' }] },
  label: {
    ...ostrelFont('micro'),
    paddingHorizontal: 4,
    color: palette.white,
    backgroundColor: palette.dark,
  },
  tiny: { fontSize: 0.6 * vfs.micro },
});
