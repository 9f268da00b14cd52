internal import ExpoNotifications
import ExponeaSDK
import UserNotifications

/// Shows the marketing SDK what the notification center reports, and leaves it to the other listeners too.
final class MarketingPush: NotificationDelegate {
  static func listen() {
    NotificationCenterManager.shared.addDelegate(MarketingPush())
  }

  func didRegister(_ deviceToken: String) {
    Exponea.shared.handlePushNotificationToken(token: deviceToken)
  }

  func didReceive(_ response: UNNotificationResponse, completionHandler: @escaping () -> Void) -> Bool {
    Exponea.shared.handlePushNotificationOpened(response: response)
    return false
  }

  func didReceive(
    _ userInfo: [AnyHashable: Any],
    completionHandler: @escaping (UIBackgroundFetchResult) -> Void
  ) -> Bool {
    Exponea.shared.handlePushNotificationOpened(userInfo: userInfo, actionIdentifier: nil)
    return false
  }
}
