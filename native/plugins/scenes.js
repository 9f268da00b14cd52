const { withMendedPod } = require('./mendedPod');

const SCENE_WINDOW = 'SceneGeometry.keyWindow()';

const pickerFromTop = {
  file: 'ios/ImagePickerModule.swift',
  from: 'guard let currentViewController = self.appContext?.utilities?.currentViewController() else {',
  to: `var top = ${SCENE_WINDOW}?.rootViewController
    while let next = top?.presentedViewController, !next.isBeingDismissed { top = next }
    guard let currentViewController = top else {`,
};

const browserFromTop = {
  file: 'ios/WebBrowserSession.swift',
  from: 'UIApplication.shared.keyWindow',
  to: SCENE_WINDOW,
};

/** The photo picker and the in-app browser ask the application for its window, which now belongs to a scene. */
function withScenes(config) {
  withMendedPod(config, 'expo-image-picker', [pickerFromTop], 'ios/ExpoImagePicker');
  return withMendedPod(config, 'expo-web-browser', [browserFromTop], 'ios/ExpoWebBrowser');
}

module.exports = { withScenes };
