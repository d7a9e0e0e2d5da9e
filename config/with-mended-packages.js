// Faults of installed packages that no setting avoids and no release for this React Native mends.
const { readFileSync, rmSync, statSync, writeFileSync } = require('node:fs');
const path = require('node:path');
const { withDangerousMod } = require('expo/config-plugins');

const folderOf = (name) => path.dirname(require.resolve(`${name}/package.json`));

const FACEBOOK = path.join(
  folderOf('react-native-fbsdk-next'),
  'ios/ExpoAdapterFBSDKNext/FacebookAppDelegate.swift',
);
const ANDROID_WEB_VIEW = path.join(folderOf('react-native-webview'), 'android/src');

const MAPS = folderOf('react-native-maps');
const ANDROID_MAP = path.join(MAPS, 'android/src/main/java/com/rnmaps/maps/MapView.java');

const DOCUMENT_PICKER = folderOf('expo-document-picker');
const ANDROID_DOCUMENTS = path.join(
  DOCUMENT_PICKER,
  'android/src/main/java/expo/modules/documentpicker/DocumentPickerModule.kt',
);
const ANDROID_FETCH = path.join(
  folderOf('expo'),
  'android/src/main/java/expo/modules/fetch/ExpoFetchModule.kt',
);

const HEALTH_TYPES = path.join(
  folderOf('@react-native-healthkit/core'),
  'ios/TypeIdentifiers.swift',
);

/** Puts code right after a text of a file. */
const after = (text, code) => ({ text, mended: text + code });

/** Finds what lies in front on an iPhone by the app's scene: the old way may find nothing there. */
const inScene = (name, found) => ({
  text: `guard let ${name} = ${found}?.utilities?.currentViewController() else {`,
  mended: `var inFront = SceneGeometry.keyWindow()?.rootViewController
    while let next = inFront?.presentedViewController, !next.isBeingDismissed {
      inFront = next
    }
    guard let ${name} = inFront else {`,
});

/** What reads a whole answer on Android, and would take the half of one for it. */
const whole = (read) => ({
  text: `waitForStates(listOf(ResponseState.BODY_COMPLETED)) {
          ${read}`,
  mended: `waitForStates(listOf(ResponseState.BODY_COMPLETED)) {
          response.error?.let {
            promise.reject(it.toCodedException())
            return@waitForStates
          }
          ${read}`,
});

