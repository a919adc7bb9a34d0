using System.Text;
using QuarnMobile.AsyncOperation;

namespace QuarnMobile.Http.Client;

/// <summary>The application's one HTTP client.</summary>
public sealed class HttpClient(IHttpClientDriver httpClientDriver) : IHttpClientDriver
{
    public int requestsCount => httpClientDriver.requestsCount;

    public IAsyncOperation<Response> Send(Request request) => httpClientDriver.Send(request);
}

public static class DataConverters
{
    public static byte[] StringToData(string text) => Encoding.UTF8.GetBytes(text);

    public static string DataToString(byte[]? data) => Encoding.UTF8.GetString(data ?? []);
}

/// <summary>The server answered with an error status.</summary>
public sealed class HttpResponseException : Exception
{
    public HttpResponseException(int statusCode, string? reason) : base("Http request error")
    {
        Data["StatusCode"] = this.statusCode = statusCode;
        Data["Reason"] = reason;
    }

    public int statusCode { get; }
}

/// <summary>No usable answer came.</summary>
public sealed class ConnectionException(ConnectionException.Reason reason) : Exception
{
    public readonly Reason reason = reason;

    public enum Reason { Timeout = 0, Other = 1 }
}

public sealed class DataProcessingException : Exception;
