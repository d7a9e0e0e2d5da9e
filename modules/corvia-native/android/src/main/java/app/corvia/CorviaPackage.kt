package app.corvia

import android.app.Application
import android.content.Context
import expo.modules.core.interfaces.ApplicationLifecycleListener
// Expo finds this class by the end of its file's name and by this line alone.
import expo.modules.core.interfaces.Package

class CorviaPackage : Package {
  override fun createApplicationLifecycleListeners(
      context: Context
  ): List<ApplicationLifecycleListener> = listOf(Start)
}

/** What runs as the app starts: React Native's own code is loaded, and nothing was sent yet. */
private object Start : ApplicationLifecycleListener {
  override fun onCreate(application: Application) {
    FreshLines.use()
    MountOrder.keep()
  }
}
