using System.Net;
using System.Text;

namespace LocalServer;

public sealed record WebRequest(string method, string path, byte[] body, IPAddress sender)
{
    /// <summary>The web page that sent it. None of ours sends anything.</summary>
    public string? origin { get; init; }

    /// <summary>What the browser's user likes best to read, such as "de-AT".</summary>
    public string language { get; init; } = "en";
}

public sealed record WebResponse(HttpStatusCode status, byte[] body, string contentType)
{
    public static WebResponse Empty(HttpStatusCode status = HttpStatusCode.OK) => Text("") with { status = status };

    public static WebResponse Text(string text, string type = "text/plain") => new(HttpStatusCode.OK, Encoding.UTF8.GetBytes(text), $"{type}; charset=utf-8");
}

/// <summary>What the server answers over HTTP. Each request is a transaction.</summary>
public sealed class WebRoutes(Server server)
{
    public const int MaxBodyLength = 4 << 20;

    private readonly Dictionary<(string method, string path), Func<WebRequest, WebResponse>> _routes = [];

    /// <param name="method">A route for "GET" serves "HEAD" too.</param>
    public void Map(string method, string path, Func<WebRequest, WebResponse> serve) => _routes.Add((method, path), serve);

    public WebResponse Serve(WebRequest request)
    {
        if (request.origin != null)
            return WebResponse.Empty(HttpStatusCode.Forbidden);
        if (request.body.Length > MaxBodyLength)
            return WebResponse.Empty(HttpStatusCode.RequestEntityTooLarge);
        if (!_routes.TryGetValue((request.method == "HEAD" ? "GET" : request.method, request.path), out var serve))
            return WebResponse.Empty(HttpStatusCode.NotFound);
        var response = WebResponse.Empty(HttpStatusCode.InternalServerError);
        server.Guard(() => response = server.Transact(() => serve(request)));
        return response;
    }
}
