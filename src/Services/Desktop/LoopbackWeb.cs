/*
 * Sends the game's web requests over plain HTTP to loopback addresses and refuses other URLs
 * before a connection is made. Send starts the work at once and returns a WebRequest, whose result
 * stays null until the task is done, so callers poll it. Timeouts, cancellation and connection
 * errors come back as a WebResult of a fitting kind rather than as exceptions.
 */
using System.Net.Http;
using System.Threading;
using System.Threading.Tasks;
using QuarnMobile.Http.Client;
using QuarnMobile.Http.Client.OrvexWebRequestHttpClientDriver;

namespace Desktop;

using HttpClient = System.Net.Http.HttpClient;

/// <summary>A web that ends at this machine: no other host, no proxy, no redirect.</summary>
public sealed class LoopbackWeb : IWeb
{
    /// <summary>
    /// Shared by all requests, so connections are reused. The client's own default limit of 100
    /// seconds still ends a request that brings no timeout.
    /// </summary>
    private static readonly HttpClient _client = new(new SocketsHttpHandler { UseProxy = false, AllowAutoRedirect = false, UseCookies = false });

    public IWebRequest Send(Request request) => new WebRequest(request);

    private static async Task<WebResult> SendAsync(Request request, CancellationToken cancellation)
    {
        if (!Uri.TryCreate(request.url, UriKind.Absolute, out var uri) || !uri.IsLoopback || uri.Scheme != Uri.UriSchemeHttp)
            return new WebResult(WebResult.Kind.ConnectionError, error: "Not an address on this machine");
        try
        {
            using var message = CreateMessage(request, uri);
            using var answer = await _client.SendAsync(message, cancellation).ConfigureAwait(false);
            // .NET keeps headers such as Content-Type apart, with the content, so both sets are
            // joined here. A header with the values "a" and "b" becomes the single string "a, b".
            var headers = answer.Headers.Concat(answer.Content.Headers)
                .ToDictionary(header => header.Key, IEnumerable<string> (header) => [string.Join(", ", header.Value)]);
            var data = await answer.Content.ReadAsByteArrayAsync(cancellation).ConfigureAwait(false);
            // Only 200 to 299 count as success. Redirects aren't followed, so a 302 arrives as a
            // ProtocolError with its response attached.
            var kind = answer.IsSuccessStatusCode ? WebResult.Kind.Success : WebResult.Kind.ProtocolError;
            return new WebResult(kind, new Response(data, headers, (int)answer.StatusCode), answer.ReasonPhrase);
        }
        catch (OperationCanceledException)
        {
            return new WebResult(WebResult.Kind.ConnectionError, error: HttpClientDriver.RequestTimeOutError);
        }
        catch (HttpRequestException exception)
        {
            var isGarbled = exception.HttpRequestError == HttpRequestError.InvalidResponse;
            return new WebResult(isGarbled ? WebResult.Kind.DataProcessingError : WebResult.Kind.ConnectionError, error: exception.Message);
        }
    }

    private static HttpRequestMessage CreateMessage(Request request, Uri uri)
    {
        var message = new HttpRequestMessage(HttpMethod.Parse(request.method), uri);
        if (request.body != null)
            message.Content = new ByteArrayContent(request.body);
        foreach (var (name, value) in request.headers)
        {
            // The message refuses content headers such as Content-Type, which then go to the
            // body's headers. Without a body they are dropped.
            if (!message.Headers.TryAddWithoutValidation(name, value))
                message.Content?.Headers.TryAddWithoutValidation(name, value);
        }
        return message;
    }

    private sealed class WebRequest : IWebRequest
    {
        private readonly CancellationTokenSource _cancellation = new();
        private readonly Task<WebResult> _task;

        public WebRequest(Request request)
        {
            // A zero or negative timeout sets no timer here.
            if (request.timeout > TimeSpan.Zero)
                _cancellation.CancelAfter(request.timeout);
            _task = SendAsync(request, _cancellation.Token);
        }

        public WebResult? result => _task.IsCompleted ? _task.GetAwaiter().GetResult() : null;

        public void Dispose()
        {
            // Cancelling comes first because a disposed source can no longer be cancelled.
            _cancellation.Cancel();
            _cancellation.Dispose();
        }
    }
}
