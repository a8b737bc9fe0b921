package dorvik.requests;

import com.facebook.react.modules.network.OkHttpClientFactory;
import com.facebook.react.modules.network.OkHttpClientProvider;
import java.io.IOException;
import java.net.Inet6Address;
import java.net.InetAddress;
import java.net.ProtocolException;
import java.net.SocketTimeoutException;
import java.util.ArrayList;
import java.util.Collections;
import java.util.Comparator;
import java.util.List;
import java.util.concurrent.TimeUnit;
import okhttp3.Call;
import okhttp3.ConnectionPool;
import okhttp3.Dns;
import okhttp3.EventListener;
import okhttp3.Interceptor;
import okhttp3.OkHttpClient;
import okhttp3.Protocol;
import okhttp3.Request;
import okhttp3.Response;

/** Makes the client of all requests. */
public class HttpClient implements OkHttpClientFactory {
  @Override
  public OkHttpClient createNewNetworkModuleClient() {
    ConnectionPool connections = new ConnectionPool();
    return OkHttpClientProvider.createClientBuilder()
        .connectionPool(connections)
        // By HTTP/2 all requests to a host share one line, and would wait behind a photo that is stuck in it.
        .protocols(Collections.singletonList(Protocol.HTTP_1_1))
        // In some Wi-Fi IPv6 leads nowhere, and the client would wait there until the app gives up.
        .dns(host -> {
          List<InetAddress> addresses = new ArrayList<>(Dns.SYSTEM.lookup(host));
          addresses.sort(Comparator.comparing(address -> address instanceof Inet6Address));
          return addresses;
        })
        // Has later requests leave the lines of a network that is gone. The app gives up after 30 s.
        .readTimeout(25, TimeUnit.SECONDS)
        .addInterceptor(chain -> {
          if (isLoad(chain.request())) return chain.proceed(chain.request());
          // The server may have closed an idle connection, and a change that finds out would fail for nothing.
          connections.evictAll();
          // Photos may take longer.
          return chain.withReadTimeout(0, TimeUnit.SECONDS).proceed(chain.request());
        })
        .addNetworkInterceptor(HttpClient::sendOnce)
        .eventListener(new EventListener() {
          /** Where one line is dead, the idle ones may be, and the next request would take one of them. */
          @Override
          public void callFailed(Call call, IOException e) {
            // Pictures that are scrolled past are given up all the time.
            if (e instanceof SocketTimeoutException || !isLoad(call.request())) connections.evictAll();
          }
        })
        .build();
  }

  private static boolean isLoad(Request request) {
    return request.method().equals("GET");
  }

  /**
   * Where a connection breaks before the answer, the client sends the request again, and a switch would lead to the
   * aligner after the next. It does not after this exception: the app hears of it, and looks whether the change was
   * made.
   */
  private static Response sendOnce(Interceptor.Chain chain) throws IOException {
    try {
      Response answer = chain.proceed(chain.request());
      // After a 408, and a 503 that asks for no delay, the client would send it again too.
      boolean asksForNoDelay = "0".equals(answer.header("Retry-After", answer.code() == 408 ? "0" : null));
      return asksForNoDelay && !isLoad(chain.request())
          ? answer.newBuilder().header("Retry-After", "1").build()
          : answer;
    } catch (IOException e) {
      throw isLoad(chain.request()) ? e : new ProtocolException(e.getMessage());
    }
  }
}
