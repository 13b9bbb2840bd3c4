// React Native's requests on Android, where a connection breaks or dies without a word, as on the way
// out of the house. Left alone, the phone sends a change again that may have arrived, and goes on using
// the dead connection until the app is ended. A ping without an answer ends that one.
const { withMainApplication } = require('expo/config-plugins');

const START = 'loadReactNative(this)';

const SET_UP = `com.facebook.react.modules.network.NetworkingModule.setCustomClientBuilder { client ->
      client.pingInterval(10, java.util.concurrent.TimeUnit.SECONDS)
      client.addInterceptor { chain ->
        val request = chain.request()
        val once = request.body?.let { request.newBuilder().method(request.method, SentOnce(it)).build() }
        chain.proceed(once ?: request)
      }
    }
    ${START}`;

const SENT_ONCE = `
private class SentOnce(private val body: okhttp3.RequestBody) : okhttp3.RequestBody() {
  override fun contentType() = body.contentType()
  override fun contentLength() = body.contentLength()
  override fun writeTo(sink: okio.BufferedSink) = body.writeTo(sink)
  override fun isOneShot() = true
}
`;

module.exports = (config) =>
  withMainApplication(config, (project) => {
    const { contents } = project.modResults;
    if (!contents.includes(START)) throw new Error(`MainApplication has no "${START}".`);
    project.modResults.contents = contents.replace(START, SET_UP) + SENT_ONCE;
    return project;
  });
