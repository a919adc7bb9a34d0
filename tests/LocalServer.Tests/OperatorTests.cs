/*
 * Tests what the one who runs the server can do with typed commands, among them the announced
 * stop, and what the server answers to web requests. xUnit makes a new instance for each test
 * case, so each has a server of its own, disposed at the end. Web requests are handed straight to
 * Serve, without an HTTP connection.
 */
using System.Net;
using System.Text;
using DisconnectCodes = Common.Players.IConnection.DisconnectCodes;

namespace LocalServer.Tests;

public sealed class OperatorTests : IDisposable
{
    private readonly TestServer _test = new();

    public void Dispose() => _test.Dispose();

    [Fact]
    public void AStopIsAnnouncedToLaterLoginsTooAndThenEndsEverySession()
    {
        var early = _test.Join();
        _test.Command("stop 0:00:10 true");
        var late = _test.Join();
        // Well within the ten seconds before the stop, so both sessions are still open.
        _test.Wait(1);

        Assert.StartsWith("ServerDelayedStopNotifier.SetServerDelayedStop(", Assert.Single(early.pushes).ToString());
        // Compared as text, so the later login must have got the same announcement with the same
        // arguments.
        Assert.Equal(early.TakePushes(), late.TakePushes());
        Assert.False(_test.server.Get<Operator>().hasStopped);
        Assert.All([early, late], player => Assert.Equal(DisconnectCodes.ServerShutdown.value, player.AwaitDisconnectCode()));
        Assert.True(_test.server.Get<Operator>().hasStopped);
    }

    /// <summary>
    /// The player who joins is registered as player1, so the ban and redirect lines with that name
    /// fail for another reason than an unknown account.
    /// </summary>
    [Theory]
    [InlineData("", "no such command")]
    [InlineData("dance", "no such command")]
    [InlineData("ban nobody Hacks", "no such account")]
    [InlineData("ban player1", "'reason' is missing")]
    [InlineData("ban player1 Manners", "ban <account> <reason> [duration]")]
    [InlineData("limit-players many", "limit-players [count]")]
    [InlineData("close-logins now", "too much")]
    [InlineData("redirect player1 player1", "no other account")]
    public void AWrongCommandIsExplainedAndDoesNothing(string line, string answer)
    {
        var player = _test.Join();
        Assert.Contains(answer, _test.Command(line));
        // A login that still works shows that no ban and no closing of logins took hold.
        player.LogIn();
    }

    /// <summary>
    /// An empty text is contained in every body, so those rows check the status alone.
    /// </summary>
    [Theory]
    [InlineData("HEAD", "/", HttpStatusCode.OK, "")]
    [InlineData("GET", "/ip", HttpStatusCode.OK, "127.0.0.1")]
    [InlineData("GET", "/pages/privacy", HttpStatusCode.OK, "<h1>Privacy</h1>")]
    [InlineData("GET", "/pages/news/de", HttpStatusCode.OK, "<h1>Folge uns</h1>")]
    [InlineData("GET", "/pages/../server.db", HttpStatusCode.NotFound, "")]
    public void TheWebAnswersItsRoutes(string method, string path, HttpStatusCode status, string text)
    {
        var response = _test.server.web.Serve(new WebRequest(method, path, [], IPAddress.Loopback));
        Assert.Equal(status, response.status);
        Assert.Contains(text, Encoding.UTF8.GetString(response.body));
    }

    /// <summary>
    /// The second row expects the heading that a request without a language gets as well.
    /// </summary>
    [Theory]
    [InlineData("de-AT", "<h1>Datenschutzerklärung</h1>")]
    [InlineData("nl", "<h1>Privacy</h1>")]
    public void APageIsInTheReadersLanguage(string language, string text)
    {
        var response = _test.server.web.Serve(new WebRequest("GET", "/pages/privacy", [], IPAddress.Loopback) { language = language });
        Assert.Contains(text, WebUtility.HtmlDecode(Encoding.UTF8.GetString(response.body)));
    }
}