const MENDS = [
  // On Android the web view ignores `mediaCapturePermissionGrantType` and gives every page the
  // camera and microphone that the app has. Only a view that says "grantIfSameHostElseDeny" gives
  // them, and only to the host it shows.
  {
    file: path.join(ANDROID_WEB_VIEW, 'main/java/com/reactnativecommunity/webview/RNCWebView.java'),
    ...after(
      'protected String injectedJavaScriptObject = null;',
      `
    boolean capturesForOwnHost = false;`,
    ),
  },
  {
    file: path.join(
      ANDROID_WEB_VIEW,
      'newarch/com/reactnativecommunity/webview/RNCWebViewManager.java',
    ),
    ...after(
      'setMediaCapturePermissionGrantType(RNCWebViewWrapper view, @Nullable String value) {',
      `
        view.getWebView().capturesForOwnHost = "grantIfSameHostElseDeny".equals(value);
    `,
    ),
  },
  {
    file: path.join(
      ANDROID_WEB_VIEW,
      'main/java/com/reactnativecommunity/webview/RNCWebChromeClient.java',
    ),
    ...after(
      'public void onPermissionRequest(final PermissionRequest request) {',
      `
        String shown = mWebView.getUrl();
        String asking = request.getOrigin().getHost();
        boolean isOwnHost = shown != null && asking != null && asking.equals(Uri.parse(shown).getHost());
        if (!mWebView.capturesForOwnHost || !isOwnHost) {
            request.deny();
            return;
        }`,
    ),
  },
  // A page's file field that asks for a new photo opens nothing on Android, and never again, while the
  // app has no camera: then it offers the files there are.
  {
    file: path.join(
      ANDROID_WEB_VIEW,
      'main/java/com/reactnativecommunity/webview/RNCWebViewModuleImpl.java',
    ),
    text: 'if (isCaptureEnabled) {',
    mended: 'if (isCaptureEnabled && photoIntent != null) {',
  },
  // Android's map puts a new marker in the place of another and forgets all of them while a page lies
  // over it, so React Native finds the wrong one to take away, or none, and old ones stay for good.
  {
    file: ANDROID_MAP,
    ...after(
      'private void safeAddFeature(int index, MapFeature mapFeature){',
      `
        if (index <= features.size()) {
            features.add(index, mapFeature);
            return;
        }`,
    ),
  },
  {
    file: ANDROID_MAP,
    text: `savedFeatures = new ArrayList<>(features);
        features.clear();
        shouldRestorePadding = true;`,
    mended: `savedFeatures = new ArrayList<>();
        shouldRestorePadding = true;`,
  },
  {
    file: ANDROID_MAP,
    text: 'if (savedFeatures != null && !savedFeatures.isEmpty()) {',
    mended: `if (!destroyed) {
                    savedFeatures = new ArrayList<>(features);
                    features.clear();`,
  },
  // An iPhone's map ends the app where a marker comes before the one that it is to follow.
  {
    file: path.join(MAPS, 'ios/AirMaps/AIRMap.mm'),
    text: 'insertObject:(UIView *)subview atIndex:(NSUInteger) atIndex]',
    mended:
      'insertObject:(UIView *)subview atIndex:MIN((NSUInteger)atIndex, _reactSubviews.count)]',
  },
  // Nothing opens where no window is found, and the sign-in by Apple ends the app.
  {
    file: path.join(folderOf('expo-image-picker'), 'ios/ImagePickerModule.swift'),
    ...inScene('currentViewController', 'self.appContext'),
  },
  {
    file: path.join(DOCUMENT_PICKER, 'ios/DocumentPickerModule.swift'),
    ...inScene('currentVc', 'appContext'),
  },
  {
    file: path.join(folderOf('expo-apple-authentication'), 'ios/AppleAuthenticationRequest.swift'),
    text: 'guard let window = UIApplication.shared.keyWindow else {',
    mended: 'guard let window = SceneGeometry.keyWindow() else {',
  },
  // The store refuses an app that names clinical records and doesn't read them.
  {
    file: HEALTH_TYPES,
    text: '= "HKClinicalTypeIdentifier"',
    mended: '= "none"',
  },
  {
    file: HEALTH_TYPES,
    text: `(clinicalTypeIdentifierPrefix) {
    return HKObjectType.clinicalType(forIdentifier: HKClinicalTypeIdentifier(rawValue: identifier))`,
    mended: `(clinicalTypeIdentifierPrefix) {
    return nil`,
  },
  // Android forgets that the line broke in the middle of an answer.
  { file: ANDROID_FETCH, ...whole('val data = response.sink.finalize(directBuffer = true)') },
  {
    file: ANDROID_FETCH,
    ...whole('val data = response.sink.finalize(directBuffer = false).array()'),
  },
  // Android's window stands still while a document is copied, which may first have to come from a
  // cloud. What is copied answers its own press alone, for another may follow meanwhile.
  {
    file: ANDROID_DOCUMENTS,
    text: `try {
          if (intent?.clipData != null) {
            handleMultipleSelection(intent)
          } else {
            handleSingleSelection(intent)
          }
        } catch (e: Exception) {
          promise.reject(e.toCodedException())
        }`,
    mended: `kotlin.concurrent.thread {
          try {
            if (intent?.clipData != null) {
              handleMultipleSelection(intent, promise)
            } else {
              handleSingleSelection(intent, promise)
            }
          } catch (e: Exception) {
            promise.reject(e.toCodedException())
          }
        }`,
  },
  ...['handleSingleSelection', 'handleMultipleSelection'].map((name) => ({
    file: ANDROID_DOCUMENTS,
    text: `fun ${name}(intent: Intent?)`,
    mended: `fun ${name}(intent: Intent?, pendingPromise: Promise?)`,
  })),
  // iOS 27.1 ends the app at this question, which only live photos need.
  {
    file: path.join(folderOf('expo-image-picker'), 'ios/MediaHandler.swift'),
    text: 'itemProvider.canLoadObject(ofClass: PHLivePhoto.self) && options.mediaTypes.contains(.livePhotos)',
    mended:
      'options.mediaTypes.contains(.livePhotos) && itemProvider.canLoadObject(ofClass: PHLivePhoto.self)',
  },
  // iOS 27 shows the controls of a film only once its player has come into view altogether.
  {
    file: path.join(folderOf('expo-video'), 'ios/VideoView.swift'),
    ...after(
      'playerViewController.beginAppearanceTransition(self.window != nil, animated: true)',
      `
    playerViewController.endAppearanceTransition()`,
    ),
  },
  // Android keeps photos of the front camera as in a mirror, unlike an iPhone. The setting against it
  // would turn the live picture as well.
  {
    file: path.join(
      folderOf('react-native-vision-camera'),
      'android/src/main/java/com/margelo/nitro/camera/hybrids/outputs/HybridPhotoOutput.kt',
    ),
    text: 'this.isReversedHorizontal = isMirrored',
    mended: 'this.isReversedHorizontal = false',
  },
  // Android's page that scrolls throws where a second finger leaves it, and that would end the app.
  {
    file: path.join(
      folderOf('react-native-gesture-handler'),
      'android/src/main/java/com/swmansion/gesturehandler/react/RNGestureHandlerRootView.kt',
    ),
    text: `override fun dispatchTouchEvent(event: MotionEvent) = if (rootViewEnabled && rootHelper!!.dispatchTouchEvent(event)) {
    true
  } else {
    super.dispatchTouchEvent(event)
  }`,
    mended: `override fun dispatchTouchEvent(event: MotionEvent): Boolean = try {
    (rootViewEnabled && rootHelper!!.dispatchTouchEvent(event)) || super.dispatchTouchEvent(event)
  } catch (e: IllegalArgumentException) {
    true
  }`,
  },
  // A photo that is to be made smaller came in its full size first, which takes the memory of a cheap
  // Android, and its graphics chip refuses. The app asks for less than this.
  {
    file: path.join(
      folderOf('expo-image-loader'),
      'android/src/main/java/expo/modules/imageloader/ImageLoaderService.kt',
    ),
    ...after(
      '.asBitmap()\n      .diskCacheStrategy(DiskCacheStrategy.NONE)',
      `
      .disallowHardwareConfig()
      .override(2048)
      .downsample(com.bumptech.glide.load.resource.bitmap.DownsampleStrategy.CENTER_INSIDE)`,
    ),
  },
  // A page that goes holds on to its Views, and Android ends the app where tabs that still slide put
  // one of them aside.
  {
    file: path.join(
      folderOf('react-native-screens'),
      'android/src/main/java/com/swmansion/rnscreens/Screen.kt',
    ),
    text: 'child?.let { view -> it.startViewTransition(view) }',
    mended:
      'if (it !is androidx.core.view.ScrollingView) child?.let { view -> it.startViewTransition(view) }',
  },
  // React Native forgets a field before it takes the focus from it, and so the keyboard stays on an
  // Android whose page was left while typing.
  {
    file: path.join(folderOf('react-native'), 'Libraries/Components/TextInput/TextInput.js'),
    text: `TextInputState.unregisterInput(inputRefValue);

        if (TextInputState.currentlyFocusedInput() === inputRefValue) {
          nullthrows(inputRefValue).blur();
        }`,
    mended: `if (TextInputState.currentlyFocusedInput() === inputRefValue) {
          nullthrows(inputRefValue).blur();
        }
        TextInputState.unregisterInput(inputRefValue);`,
  },
  // Facebook's own library no longer hands these two calls to Swift.
  {
    file: FACEBOOK,
    text: `ApplicationDelegate.shared.application(
      application,
      didFinishLaunchingWithOptions: launchOptions
    )`,
    mended: 'ApplicationDelegate.shared.initializeSDK()',
  },
  {
    file: FACEBOOK,
    text: `sourceApplication: options[UIApplication.OpenURLOptionsKey.sourceApplication] as? String,
      annotation: options[UIApplication.OpenURLOptionsKey.annotation]`,
    mended: 'options: options',
  },
  // Xcode 27 prints an error for what this quietly builds well, and the app's own build ends by it.
  {
    file: path.join(folderOf('expo-modules-jsi'), 'apple/scripts/build-xcframework.sh'),
    text: '"$CONFIGURATION" \\\n    -quiet \\\n    -disable',
    mended: '"$CONFIGURATION" \\\n    -disable',
  },
];

function mend({ file, text, mended }) {
  const source = readFileSync(file, 'utf8');
  if (source.includes(mended)) return;
  // Also where an earlier mend of ours still stands.
  if (!source.includes(text)) throw new Error(`Not found in ${file}, try \`npm ci\`: ${text}`);
  const { mode } = statSync(file);
  // A new file: package managers link the old one into other projects.
  rmSync(file);
  writeFileSync(file, source.replace(text, mended), { mode });
}

// An installation brings the sources anew, and this runs after each; before a build it makes sure.
if (require.main === module) MENDS.forEach(mend);

const beforeBuild = (platform) => (config) =>
  withDangerousMod(config, [
    platform,
    (project) => {
      MENDS.forEach(mend);
      return project;
    },
  ]);

const withMendedPackages = (config) => beforeBuild('ios')(beforeBuild('android')(config));

withMendedPackages.files = MENDS.map(({ file }) => file);

module.exports = withMendedPackages;
