using QuarnMobile.AsyncOperation;
using QuarnMobile.Http.Client;

namespace Services.Tests.Http;

/// <summary>Leaves every request open until the test answers it.</summary>
public sealed class FakeHttpClient : IHttpClientDriver
{
    public List<AsyncOperation<Response>> requests { get; } = [];

    public IAsyncOperation<Response> Head(string url, TimeSpan timeout) => Add();

    public IAsyncOperation<Response> Get(string url, TimeSpan timeout) => Add();

    private AsyncOperation<Response> Add()
    {
        requests.Add(new AsyncOperation<Response>());
        return requests[^1];
    }
}
