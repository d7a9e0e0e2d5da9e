// A new iPhone gets the app's files from the old one, and with them its id at the push service: the two
// would then share one, and a sign-out on the old phone end the notifications of the new one.
const { withAppDelegate } = require('expo/config-plugins');
const replacing = require('./replacing');

// Earlier than all else, for the service goes on with what it finds.
const METHODS = '  // Universal Links';
const FORGET = `  public override func application(
    _ application: UIApplication,
    willFinishLaunchingWithOptions launchOptions: [UIApplication.LaunchOptionsKey: Any]? = nil
  ) -> Bool {
    if let phone = UIDevice.current.identifierForVendor?.uuidString {
      let settings = UserDefaults.standard
      let former = settings.string(forKey: "phone")
      if former != nil, former != phone, let app = Bundle.main.bundleIdentifier {
        let group = "group.\\(app).onesignal"
        UserDefaults(suiteName: group)?.removePersistentDomain(forName: group)
        let folder = FileManager.default.containerURL(forSecurityApplicationGroupIdentifier: group)
        if let file = folder?.appendingPathComponent("onesignal_identity.json") {
          try? FileManager.default.removeItem(at: file)
        }
      }
      settings.set(phone, forKey: "phone")
    }
    return super.application(application, willFinishLaunchingWithOptions: launchOptions)
  }
`;

module.exports = replacing(withAppDelegate, METHODS, `${FORGET}\n${METHODS}`);
