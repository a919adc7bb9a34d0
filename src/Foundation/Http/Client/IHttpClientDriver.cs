/*
 * Defines how HTTP requests are sent, with shortcuts for the common methods. An implementation
 * supplies only requestsCount and Send(Request). The shortcuts are default interface methods:
 * short overloads fill in what is missing and call the longer ones, which go through the private
 * Send to build a Request. They can be called only through the interface type, not through a
 * variable of the implementing class.
 */
using QuarnMobile.AsyncOperation;

namespace QuarnMobile.Http.Client;

using Headers = IReadOnlyDictionary<string, string>;

/// <summary>Sends requests; an operation fails when there is no answer in time or the answer is an error.</summary>
public interface IHttpClientDriver
{
    public const string ContentTypeHeaderName = "Content-Type";

    /// <summary>Requests that were started and have not ended.</summary>
    int requestsCount { get; }

    /// <summary>
    /// The shortcuts below all end here, so what an implementation does in this method holds for
    /// them too.
    /// </summary>
    IAsyncOperation<Response> Send(Request request);

    /// <summary>
    /// Builds the request directly, since it has neither headers nor a body.
    /// </summary>
    IAsyncOperation<Response> Head(string url, TimeSpan timeout) => Send(new Request("HEAD", url, timeout));

    IAsyncOperation<Response> Get(string url, TimeSpan timeout) => Get(url, null, null, timeout);

    IAsyncOperation<Response> Get(string url, Headers? headers, Headers? contentHeaders, TimeSpan timeout) =>
        Send("GET", url, headers, contentHeaders, null, timeout);

    IAsyncOperation<Response> Post(string url, string contentTypeValue, byte[]? dataToUpload, TimeSpan timeout) =>
        Post(url, null, ContentType(contentTypeValue), dataToUpload, timeout);

    IAsyncOperation<Response> Post(string url, Headers? headers, Headers? contentHeaders, byte[]? dataToUpload, TimeSpan timeout) =>
        Send("POST", url, headers, contentHeaders, dataToUpload, timeout);

    IAsyncOperation<Response> Put(string url, string contentTypeValue, byte[]? dataToUpload, TimeSpan timeout) =>
        Put(url, null, ContentType(contentTypeValue), dataToUpload, timeout);

    IAsyncOperation<Response> Put(string url, Headers? headers, Headers? contentHeaders, byte[]? dataToUpload, TimeSpan timeout) =>
        Send("PUT", url, headers, contentHeaders, dataToUpload, timeout);

    /// <summary>
    /// Null headers count as none. The two sets are joined, not merged by name: one general header
    /// and a Content-Type give two entries, general ones first, and a name in both sets appears
    /// twice.
    /// </summary>
    private IAsyncOperation<Response> Send(string method, string url, Headers? headers, Headers? contentHeaders, byte[]? body, TimeSpan timeout) =>
        Send(new Request(method, url, timeout) { headers = [.. headers?.ToArray() ?? [], .. contentHeaders?.ToArray() ?? []], body = body });

    private static Dictionary<string, string> ContentType(string value) => new() { [ContentTypeHeaderName] = value };
}

public sealed record Request(string method, string url, TimeSpan timeout)
{
    /// <summary>
    /// Pairs instead of a dictionary, so that order is kept and a name may repeat.
    /// </summary>
    public IReadOnlyList<KeyValuePair<string, string>> headers { get; init; } = [];
    /// <summary>
    /// Null when there is nothing to upload, as for HEAD and GET.
    /// </summary>
    public byte[]? body { get; init; }
}

/// <summary>
/// A header maps to several values, because HTTP lets a header occur more than once. The data may
/// be null, so check it before reading.
/// </summary>
public sealed record Response(byte[]? data, IReadOnlyDictionary<string, IEnumerable<string>> headers, int statusCode);
