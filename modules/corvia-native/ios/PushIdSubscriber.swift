import ExpoModulesCore
import UIKit

/// A new iPhone gets the app's files from the old one, and with them its id at the push service: the
/// two would then share one, and a sign-out on the old phone end the notifications of the new one.
public class PushIdSubscriber: ExpoAppDelegateSubscriber {
  // Before the app has launched, for the service then goes on with what it finds.
  public func application(
    _ application: UIApplication,
    willFinishLaunchingWithOptions launchOptions: [UIApplication.LaunchOptionsKey: Any]? = nil
  ) -> Bool {
    guard let phone = UIDevice.current.identifierForVendor?.uuidString else { return true }
    let settings = UserDefaults.standard
    let former = settings.string(forKey: "phone")
    if former != nil, former != phone { forgetId() }
    settings.set(phone, forKey: "phone")
    return true
  }

  private func forgetId() {
    guard let app = Bundle.main.bundleIdentifier else { return }
    let group = "group.\(app).onesignal"
    UserDefaults(suiteName: group)?.removePersistentDomain(forName: group)
    let folder = FileManager.default.containerURL(forSecurityApplicationGroupIdentifier: group)
    if let file = folder?.appendingPathComponent("onesignal_identity.json") {
      try? FileManager.default.removeItem(at: file)
    }
  }
}
