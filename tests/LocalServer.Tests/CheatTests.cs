/*
 * Exercises the developer cheats on a test server that allows them. Each test joins its own
 * players, sends cheats with Ask and judges them by the pushes that follow, by the refusal or by
 * the account on the server. xUnit makes a new instance for each test, so each has its own server,
 * which Dispose ends.
 */
using QuarnMobile.AsyncOperation;
using ICheats = Common.GameplayProtocols.Player.Cheats.IServer.ISender;

namespace LocalServer.Tests;

public sealed class CheatTests : IDisposable
{
    /// <summary>
    /// The key is a part of the expected message and is matched with its case. Keys must differ,
    /// because a repeated one would silently replace the earlier entry; hence the longer "player
    /// has no such assistant" beside "has no such assistant".
    /// </summary>
    private static readonly Dictionary<string, Func<ICheats, IAsyncOperation>> _refused = new()
    {
        ["An amount goes from 0"] = cheats => cheats.SetHardCurrencyAmount(long.MaxValue),
        ["no such preset"] = cheats => cheats.AddSlotLootBox("SlotTin", 0),
        ["no such box"] = cheats => cheats.OpenLootBox("LootBoxTin"),
        ["no such club"] = cheats => cheats.OpenLootBoxAt("gold", -1),
        ["The club holds 0 to"] = cheats => cheats.SetClubPoints(0, int.MaxValue),
        ["no such cue"] = cheats => cheats.SetCueProgress("cueKey", 1),
        ["level index can go"] = cheats => cheats.SetCueProgress("EmberCue", 99),
        ["more cards"] = cheats => cheats.AddCuePoints("EmberCue", -1),
        ["no such reaction"] = cheats => cheats.UnlockReaction("reactionKey"),
        ["no such assistant"] = cheats => cheats.UnlockAssistant("assistantKey"),
        ["has no such assistant"] = cheats => cheats.AddAssistantPoints("assistantKey", 100),
        ["player has no such assistant"] = cheats => cheats.ConsumeAssistantEnergy("vera"),
        ["no such booster"] = cheats => cheats.SetCoreParametersBoosterCount("boosterKey", 10),
        ["has none of that booster"] = cheats => cheats.SelectCoreParametersBooster("boosterKey"),
        ["can't be taken away"] = cheats => cheats.AddAccountProgressExperience(-1),
        ["within 10 years"] = cheats => cheats.ShiftServerTime(TimeSpan.MaxValue),
    };

    private readonly TestServer _test = new(allowsCheats: true);

    public void Dispose() => _test.Dispose();

    [Fact]
    public void ARefusalSaysWhyAndChangesNothing()
    {
        var player = _test.Join();

        // All cheats run on the same player, so a single look at the pushes afterwards shows
        // whether any refused one changed something.
        Assert.All(_refused, cheat => Assert.Contains(cheat.Key, Assert.Throws<Wire.Cheats.CommandExecutionFailedException>(() => player.Ask(cheat.Value)).Message));
        Assert.Empty(player.TakePushes());
    }

    [Fact]
    public void ACueRisesLevelByLevelForNothingAndNeverFalls()
    {
        var player = _test.Join();
        player.Ask<ICheats>(cheats => cheats.SetCueProgress("EmberCue", 2));
        var pushes = player.TakePushes();
        // Two levels give two upgrade pushes, so the cue passes through each level, and no
        // currency push means that nothing was charged.
        Assert.Equal(2, pushes.Count(push => push.Contains("CueUpgraded")));
        Assert.DoesNotContain(pushes, push => push.Contains("Currency"));

        // Unlocking an owned cue is accepted but does nothing, while a lower level is refused;
        // neither may push.
        player.Ask<ICheats>(cheats => cheats.UnlockCue("EmberCue"));
        Assert.Throws<Wire.Cheats.CommandExecutionFailedException>(() => player.Ask<ICheats>(cheats => cheats.SetCueProgress("EmberCue", 1)));
        Assert.Empty(player.TakePushes());
    }

    /// <summary>
    /// 3600 days are about 9.9 years, just inside the 10 years that the refusal above names.
    /// </summary>
    [Theory]
    [InlineData(3600)]
    [InlineData(-3600)]
    public void TheClockMovesForEverybodyAndComesBack(int days)
    {
        var (developer, other) = (_test.Join(), _test.Join());
        // Emptied so that the first push seen later is the one from the shift.
        other.TakePushes();
        developer.Ask<ICheats>(cheats => cheats.ShiftServerTime(TimeSpan.FromDays(days)));
        // Ask waits only for the developer's answer; the other player's push needs a moment of its
        // own.
        _test.Wait(.2);
        Assert.Equal("Timer.SetServerTime", other.pushes[0].name);
        // A player must be able to join while the clock is moved.
        _test.Join();

        developer.Ask<ICheats>(cheats => cheats.SetServerTimeOffset(TimeSpan.Zero));
        Assert.Equal(TimeSpan.Zero, _test.server.calendar.offset);
        _test.Wait(2);
    }

    [Fact]
    public void TheAveragePlayerIsTheSameWhateverWasBefore()
    {
        var player = _test.Join();
        player.Ask<Wire.Nickname.IServer.ISender>(names => names.SetNickname("Marlowe"));
        player.TakePushes();
        // Starts the average player from a quite different account. The nickname set before must
        // survive, while levels, clubs, cues and currencies must come out at fixed values.
        player.Ask<ICheats>(cheats => cheats.SetGodMod());
        Assert.Empty(player.TakePushes());
        player.Ask<ICheats>(cheats => cheats.SetAveragePlayer());

        Assert.Equal(("Marlowe", 9, 2, 6, 20_000L, 200L), player.OnServer(account => (
            account.Get<Nickname>().state.nickname, account.Get<AccountProgress>().state.levelIndex, account.Get<Clubs>().maxUnlockedClubIndex,
            account.Get<Cues>().state.owned.Count, account.Get<Chips>().amount, account.Get<Gems>().amount)));
    }

    [Fact]
    public void ASlowRequestHoldsNobodyUp()
    {
        var player = _test.Join();
        // Sent without Ask, which would wait for it. If requests were served one by one, the next
        // Ask would return only after these 5 seconds, and the check after 4 more would find the
        // slow one finished.
        var slow = player.connection.GetSender<ICheats>().ExecuteTestRpc(TimeSpan.FromSeconds(5));
        player.Ask<ICheats>(cheats => cheats.SetSoftCurrencyAmount(1));
        _test.Wait(4);
        Assert.False(slow.isFinished);
        _test.Await(slow);
    }
}
