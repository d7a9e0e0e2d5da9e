// Who leaves an Android 12 or 13 while the app starts would find the splash over it for good: the
// library gives up the listener that takes it away, since one that is called later can end the app.
// So it gets another, but only for the way back to a splash that is still there.
const { withMainActivity } = require('expo/config-plugins');
const replacing = require('./replacing');

const ACTIVITY = 'class MainActivity : ReactActivity() {';
const CODE = `
  private val losesSplash = Build.VERSION.SDK_INT in Build.VERSION_CODES.S..Build.VERSION_CODES.TIRAMISU
  private var hasDrawn = false

  override fun onAttachedToWindow() {
    super.onAttachedToWindow()
    window.decorView.viewTreeObserver.addOnDrawListener { hasDrawn = true }
  }

  override fun onRestart() {
    super.onRestart()
    if (losesSplash && !hasDrawn) splashScreen.setOnExitAnimationListener { it.remove() }
  }

  override fun onStop() {
    super.onStop()
    if (losesSplash) splashScreen.clearOnExitAnimationListener()
  }
`;

module.exports = replacing(withMainActivity, ACTIVITY, `${ACTIVITY}${CODE}`);
