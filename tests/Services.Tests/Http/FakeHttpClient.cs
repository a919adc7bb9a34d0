/*
 * Keeps one open operation for each Send, in call order, so a test completes a request by its
 * index; the Request itself is not kept.
 */
using QuarnMobile.AsyncOperation;
using QuarnMobile.Http.Client;

namespace Services.Tests.Http;

/// <summary>Leaves every request open until the test answers it.</summary>
public sealed class FakeHttpClient : IHttpClientDriver
{
    public List<AsyncOperation<Response>> requests { get; } = [];
    public int requestsCount => requests.Count(request => !request.isFinished);

    public IAsyncOperation<Response> Send(Request request)
    {
        requests.Add(new AsyncOperation<Response>());
        return requests[^1];
    }
}
