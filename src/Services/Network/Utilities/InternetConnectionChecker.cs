using System.Collections;
using QuarnMobile.AsyncOperation;
using QuarnMobile.AsyncOperation.Extensions;
using QuarnMobile.Http.Client;
using QuarnMobile.Processes;

namespace QuarnMobile.Network.Utilities;

/// <summary>Tells a missing internet connection from a server that is down.</summary>
public sealed class InternetConnectionChecker(IProcessor parallelProcessor, IHttpClientDriver httpClient, string host, TimeSpan timeout)
{
    private IAsyncOperation? _currentOperation;

    /// <summary>Callers share the check that is under way.</summary>
    public IAsyncOperation Check() =>
        _currentOperation is { isFinished: false } ? _currentOperation : _currentOperation = parallelProcessor.StartAsyncOperation(CheckProcess);

    private IEnumerator CheckProcess() =>
        httpClient.Head(host, timeout).AwaitWithExceptionRethrow(exception => new InternetCheckFailedException(exception));
}
