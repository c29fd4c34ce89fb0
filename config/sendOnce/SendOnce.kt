package com.zembrix.network

import android.content.Context
import com.facebook.react.modules.network.OkHttpClientProvider
import java.io.File
import java.util.concurrent.TimeUnit
import okhttp3.Cache
import okhttp3.Interceptor
import okhttp3.RequestBody
import okhttp3.Response
import okio.BufferedSink

/**
 * Sends a request with a body at most once. OkHttp repeats one by itself when a reused connection
 * breaks, even if the server has already received it, so a single press could pay twice.
 */
object SendOnce : Interceptor {
  /**
   * React Native sets no timeouts, and OkHttp leaves a dead connection only after one. It must come
   * before the app aborts the request, which says nothing about the connection.
   */
  private const val STALLED_MS = 25_000L

  /** Must run before React Native starts, since that creates the first client. */
  fun install(context: Context) {
    // React Native's own cache, but one for all clients: two caches must not share a folder.
    val cache by lazy { Cache(File(context.cacheDir, "http-cache"), 10L * 1024 * 1024) }
    OkHttpClientProvider.setOkHttpClientFactory {
      OkHttpClientProvider.createClientBuilder()
        // OkHttp tries a host's addresses one after the other, and IPv6 is broken in some networks.
        .connectTimeout(10, TimeUnit.SECONDS)
        .readTimeout(STALLED_MS, TimeUnit.MILLISECONDS)
        .writeTimeout(STALLED_MS, TimeUnit.MILLISECONDS)
        .cache(cache)
        .addInterceptor(this)
        .build()
    }
  }

  override fun intercept(chain: Interceptor.Chain): Response {
    val request = chain.request()
    val body = request.body ?: return chain.proceed(request)
    // The system buffers megabytes of an upload. On a slow line they are still leaving when OkHttp
    // already waits for the response. So the limits allow for 100 kB a second, as the app's own does.
    val limit = (STALLED_MS + body.contentLength() / 100).toInt()
    return chain
      .withReadTimeout(limit, TimeUnit.MILLISECONDS)
      .withWriteTimeout(limit, TimeUnit.MILLISECONDS)
      .proceed(request.newBuilder().method(request.method, OneShot(body)).build())
  }

  private class OneShot(private val body: RequestBody) : RequestBody() {
    override fun contentType() = body.contentType()

    override fun contentLength() = body.contentLength()

    override fun writeTo(sink: BufferedSink) = body.writeTo(sink)

    override fun isOneShot() = true
  }
}
