import { os } from '@/platform/os/os';
import type { PhotoPicker } from './types';

export const photoPicker: PhotoPicker = {
  async pick(limit) {
    const { launchImageLibraryAsync, UIImagePickerPreferredAssetRepresentationMode } = await import(
      'expo-image-picker'
    );
    const { assets } = await launchImageLibraryAsync({
      mediaTypes: 'images',
      allowsMultipleSelection: limit > 1,
      selectionLimit: limit,
      // An iPhone would give HEIC files, which the store does not take.
      preferredAssetRepresentationMode: UIImagePickerPreferredAssetRepresentationMode.Compatible,
    });
    // Older Android pickers ignore the limit.
    return (assets ?? []).slice(0, limit).map(({ uri, fileName, mimeType, fileSize }) => ({
      uri,
      fileName: fileName ?? undefined,
      type: mimeType,
      fileSize,
    }));
  },

  async attach(body, field, { uri, fileName = 'photo.jpg', type = 'image/jpeg' }) {
    // React Native's FormData takes a file's address in place of its bytes.
    const file = { uri: os.isIOS ? uri.replace(/^file:\/\//, '') : uri, name: fileName, type };
    body.append(field, file as unknown as Blob);
  },
};
