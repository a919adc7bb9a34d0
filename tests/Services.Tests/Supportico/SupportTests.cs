/*
 * Tests what the support desk is told about the player and when it is asked for news. The test
 * class is the bridge to the desk: it keeps the subject and fields of the latest request and
 * answers update counts with _count. The field ids come from the game's real configuration.
 */
using Client.LocalAccount;
using Client.PlatformOrvex;
using Client.Services.Supportico;
using Quarn;
using Support = Client.Services.Supportico.Supportico;

namespace Services.Tests.Supportico;

public sealed class SupportTests : ServiceTest, ISupporticoBridge
{
    private readonly global::Client.Services.Supportico.Config _config = ConfigLoader.Load().supportico;
    private readonly Support _support;
    private string _subject = "";
    private Dictionary<long, string> _fields = [];
    private Action<int> _answerCount = null!;
    private int _count;

    public SupportTests() => _support = new Support(12, "1.0", new LocalAccount(disk.Open()), _config, engine.device, this);

    /// <summary>
    /// Handlers are dropped, so the service can learn of the player's return only from the engine's
    /// focus.
    /// </summary>
    event Action? ISupporticoBridge.onClosed { add { } remove { } }

    [Fact]
    public void ARequestSaysWhoAsksAndOnlyItsOwnError()
    {
        var ids = _config.customFields;
        _support.SetNickname("Marlowe");
        _support.SetClub(0);
        _support.SetExternalAuthorizations(ExternalAuthorizations.SignInWithApple | ExternalAuthorizations.Facebook);

        _support.ShowRequestListCrash(new string('x', 40_000));
        Assert.Matches("^6QZ Crash PublicPlayerId: [0-9a-f]{32} Name: Marlowe$", _subject);
        // A long exception text is cut to 32,768 characters.
        Assert.Equal(32_768, _fields[ids.exception].Length);
        _support.ShowRequestListGeneral();

        long[] asked = [ids.version, ids.club, ids.externalAuthorizations, ids.exception];
        // Club 0 is sent as "1", so clubs count from one at the desk. The exception field is sent
        // empty, or the crash text would cling to the general request.
        Assert.Equal(["1.0:12", "1", "Facebook, SignInWithApple", ""], asked.Select(id => _fields[id]));
    }

    [Fact]
    public void UpdatesAreCountedEveryMinuteAndOnTheReturnFromTheDesk()
    {
        var counts = new List<int>();
        _support.onUpdatesCountChanged += () => counts.Add(_support.updatesCount);
        _count = 2;
        // Focus without a visit to the desk before it does not ask for the count.
        engine.SetFocused(true);
        Wait(59);
        Assert.Empty(counts);
        // At 189 seconds three whole minutes have passed, but the count stayed 2, so the event was
        // raised once.
        Wait(130);

        _count = 0;
        _support.ShowHelpCenter();
        engine.SetFocused(true);
        // The next full minute is far off, so the 0 must come from the return to the game.
        Wait(.2);

        Assert.Equal([2, 0], counts);
    }

    void ISupporticoBridge.Init(string url, string appId, string clientId) { }

    void ISupporticoBridge.SetUpdatesCountCallback(Action<int> onResult) => _answerCount = onResult;

    /// <summary>
    /// Answers at once, inside the call, and needs the callback to have been set before.
    /// </summary>
    void ISupporticoBridge.GetUpdatesCount() => _answerCount(_count);

    /// <summary>
    /// Each request replaces the last, so a test must check one before it makes the next. A
    /// repeated field id would throw.
    /// </summary>
    void ISupporticoBridge.SetRequestParams(string subject, string[] tags, long[] customFieldIds, string[] customFieldValues) =>
        (_subject, _fields) = (subject, customFieldIds.Zip(customFieldValues).ToDictionary());

    void ISupporticoBridge.ShowHelpCenter(long[] categoryIds, string[]? labelNames) { }

    void ISupporticoBridge.ShowRequestList() { }

    void ISupporticoBridge.EnableLogging() { }
}
