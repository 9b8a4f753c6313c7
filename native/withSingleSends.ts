import { withMainApplication, type ConfigPlugin } from 'expo/config-plugins';
import { mergeContents } from '@expo/config-plugins/build/utils/generateCode';

/**
 * Android sends a request again by itself when the connection breaks under it, also one that buys something. A body that
 * can be read only once is never sent again.
 */
const code = `    com.facebook.react.modules.network.OkHttpClientProvider.setOkHttpClientFactory {
      com.facebook.react.modules.network.OkHttpClientProvider.createClientBuilder(this)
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

export const withSingleSends: ConfigPlugin = (config) =>
  withMainApplication(config, (file) => {
    file.modResults.contents = mergeContents({
      src: file.modResults.contents,
      tag: 'single-sends',
      newSrc: code,
      anchor: /super\.onCreate\(\)/,
      offset: 1,
      comment: '//',
    }).contents;
    return file;
  });
