/*
 * Takes HTTP requests on the loopback address in the background and has them answered by whoever
 * calls Update. Listen accepts each context and starts Answer, which reads the body, queues the
 * request with a TaskCompletionSource and awaits that. Update empties the queue and completes each
 * source with the routes' response, which Answer then writes out. A request stays open until the
 * next Update.
 */
using System.Collections.Concurrent;
using System.Net;
using System.Net.Sockets;
using System.Threading.Tasks;

namespace LocalServer.Hosting;

/// <summary>HTTP on loopback. Requests are read and answered in the background, and decided on the server's thread.</summary>
internal sealed class WebListener : IDisposable
{
    private readonly HttpListener _listener = new();
    private readonly ConcurrentQueue<(WebRequest request, TaskCompletionSource<WebResponse> answer)> _waiting = new();

    /// <param name="port">0 for any free one.</param>
    public WebListener(ushort port)
    {
        this.port = port == 0 ? FindFreePort() : port;
        _listener.Prefixes.Add($"{ServerPlace.GetWebUrl(this.port)}/");
        _listener.Start();
        _ = Task.Run(Listen);
    }

    public ushort port { get; }

    public void Update(WebRoutes routes)
    {
        while (_waiting.TryDequeue(out var waiting))
            waiting.answer.SetResult(routes.Serve(waiting.request));
    }

    public void Dispose() => _listener.Close();

    private static ushort FindFreePort()
    {
        // Port 0 lets the system pick an unused port. The probe gives it up on return, so that the
        // listener can bind it.
        using var probe = new TcpListener(IPAddress.Loopback, 0);
        probe.Start();
        return (ushort)((IPEndPoint)probe.LocalEndpoint).Port;
    }

    /// <summary>Stops a little past the limit, which is enough to refuse it.</summary>
    private static async Task<byte[]> ReadBody(Stream stream)
    {
        using var body = new MemoryStream();
        var buffer = new byte[16 << 10];
        // The length is tested before each read, so a body can pass the limit by one buffer at
        // most, 16 KiB. Its length then shows that it was too long.
        while (body.Length <= WebRoutes.MaxBodyLength && await stream.ReadAsync(buffer) is > 0 and var count)
            body.Write(buffer, 0, count);
        return body.ToArray();
    }

    private async Task Listen()
    {
        // The answer isn't awaited, or one slow request would hold up all that follow.
        while (_listener.IsListening)
            _ = Answer(await _listener.GetContextAsync());
    }

    private async Task Answer(HttpListenerContext context)
    {
        var (request, response) = (context.Request, context.Response);
        try
        {
            // Without this option SetResult could run the rest of Answer, with its writing, on the
            // thread that called Update.
            var answer = new TaskCompletionSource<WebResponse>(TaskCreationOptions.RunContinuationsAsynchronously);
            var asked = new WebRequest(request.HttpMethod, request.Url!.AbsolutePath, await ReadBody(request.InputStream), request.RemoteEndPoint.Address)
            {
                origin = request.Headers["Origin"],
                language = request.UserLanguages?.FirstOrDefault() ?? "en"
            };
            _waiting.Enqueue((asked, answer));
            var (status, body, contentType) = await answer.Task;
            (response.StatusCode, response.ContentType, response.ContentLength64) = ((int)status, contentType, body.Length);
            // A response to HEAD states the length of the body but must not carry it.
            if (request.HttpMethod != "HEAD")
                await response.OutputStream.WriteAsync(body);
            response.Close();
        }
        catch (Exception exception) when (exception is HttpListenerException or IOException)
        {
            response.Abort();
        }
    }
}
