using System.Collections;
using System.Net;
using System.Text;
using QuarnMobile.AsyncOperation;
using QuarnMobile.AsyncOperation.Extensions;
using QuarnMobile.Http.Client;
using QuarnMobile.Processes;

namespace QuarnMobile.Network.Utilities;

/// <summary>Asks a service that answers with the caller's own address.</summary>
public sealed class PublicIpProvider(IProcessor parallelProcessor, IHttpClientDriver httpClient, string url)
{
    private static readonly TimeSpan _timeout = TimeSpan.FromSeconds(30);

    private IAsyncOperation<IPAddress>? _currentOperation;

    /// <summary>Callers share the request that is under way.</summary>
    public IAsyncOperation<IPAddress> RequestPublicIp() =>
        _currentOperation is { isFinished: false } ? _currentOperation : _currentOperation = parallelProcessor.StartAsyncOperation<IPAddress>(Request);

    private IEnumerator Request(AsyncResult<IPAddress> result)
    {
        var response = httpClient.Get(url, _timeout);
        yield return response.AwaitWithExceptionRethrow();
        var text = Encoding.UTF8.GetString(response.result.data ?? []);
        if (text.Length == 0)
            throw new Exception("Empty user ip response");
        result.Set(IPAddress.Parse(text.Trim()));
    }
}
