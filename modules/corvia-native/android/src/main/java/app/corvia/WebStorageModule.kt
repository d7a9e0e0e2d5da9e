package app.corvia

import android.webkit.WebStorage
import android.webkit.WebView
import expo.modules.kotlin.exception.Exceptions
import expo.modules.kotlin.functions.Queues
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

/** What pages in the app's web views have stored outlasts them, and no library removes it. */
class WebStorageModule : Module() {
  override fun definition() = ModuleDefinition {
    Name("WebStorage")

    AsyncFunction("clear") {
      WebStorage.getInstance().deleteAllData()
      // All web views have one cache, and only a web view can clear it.
      val context = appContext.reactContext ?: throw Exceptions.ReactContextLost()
      WebView(context).run {
        clearCache(true)
        destroy()
      }
    }.runOnQueue(Queues.MAIN)
  }
}
