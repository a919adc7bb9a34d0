/*
 * Covers the smaller account features: controls, match statistics, experience, requested client
 * data, crash reports and time. The constructor joins one player on a fresh server for each test.
 * Changes are made through the protocols with Ask or directly on the account with OnServer, and a
 * new LogIn then gives a snapshot that shows what was kept.
 */
using QuarnMobile.Exceptions;

namespace LocalServer.Tests;

public sealed class AccountTests : IDisposable
{
    private readonly TestServer _test = new();
    private readonly TestPlayer _player;

    public AccountTests() => _player = _test.Join();

    public void Dispose() => _test.Dispose();

    [Fact]
    public void ControlsComeBackAndAnUnknownSensitivityLeavesTheOldOne()
    {
        _player.Ask<Wire.ClientPrefs.IServer.ISender>(prefs => prefs.SetAimWheelAvailable(false));
        _player.Ask<Wire.ClientPrefs.IServer.ISender>(prefs => prefs.SetTableControlSensitivityKey("fast"));
        // The unknown key is answered with a push of the kept value, so "fast" is pushed twice and
        // the client falls back to it.
        _player.Ask<Wire.ClientPrefs.IServer.ISender>(prefs => prefs.SetTableControlSensitivityKey("wild"));

        Assert.Equal(
            ["ClientPrefs.SetAimWheelAvailable(False)", "ClientPrefs.SetTableControlSensitivityKey(fast)", "ClientPrefs.SetTableControlSensitivityKey(fast)"],
            _player.TakePushes());
        Assert.True(_player.LogIn().clientPrefs is { aimWheelAvailable: false, leftHanded: false, tableControlSensitivityKey: "fast" });
    }

    [Fact]
    public void MatchesAreCountedAndTheRatingIsAskedFromTheFifthWinUntilItIsWatched()
    {
        // The list is built at once, so these matches are played before SetWatched. The fifth win
        // is the sixth match: the rating is asked there, not after the loss that follows, and
        // again at the next win.
        var asked = "wwwlwwlw".Select(Play).ToList();
        _player.Ask<Wire.RateUs.IServer.ISender>(rateUs => rateUs.SetWatched());

        Assert.Equal([false, false, false, false, false, true, false, true], asked);
        Assert.Equal(["RateUs.SetWatched()"], _player.TakePushes());
        Assert.False(Play('w'));
        // Nine matches with seven wins: 7 × 8 + 2 × 3 = 62 balls and 7 × 100 chips. The longest
        // streak is the opening three; the current two are the last of the eight and the one
        // played after SetWatched.
        Assert.True(_player.LogIn().stats is
            { totalMatches: 9, wonMatches: 7, currentWinStreak: 2, highestWinStreak: 3, ballsPotted: 62, softCurrencyEarned: 700, clearTables: 7 });

        bool Play(char outcome)
        {
            _player.OnServer(account =>
            {
                if (outcome == 'w')
                    account.Get<Stats>().Count(new(isWon: true) { pottedBalls = 8, isClearTable = true }, chipsEarned: 100);
                else
                    account.Get<Stats>().Count(new(isWon: false) { pottedBalls = 3 });
            });
            // Taking the pushes each time ties the answer to this match alone.
            return _player.TakePushes().Contains("RateUs.SetNeedWatch()");
        }
    }

    /// <summary>
    /// Experience is a running total that a new level does not reset: 100 gives level index 1 and
    /// stays 100. At the last level, index 29, it stops at 23,200, so even the largest long must
    /// neither overflow nor go beyond.
    /// </summary>
    [Theory]
    [InlineData(99, 0, 99)]
    [InlineData(100, 1, 100)]
    [InlineData(460, 3, 460)]
    [InlineData(long.MaxValue, 29, 23_200)]
    public void ExperienceRaisesTheLevelUpToTheLast(long added, int levelIndex, long experience)
    {
        _player.OnServer(account => account.Get<AccountProgress>().AddExperience(added));
        var progress = _player.LogIn().accountProgress.progressContext;
        Assert.Equal((levelIndex, experience), (progress.levelIndex, progress.experience));
    }

    [Fact]
    public void AddressAndReferrerAreRequestedUntilTheyHaveArrived()
    {
        Assert.True(_player.LogIn() is { clientIp.requested: true, installReferrer.requested: true });
        _player.Ask<Wire.ClientIp.IServer.ISender>(address => address.SendClientIp("::1"));
        _player.Ask<Wire.InstallReferrer.IServer.ISender>(install => install.SetInstallReferrer(new() { ["organic"] = true }));
        Assert.True(_player.LogIn() is { clientIp.requested: false, installReferrer.requested: false });
    }

    [Fact]
    public void TheNewestHundredCrashesAreKept()
    {
        // Two batches of 60, so the limit is crossed within the second: of 120 crashes the oldest
        // 20 go, and 21 to 120 stay in order.
        foreach (var numbers in Enumerable.Range(1, 120).Chunk(60))
        {
            Wire.LastException.Error[] errors = [.. numbers.Select(n => new Wire.LastException.Error { exceptionInfo = new ExceptionInfo(new Exception($"crash {n}")) })];
            _player.Ask<Wire.LastException.IServer.ISender>(reports => reports.SetErrors(errors, 1));
        }
        Assert.Equal(Enumerable.Range(21, 100).Select(n => $"crash {n}"), _player.OnServer(account => account.Get<LastException>().state).Select(report => report.text));
    }

    [Fact]
    public void TheTimeIsRefinedEveryMinuteAndSetWhenTheClockIsMoved()
    {
        // 130 seconds hold two full minutes, hence two refinements before the push that the new
        // offset causes.
        _test.Wait(130);
        _test.server.calendar.SetOffset(TimeSpan.FromDays(-3));
        _test.Wait(2);

        Assert.Equal(["Timer.RefineTime", "Timer.RefineTime", "Timer.SetServerTime"], _player.pushes.Select(push => push.name));
        _test.Restart();
        // The offset must outlive the restart. The test's own clock is not moved by it, so the
        // three days are taken off here, with 5 seconds of slack for the login.
        Assert.Equal(_test.clock.GetUtcNow().UtcDateTime.AddDays(-3), _player.LogIn().timer.utcNow, TimeSpan.FromSeconds(5));
    }
}
