/*
 * Shows one scrollable line with the app's version, a shortened device id and the script engine.
 * `AppVersion` decides who sees it, and `VersionLine` builds it by comparing the native version
 * with that of the script package. When the two differ, the line gains a second version and a
 * label for each, and in development mode a toast reports it too. A long press on the id copies it
 * in full.
 */
import { type ReactNode, useEffect } from 'react';
import { View } from 'react-native';
import { Gradient } from '@/components/brand/cards/Gradient';
import { OstrelTextTranslated } from '@/components/brand/text/OstrelText';
import { openAlert } from '@/components/modals/modalApi';
import { DeviceInfoMerged } from '@/config/deviceInfo';
import { packageInfo } from '@/config/packageInfo';
import { isStaffEmail } from '@/config/staff';
import { clipboard } from '@/platform/clipboard/clipboard';
import { os } from '@/platform/os/os';
import { ScrollView } from '@/platform/scrollView/ScrollView';
import { isDevMode } from '@/runtime/devMode';
import { isBytecodeEngine } from '@/runtime/devTools/engine';
import { toast } from '@/runtime/toast';
import { useAppSelector } from '@/store/hooks';
import { css } from '@/styles/css';
import { ostrelFont } from '@/styles/fonts';
import { colors } from '@/styles/palette';
import { em } from '@/styles/units';
import { TouchableNiceBase } from '@/ui/touch/TouchableNiceBase';
import { setGlobalMe } from '@/utils/log/debug';

/**
 * 'abcdef123456' becomes 'abcd...3456'. An empty text comes back as it is, and one shorter than
 * eight characters repeats some of them: 'abcde' gives 'abcd...bcde'.
 */
export const shortern = (text: string) => text && `${text.slice(0, 4)}...${text.slice(-4)}`;

function copyUuid() {
  const uuid = DeviceInfoMerged.getUniqueID();
  void clipboard.setString(uuid);
  openAlert(`UUID copied to clipboard:\n${uuid}`);
}

/**
 * Without a label the note is a single line. The row aligns its notes at the bottom, so values
 * stay level whether or not a label stands above them.
 */
function Note({
  label,
  color = colors.inactive,
  children,
}: {
  label?: string;
  color?: string;
  children: string;
}) {
  const style = [ostrelFont('nano'), { color }];
  return (
    <View>
      {label !== undefined && (
        <OstrelTextTranslated pad0 style={style}>
          {label}
        </OstrelTextTranslated>
      )}
      <OstrelTextTranslated pad0 style={style}>
        {children}
      </OstrelTextTranslated>
    </View>
  );
}

/**
 * Ties the divider to the note that follows it, so a note left out takes its divider along.
 */
const after = (note: ReactNode) => (
  <>
    <Note>|</Note>
    {note}
  </>
);

function VersionLine() {
  // Has the same form as `script` below, because the two are compared as text: 'v.1.2.0(34)' and
  // 'v.1.2.0(35)' differ by the build alone.
  const native = `v.${DeviceInfoMerged.getVersion()}(${DeviceInfoMerged.getBuildNumber()})`;
  const script = `v.${os.isIOS ? packageInfo.version : packageInfo.androidVersion}(${packageInfo.bundleId})`;
  const differ = native !== script;
  // Kept out of `script`, so a patch by itself does not count as a mismatch. It is added only when
  // the script version is shown: a patch version of 3 appends '.patch-3'.
  const patch = packageInfo.patchVersion && `.patch-${packageInfo.patchVersion}`;

  // Depends on the version texts, so the toast comes on mounting and when one of them changes, not
  // on every redraw.
  useEffect(() => {
    setGlobalMe({ copyUuid, shortern }, 'appver_comp');
    if (differ && isDevMode()) toast(`Versions mismatch: ${native} &lt;&gt; ${script}`, 'long', 'center');
  }, [differ, native, script]);

  return (
    <View>
      <ScrollView
        horizontal
        contentContainerStyle={{
          flexGrow: 1,
          justifyContent: 'center',
          alignItems: 'flex-end',
          gap: em(0.5),
          padding: em(1),
        }}
      >
        <Note label={differ ? 'Native version' : undefined}>{native}</Note>
        {after(
          <TouchableNiceBase activeOpacity={1} onLongPress={copyUuid}>
            <Note>{`UUID: ${shortern(DeviceInfoMerged.getUniqueID())}`}</Note>
          </TouchableNiceBase>,
        )}
        {differ && after(<Note label="Script package version">{script + patch}</Note>)}
        {isDevMode() && after(<Note color={colors.success}>dev</Note>)}
        {after(<Note>{isBytecodeEngine() ? 'Hermes' : 'JS'}</Note>)}
      </ScrollView>
      <Gradient left right bg={css.status_bar_bg} />
    </View>
  );
}

/** The versions and the device's id, for staff and developers alone. */
export function AppVersion() {
  // Everything else sits in `VersionLine`, so its effect, and with it the toast, does not run for
  // users who see nothing.
  const email = useAppSelector(({ user }) => user.email_address);
  return isStaffEmail(email) || isDevMode() ? <VersionLine /> : null;
}
