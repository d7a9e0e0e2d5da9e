// On Android the web view ignores `mediaCapturePermissionGrantType` and gives every page the camera
// and microphone that the app has. This mends its sources: only a view that says
// "grantIfSameHostElseDeny" gives them, and only to the host it shows.
const { readFileSync, rmSync, writeFileSync } = require('node:fs');
const path = require('node:path');
const { withDangerousMod } = require('expo/config-plugins');

const SOURCES = path.join(
  path.dirname(require.resolve('react-native-webview/package.json')),
  'android/src',
);

/** In each file, the code that goes right after a text of it. */
const ADDITIONS = [
  {
    file: 'main/java/com/reactnativecommunity/webview/RNCWebView.java',
    after: 'protected String injectedJavaScriptObject = null;',
    code: `
    boolean capturesForOwnHost = false;`,
  },
  {
    file: 'newarch/com/reactnativecommunity/webview/RNCWebViewManager.java',
    after: 'setMediaCapturePermissionGrantType(RNCWebViewWrapper view, @Nullable String value) {',
    code: `
        view.getWebView().capturesForOwnHost = "grantIfSameHostElseDeny".equals(value);
    `,
  },
  {
    file: 'main/java/com/reactnativecommunity/webview/RNCWebChromeClient.java',
    after: 'public void onPermissionRequest(final PermissionRequest request) {',
    code: `
        String shown = mWebView.getUrl();
        String asking = request.getOrigin().getHost();
        boolean isOwnHost = shown != null && asking != null && asking.equals(Uri.parse(shown).getHost());
        if (!mWebView.capturesForOwnHost || !isOwnHost) {
            request.deny();
            return;
        }`,
  },
];

function add({ file, after, code }) {
  const place = path.join(SOURCES, file);
  const source = readFileSync(place, 'utf8');
  if (source.includes(after + code)) return;
  if (!source.includes(after)) throw new Error(`Not found in ${place}: ${after}`);
  // A new file: package managers link the old one into other projects.
  rmSync(place);
  writeFileSync(place, source.replace(after, after + code));
}

// An installation brings the sources anew, and this runs after each; before a build it makes sure.
if (require.main === module) ADDITIONS.forEach(add);

module.exports = (config) =>
  withDangerousMod(config, [
    'android',
    (project) => {
      ADDITIONS.forEach(add);
      return project;
    },
  ]);
