import { type ConfigPlugin, withAppDelegate, withMainApplication } from 'expo/config-plugins';
import { addCode } from './addCode';

/**
 * Android sends a request again by itself when the connection breaks under it, also one that buys something. A body that
 * can be read only once is never sent again. The client has no cache, which would keep every reply as a plain file.
 */
const android = `    com.facebook.react.modules.network.OkHttpClientProvider.setOkHttpClientFactory {
      com.facebook.react.modules.network.OkHttpClientProvider.createClientBuilder()
        .addInterceptor { chain ->
          val request = chain.request()
          val once = request.body?.let { body ->
            object : okhttp3.RequestBody() {
              override fun contentType() = body.contentType()
              override fun contentLength() = body.contentLength()
              override fun isOneShot() = true
              override fun writeTo(sink: okio.BufferedSink) = body.writeTo(sink)
            }
          }
          chain.proceed(request.newBuilder().method(request.method, once).build())
        }
        .build()
    }`;

/** From a cache, even one in memory, a customer could get a reply that was meant for the one before. */
const iphone = `    URLCache.shared.memoryCapacity = 0
    URLCache.shared.diskCapacity = 0`;

/** Sends each request once and keeps no replies on the phone. */
export const withSafeRequests: ConfigPlugin = (config) => {
  config = addCode(config, withMainApplication, [
    { name: 'single-sends', code: android, anchor: /super\.onCreate\(\)/, offset: 1 },
  ]);
  return addCode(config, withAppDelegate, [
    {
      name: 'no-saved-replies',
      code: iphone,
      anchor: /return super\.application\(application, didFinishLaunchingWithOptions/,
      offset: 0,
    },
  ]);
};
