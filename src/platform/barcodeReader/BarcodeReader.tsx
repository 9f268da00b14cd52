/*
 * Offers a text field where a phone would show the camera's picture. Whether the camera is allowed
 * is taken on mount, reported to the parent once, and decides between the field and the refusal
 * view.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, TextInput, View } from 'react-native';
import { simulatedCamera } from './simulated';
import type { BarcodeReaderProps } from './types';

/** Stands in for the camera: the code is typed, and read at the return key. */
export function BarcodeReader({ onRead, onAccess, notAuthorizedView, style, children }: BarcodeReaderProps) {
  // The state keeps its first value, so a later change to the simulated camera reaches only a
  // reader mounted after it.
  const [granted] = useState(simulatedCamera.allowed);
  const [code, setCode] = useState('');
  const report = useEffectEvent(() => onAccess?.(granted));
  useEffect(() => void report(), []);

  function read() {
    // This render's `code` keeps its text after the field is cleared, so it can still be read
    // below. Blank input is dropped, which keeps onRead from getting an empty code.
    setCode('');
    if (code.trim()) onRead(code.trim());
  }

  if (!granted) return <View style={style}>{notAuthorizedView}</View>;
  return (
    <View style={[styles.picture, style]}>
      {children}
      <TextInput
        aria-label="Barcode"
        placeholder="Type a code, press Enter"
        placeholderTextColor="#bbb"
        value={code}
        onChangeText={setCode}
        onSubmitEditing={read}
        style={styles.code}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  picture: { backgroundColor: '#3a3a3a' },
  code: {
    position: 'absolute',
    top: '50%',
    left: '20%',
    width: '60%',
    height: 40,
    marginTop: -20,
    borderBottomWidth: 1,
    borderColor: '#bbb',
    color: 'white',
    fontSize: 16,
    textAlign: 'center',
  },
});
