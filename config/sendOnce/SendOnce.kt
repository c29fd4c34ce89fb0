package com.zembrix.network

import android.content.Context
import com.facebook.react.modules.network.OkHttpClientProvider
import java.io.File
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
  /** Must run before React Native starts, since that creates the first client. */
  fun install(context: Context) {
    // React Native's own cache, but one for all clients: two caches must not share a folder.
    val cache by lazy { Cache(File(context.cacheDir, "http-cache"), 10L * 1024 * 1024) }
    OkHttpClientProvider.setOkHttpClientFactory {
      OkHttpClientProvider.createClientBuilder().cache(cache).addInterceptor(this).build()
    }
  }

  override fun intercept(chain: Interceptor.Chain): Response {
    val request = chain.request()
    val body = request.body ?: return chain.proceed(request)
    return chain.proceed(request.newBuilder().method(request.method, OneShot(body)).build())
  }

  private class OneShot(private val body: RequestBody) : RequestBody() {
    override fun contentType() = body.contentType()

    override fun contentLength() = body.contentLength()

    override fun writeTo(sink: BufferedSink) = body.writeTo(sink)

    override fun isOneShot() = true
  }
}
