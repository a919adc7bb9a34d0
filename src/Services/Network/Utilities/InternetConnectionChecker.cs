using System.Collections;
using QuarnMobile.AsyncOperation;
using QuarnMobile.AsyncOperation.Extensions;
using QuarnMobile.Http.Client;
using QuarnMobile.Processes;

namespace QuarnMobile.Network.Utilities;

/// <summary>Tells a missing internet connection from a server that is down.</summary>
public sealed class InternetConnectionChecker(IProcessor parallelProcessor, IHttpClientDriver httpClient, string host, TimeSpan timeout)
{
    private readonly IProcessor _parallelProcessor = parallelProcessor;
    private readonly IHttpClientDriver _httpClient = httpClient;
    private readonly string _host = host;
    private readonly TimeSpan _timeout = timeout;
    private IAsyncOperation? _currentOperation;

    /// <summary>Callers share the check that is under way.</summary>
    public IAsyncOperation Check() =>
        _currentOperation is { isFinished: false } ? _currentOperation : _currentOperation = _parallelProcessor.StartAsyncOperation(CheckProcess);

    private IEnumerator CheckProcess() =>
        _httpClient.Head(_host, _timeout).AwaitWithExceptionRethrow(exception => new InternetCheckFailedException(exception));
}
