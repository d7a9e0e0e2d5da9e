package app.corvia

import android.app.Activity
import android.content.pm.PackageManager.GET_META_DATA
import android.graphics.drawable.ColorDrawable
import android.os.Bundle
import android.webkit.WebView
import android.webkit.WebViewClient
import android.widget.FrameLayout

/** What the app does with health records: shown at once, also to who isn't signed in. */
class HealthPolicyActivity : Activity() {
  override fun onCreate(savedInstanceState: Bundle?) {
    super.onCreate(savedInstanceState)
    // Of the app, not of this activity: opened through its alias, it would not find its own.
    val policy = packageManager.getApplicationInfo(packageName, GET_META_DATA).metaData

    val page = WebView(this)
    // Without one, an address that leads on to another opens the browser.
    page.webViewClient = WebViewClient()
    page.loadUrl(policy.getString("app.corvia.POLICY_ADDRESS")!!)

    // The system's bars write in white, on the ground of the window.
    window.setBackgroundDrawable(ColorDrawable(policy.getInt("app.corvia.POLICY_GROUND")))
    val frame = FrameLayout(this)
    frame.fitsSystemWindows = true
    frame.addView(page)
    setContentView(frame)
  }
}
