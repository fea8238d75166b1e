const { withAppDelegate, withMainApplication } = require("expo/config-plugins");
const { adding } = require("./additions");

/**
 * Android's client sends a request again by itself when its connection breaks before the answer: a payment would be
 * made twice. It leaves alone what can be written only once. Each change gets a connection of its own, as a kept one
 * that the server has just closed would now make it fail. A builder without a context keeps no answers on disk.
 */
const ANDROID = [
  {
    tag: "sent-once",
    anchor: /^class MainApplication/,
    newSrc: `private class SentOnce(private val body: okhttp3.RequestBody) : okhttp3.RequestBody() {
  override fun contentType() = body.contentType()
  override fun contentLength() = body.contentLength()
  override fun writeTo(sink: okio.BufferedSink) = body.writeTo(sink)
  override fun isOneShot() = true
}

private val connections = okhttp3.ConnectionPool()

private fun sendOnce(chain: okhttp3.Interceptor.Chain): okhttp3.Response {
  val request = chain.request()
  val body = request.body ?: return chain.proceed(request)
  connections.evictAll()
  return chain.proceed(request.newBuilder().method(request.method, SentOnce(body)).build())
}
`,
  },
  {
    tag: "http-client",
    anchor: /^ +loadReactNative\(this\)/,
    newSrc: `    com.facebook.react.modules.network.OkHttpClientProvider.setOkHttpClientFactory {
      com.facebook.react.modules.network.OkHttpClientProvider.createClientBuilder()
        .connectionPool(connections)
        .addInterceptor(::sendOnce)
        .build()
    }`,
  },
];

/**
 * Answers hold what a customer has seen and typed, and would outlive the sign-out on disk. A configuration of one's own
 * replaces all of Expo's, so the cookies' settings, which carry the session, stand here, too. Pictures have another cache.
 */
const IOS = [
  {
    tag: "http-client",
    anchor: /let delegate = ReactNativeDelegate\(\)/,
    newSrc: `    ExpoFetchCustomExtension.setCustomURLSessionConfigurationProvider {
      let configuration = URLSessionConfiguration.default
      configuration.httpShouldSetCookies = true
      configuration.httpCookieAcceptPolicy = .always
      configuration.httpCookieStorage = .shared
      configuration.urlCache = nil
      return configuration
    }`,
  },
];

exports.withOwnHttpClient = (config) =>
  withAppDelegate(withMainApplication(config, adding(ANDROID)), adding(IOS));
