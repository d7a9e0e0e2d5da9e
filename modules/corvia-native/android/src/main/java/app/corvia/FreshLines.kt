package app.corvia

import android.os.SystemClock
import com.facebook.react.modules.network.OkHttpClientFactory
import com.facebook.react.modules.network.OkHttpClientProvider
import com.facebook.react.modules.websocket.WebSocketModule
import java.util.concurrent.TimeUnit
import okhttp3.ConnectionPool
import okhttp3.Dispatcher
import okhttp3.Interceptor
import okhttp3.MediaType
import okhttp3.OkHttpClient
import okhttp3.Protocol
import okhttp3.RequestBody
import okhttp3.Response
import okio.BufferedSink

private const val SILENCE = 30_000L

/** The app says so of a change that does no harm twice, see `src/platform/repeatable.native.ts`. */
private const val REPEATABLE = "X-Repeatable"

/**
 * Android's network library sends a change again by itself when its line breaks after the back end
 * took it, so a booking is made twice and the member reads of the second, which is refused. A line
 * that died unheard, as while the phone slept, it goes on using: over HTTP/2 until the app ends.
 *
 * So a change goes out once, and on a new line, for an old one may be closed by now. Whatever asks
 * after a silence takes a new one too. HTTP/1.1 gives each request its own, which ends with it if
 * no answer comes. The library's pings would find dead lines as well, but take a slow one for dead:
 * their answer waits behind the photo that is being sent.
 */
object FreshLines : OkHttpClientFactory {
  fun use() {
    OkHttpClientProvider.setOkHttpClientFactory(this)
    // A chat's line breaks where a file waits longer than this for a thin one.
    WebSocketModule.setCustomClientBuilder { it.writeTimeout(3, TimeUnit.MINUTES) }
  }

  override fun createNewNetworkModuleClient(): OkHttpClient {
    val lines = ConnectionPool()
    return OkHttpClientProvider.createClientBuilder()
        .connectionPool(lines)
        // All services share one host, and its five at a time would wait for one that hangs.
        .dispatcher(Dispatcher().apply { maxRequestsPerHost = maxRequests })
        .protocols(listOf(Protocol.HTTP_1_1))
        // Whoever asks may set a shorter one; a download has no other end on a dead line.
        .readTimeout(3, TimeUnit.MINUTES)
        .addInterceptor(Sender(lines))
        .build()
  }
}

private class Sender(private val lines: ConnectionPool) : Interceptor {
  @Volatile private var heardAt = 0L

  override fun intercept(chain: Interceptor.Chain): Response {
    val asked = chain.request()
    val request = asked.newBuilder().removeHeader(REPEATABLE).build()
    val isQuestion =
        request.method == "GET" || request.method == "HEAD" || asked.header(REPEATABLE) != null
    // The only clock that goes on while the phone sleeps.
    val silence = SystemClock.elapsedRealtime() - heardAt
    if (!isQuestion || silence > SILENCE) lines.evictAll()

    val sent =
        if (isQuestion) request
        else request.newBuilder().method(request.method, SentOnce(request.body)).build()
    val answer = chain.proceed(sent)
    heardAt = SystemClock.elapsedRealtime()
    return answer
  }
}

/** Also in place of no body, or the library would take the request for one that can be repeated. */
private class SentOnce(private val body: RequestBody?) : RequestBody() {
  override fun contentType(): MediaType? = body?.contentType()

  override fun contentLength(): Long = body?.contentLength() ?: 0

  override fun isOneShot(): Boolean = true

  override fun writeTo(sink: BufferedSink) {
    body?.writeTo(sink)
  }
}
