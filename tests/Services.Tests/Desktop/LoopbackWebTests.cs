using System.Net;
using System.Net.Sockets;
using System.Text;
using System.Threading;
using Desktop;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Http.Client;
using QuarnMobile.Http.Client.OrvexWebRequestHttpClientDriver;

namespace Services.Tests.Desktop;

public sealed class LoopbackWebTests : ServiceTest
{
    private readonly IHttpClientDriver _driver;

    public LoopbackWebTests() => _driver = new HttpClientDriver(processor, new LoopbackWeb());

    [Theory]
    [InlineData("http://192.0.2.1/")]
    [InlineData("http://127.0.0.1.example/")]
    [InlineData("file:///etc/passwd")]
    [InlineData("no address")]
    public void WhatIsNotOnThisMachineFailsAtOnce(string url) =>
        Assert.IsType<ConnectionException>(_driver.Get(url, TimeSpan.FromSeconds(5)).exception);

    [Theory]
    [InlineData("200 OK", null)]
    [InlineData("404 Not Found", 404)]
    [InlineData("302 Found\r\nLocation: http://192.0.2.1/", 302)]
    public void AnAnswerIsTakenAsItIsAndNoRedirectIsFollowed(string head, int? errorStatus)
    {
        var request = Ask($"HTTP/1.1 {head}\r\nContent-Length: 2\r\n\r\nhi", TimeSpan.FromMinutes(1));

        Assert.Equal(errorStatus, (request.exception as HttpResponseException)?.statusCode);
        if (errorStatus == null)
            Assert.Equal("hi", DataConverters.DataToString(request.result.data));
    }

    [Fact]
    public void SilenceIsATimeout() =>
        Assert.Equal(ConnectionException.Reason.Timeout, Assert.IsType<ConnectionException>(Ask("", TimeSpan.FromSeconds(1)).exception).reason);

    private IAsyncOperation<Response> Ask(string answer, TimeSpan timeout)
    {
        using var listener = new TcpListener(IPAddress.Loopback, 0);
        listener.Start();
        var request = _driver.Get($"http://{listener.LocalEndpoint}/", timeout);
        Socket? caller = null;
        for (; !request.isFinished; Wait(.01))
        {
            if (answer != "" && listener.Pending())
                (caller = listener.AcceptSocket()).Send(Encoding.ASCII.GetBytes(answer));
            Thread.Sleep(1);
        }
        caller?.Dispose();
        Assert.Equal(0, _driver.requestsCount);
        return request;
    }
}
