using System.Collections;
using QuarnMobile.AsyncOperation;
using QuarnMobile.AsyncOperation.Extensions;
using QuarnMobile.Processes;

namespace QuarnMobile.Http.Client.OrvexWebRequestHttpClientDriver;

/// <summary>The platform's way to the web.</summary>
public interface IWeb
{
    IWebRequest Send(Request request);
}

/// <summary>A request under way, to be looked at once a frame. Disposing of it gives it up.</summary>
public interface IWebRequest : IDisposable
{
    /// <summary>None until the request is done.</summary>
    WebResult? result { get; }
}

/// <param name="response">Present after a success and a protocol error.</param>
public sealed record WebResult(WebResult.Kind kind, Response? response = null, string? error = null)
{
    public enum Kind { Success, ConnectionError, ProtocolError, DataProcessingError }
}

public sealed class HttpClientDriver(IProcessor parallelProcessor, IWeb web) : IHttpClientDriver
{
    public const string RequestTimeOutError = "Request timeout";
    private static readonly string[] _automaticallyManagedHeadersKeys = ["Content-Length", "Host"];

    public int requestsCount { get; private set; }

    public IAsyncOperation<Response> Send(Request request) =>
        parallelProcessor.StartAsyncOperation<Response>(result => SendProcess(request, result));

    private IEnumerator SendProcess(Request request, AsyncResult<Response> result)
    {
        requestsCount++;
        try
        {
            using var webRequest = web.Send(request with
            {
                timeout = TimeSpan.FromSeconds((long)request.timeout.TotalSeconds),
                headers = [.. request.headers.Where(header => !_automaticallyManagedHeadersKeys.Contains(header.Key))],
            });
            while (webRequest.result == null)
                yield return null;
            result.Set(GetResponse(webRequest.result));
        }
        finally
        {
            requestsCount--;
        }
    }

    private static Response GetResponse(WebResult result) => result.kind switch
    {
        WebResult.Kind.Success => result.response!,
        WebResult.Kind.ConnectionError => throw new ConnectionException(
            result.error == RequestTimeOutError ? ConnectionException.Reason.Timeout : ConnectionException.Reason.Other),
        WebResult.Kind.ProtocolError => throw new HttpResponseException(result.response!.statusCode, result.error),
        WebResult.Kind.DataProcessingError => throw new DataProcessingException(),
        _ => throw new ArgumentOutOfRangeException(nameof(result), result.kind, null),
    };
}
