/*
 * Tests the connection check and the public address lookup with HTTP requests answered by hand. A
 * test starts an operation, completes the matching entry in the fake client's requests, then calls
 * Update on the driver so that the processor can carry the answer on. The outcome is read after
 * that update.
 */
using QuarnMobile.Http.Client;
using QuarnMobile.Network.Utilities;
using QuarnMobile.Processes;
using Services.Tests.Http;

namespace Services.Tests.Network.Utilities;

public class InternetTests
{
    private readonly ProcessorDriver _driver = new();
    private readonly FakeHttpClient _httpClient = new();

    [Fact]
    public void CallersShareTheCheckUnderWay()
    {
        var checker = new InternetConnectionChecker(new ParallelProcessor(_driver, null), _httpClient, "host:80", TimeSpan.FromSeconds(1));
        var first = checker.Check();
        Assert.Same(first, checker.Check());
        _httpClient.requests.Single().SetException(new Exception("no route"));
        _driver.Update();
        Assert.Equal("no route", Assert.IsType<InternetCheckFailedException>(first.exception).InnerException!.Message);

        var second = checker.Check();
        // The answered first request stays in the list, so the new check's request is at index 1.
        // An empty body is enough for success.
        _httpClient.requests[1].SetResult(Answer(""));
        _driver.Update();
        Assert.True(second is { isFinished: true, isFailed: false });
    }

    [Theory]
    [InlineData(" 10.0.0.1\n", 167772161u, null)]
    [InlineData("::1", 0u, null)]
    [InlineData("", 0u, "Empty user ip response")]
    [InlineData("<html>", 0u, "An invalid IP address was specified.")]
    public void ThePublicAddressIsRead(string answer, uint expected, string? error)
    {
        var address = new PublicIpProvider(new ParallelProcessor(_driver, null), _httpClient, "https://ip").RequestPublicIp();
        _httpClient.requests.Single().SetResult(Answer(answer));
        _driver.Update();
        Assert.Equal(error, address.exception?.Message);
        if (error != null)
            return;
        Assert.Equal(expected != 0, IpAddressConverter.ConvertToUInt(address.result, out var number));
        Assert.Equal(expected, number);
    }

    private static Response Answer(string text) => new(System.Text.Encoding.UTF8.GetBytes(text), new Dictionary<string, IEnumerable<string>>(), 200);
}
