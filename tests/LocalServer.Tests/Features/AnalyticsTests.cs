/*
 * Feeds analytics events to the server both ways they can arrive: as JSON batches handed to the
 * web server by Post, and through the player protocol. Batch builds the JSON from ids, and
 * storedIds reads back what was kept, in order. Most tests post something and compare those ids or
 * the HTTP status.
 */
using System.Net;
using System.Text;
using Reports = Common.GameplayProtocols.Player.AnalyticsRpcSender.IServer.ISender;

namespace LocalServer.Tests.Features;

public sealed class AnalyticsTests : IDisposable
{
    private readonly TestServer _test = new();

    /// <summary>
    /// Looks the server up at each read, so it stays right after a Restart.
    /// </summary>
    private IEnumerable<string> storedIds => _test.server.Get<Analytics>().Find().Select(stored => (string)stored["event_id"]!);

    public void Dispose() => _test.Dispose();

    [Fact]
    public void AnEventIsStoredOnceWhicheverWayItComes()
    {
        Post(Batch([1, 2]));
        _test.Restart();
        // Id 2 comes again after a restart and id 3 comes again by the other way; each must be
        // kept once. NaN, which JSON has no number for, must not keep event 4 out.
        Post(Batch([2, 3]));
        var player = _test.Join();
        foreach (var id in (string[])["3", "4"])
            player.Ask<Reports>(reports => reports.AddAnalyticsEvent("shot", new() { ["event_id"] = id, ["force"] = float.NaN, ["span"] = TimeSpan.Zero }));

        Assert.Equal(["1", "2", "3", "4"], storedIds);
    }

    [Fact]
    public void TheNewestTenThousandAreKept()
    {
        Post(Batch(Enumerable.Range(1, 10_002)));

        Assert.Equal(Enumerable.Range(3, 10_000).Select(id => $"{id}"), storedIds);
    }

    [Theory]
    [InlineData("no JSON")]
    [InlineData("null")]
    [InlineData("""{"events": [null]}""")]
    [InlineData("""{"events": [{"meta": 7}]}""")]
    [InlineData("""{"events": [{"meta": {"event_id": "1", "event_id": "2"}}]}""")]
    [InlineData("""{"events": [{"meta": {"event_id": "\ud800"}}]}""")]
    public void AMalformedBatchIsAccepted(string body)
    {
        Assert.Equal(HttpStatusCode.OK, Post(body));
        Assert.Empty(storedIds);
    }

    [Fact]
    public void AWebPageReportsNothing()
    {
        // The origin marks a request from a web page and is what sets this one apart from those of
        // Post; the loopback address does not help it.
        var report = new WebRequest("POST", "/analytics", Encoding.UTF8.GetBytes(Batch([1])), IPAddress.Loopback) { origin = "http://elsewhere" };
        Assert.Equal(HttpStatusCode.Forbidden, _test.server.web.Serve(report).status);
        Assert.Empty(storedIds);
    }

    [Fact]
    public void AnEndlessEventIsLeftOut()
    {
        // Replaces both the event and its name, which makes over 20,000 characters.
        Post(Batch([1]).Replace("shot", new string('x', 10_000)));
        Assert.Empty(storedIds);
    }

    /// <summary>
    /// Trailing spaces are valid JSON, so only the size, just over 4 MiB, can cause the refusal.
    /// </summary>
    [Fact]
    public void AHugeBatchIsRefused() => Assert.Equal(HttpStatusCode.RequestEntityTooLarge, Post(Batch([1]) + new string(' ', 4 << 20)));

    /// <summary>
    /// The inner string needs three braces for a value so that the two closing braces of the JSON
    /// stay text.
    /// </summary>
    private static string Batch(IEnumerable<int> ids) =>
        $$"""{"events": [{{string.Join(',', ids.Select(id => $$$"""{"event": "shot", "meta": {"event_name": "shot", "event_id": "{{{id}}}"}}"""))}}]}""";

    private HttpStatusCode Post(string body) => _test.server.web.Serve(new("POST", "/analytics", Encoding.UTF8.GetBytes(body), IPAddress.Loopback)).status;
}
