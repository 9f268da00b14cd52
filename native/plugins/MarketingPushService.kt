package ostrel.push

import android.app.NotificationManager
import com.exponea.ExponeaModule
import com.google.firebase.messaging.FirebaseMessagingService
import com.google.firebase.messaging.RemoteMessage

/** The marketing SDK has no receiver of its own. It ignores other senders' pushes, and OneSignal has its own. */
class MarketingPushService : FirebaseMessagingService() {
  override fun onNewToken(token: String) {
    ExponeaModule.handleNewToken(applicationContext, token)
  }

  override fun onMessageReceived(message: RemoteMessage) {
    val manager = getSystemService(NOTIFICATION_SERVICE) as NotificationManager
    ExponeaModule.handleRemoteMessage(applicationContext, message.data, manager)
  }
}
