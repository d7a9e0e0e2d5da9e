// Android starts an app that it had ended with what first opened it: an old link would come back, and
// the one that was just tapped get lost.
const { withMainActivity } = require('expo/config-plugins');
const replacing = require('./replacing');

const START = 'override fun onCreate(savedInstanceState: Bundle?) {';
const CODE = `override fun onNewIntent(intent: Intent) {
    setIntent(intent)
    super.onNewIntent(intent)
  }

  ${START}
    val isFromHistory = intent.flags and Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY != 0
    if (savedInstanceState != null || isFromHistory) {
      intent = Intent(Intent.ACTION_MAIN)
    }
`;

const IMPORT = 'import android.os.Bundle';

const withImport = replacing(withMainActivity, IMPORT, `import android.content.Intent\n${IMPORT}`);
const withLatest = replacing(withMainActivity, START, CODE);

module.exports = (config) => withLatest(withImport(config));
