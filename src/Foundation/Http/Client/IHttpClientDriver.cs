using QuarnMobile.AsyncOperation;

namespace QuarnMobile.Http.Client;

/// <summary>Sends requests; an operation fails when there is no answer in time or the answer is an error.</summary>
public interface IHttpClientDriver
{
    IAsyncOperation<Response> Head(string url, TimeSpan timeout);
    IAsyncOperation<Response> Get(string url, TimeSpan timeout);
}
