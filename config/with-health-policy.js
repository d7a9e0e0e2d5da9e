// Where Health Connect asks for the member's leave, a link leads to what the app does with their
// records. That must show it at once, also to who isn't signed in. Android 14 looks for it by another
// name than those before.
const { AndroidConfig, withAndroidManifest } = require('expo/config-plugins');
const withKotlin = require('./with-kotlin');

const NAME = 'HealthPolicyActivity';

const code = ({ address, ground }) => `import android.app.Activity
import android.graphics.Color
import android.graphics.drawable.ColorDrawable
import android.os.Bundle
import android.webkit.WebView
import android.webkit.WebViewClient
import android.widget.FrameLayout

class ${NAME} : Activity() {
  override fun onCreate(savedInstanceState: Bundle?) {
    super.onCreate(savedInstanceState)
    val page = WebView(this)
    // Without one, an address that leads on to another opens the browser.
    page.webViewClient = WebViewClient()
    page.loadUrl("${address}")

    // The system's bars write in white, on the ground of the window.
    window.setBackgroundDrawable(ColorDrawable(Color.parseColor("${ground}")))
    val frame = FrameLayout(this)
    frame.fitsSystemWindows = true
    frame.addView(page)
    setContentView(frame)
  }
}
`;

const opensBy = (action, category = []) => [
  {
    action: [{ $: { 'android:name': action } }],
    category: category.map((name) => ({ $: { 'android:name': name } })),
  },
];

const ACTIVITY = {
  $: {
    'android:name': `app.${NAME}`,
    'android:exported': 'true',
    'android:label': 'Política de Privacidade',
  },
  'intent-filter': opensBy('androidx.health.ACTION_SHOW_PERMISSIONS_RATIONALE'),
};
const SINCE_ANDROID_14 = {
  $: {
    'android:name': 'app.ViewPermissionUsageActivity',
    'android:exported': 'true',
    'android:permission': 'android.permission.START_VIEW_PERMISSION_USAGE',
    'android:targetActivity': `app.${NAME}`,
  },
  'intent-filter': opensBy('android.intent.action.VIEW_PERMISSION_USAGE', [
    'android.intent.category.HEALTH_PERMISSIONS',
  ]),
};

const put = (entry, entries = []) => [
  ...entries.filter(({ $ }) => $['android:name'] !== entry.$['android:name']),
  entry,
];

module.exports = function withHealthPolicy(config, policy) {
  return withAndroidManifest(withKotlin(config, NAME, code(policy)), (project) => {
    const app = AndroidConfig.Manifest.getMainApplicationOrThrow(project.modResults);
    app.activity = put(ACTIVITY, app.activity);
    app['activity-alias'] = put(SINCE_ANDROID_14, app['activity-alias']);
    return project;
  });
};
