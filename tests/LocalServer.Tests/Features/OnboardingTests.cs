/*
 * Checks the steps a new player goes through: intro, name and avatar, cue choice, cue gift, first
 * box, upgrade and first match. The constructor marks each step as due and logs in, so the tests
 * do not depend on which steps a joining player would get. Requests go through Ask, and Repeat
 * covers the steps that may be sent twice without an error. The results are read from pushes and
 * from the snapshot of a new login.
 */
using Box = Common.GameplayProtocols.Player.FirstLootBoxOpenTutorial;
using Gift = Common.GameplayProtocols.Player.CueGiftTutorial;
using Name = Common.GameplayProtocols.Player.SelectAvatarAndNicknameTutorial.IServer.ISender;
using Search = Common.GameplayProtocols.Player.Matchmaking;

namespace LocalServer.Tests.Features;

public sealed class OnboardingTests : IDisposable
{
    private readonly TestServer _test = new();
    private readonly TestPlayer _player;

    public OnboardingTests()
    {
        _player = _test.Join();
        _player.OnServer(account => account.Get<Onboarding>().state.due = [.. Enum.GetValues<Step>()]);
        _player.LogIn();
    }

    public void Dispose() => _test.Dispose();

    [Fact]
    public void EachEndIsPushedOnceAndEachGiftGivenOnce()
    {
        Repeat<Wire.IntroTutorial.IServer.ISender>(intro => intro.FinishTutorial(), "IntroTutorial");
        Repeat<Name>(name => name.ApplyAvatarAndNickname("fox", "Marlowe"), "SelectAvatarAndNicknameTutorial");
        Repeat<Wire.SelectCueTutorial.IServer.ISender>(cue => cue.SelectCue("HouseCue"), "SelectCueTutorial");

        _player.Ask<Gift.IServer.ISender>(gift => gift.ConsumeCueGift());
        // Unlike the steps checked by Repeat, a second request for the gift throws, and so does
        // one for the box below.
        Assert.Throws<Gift.CueIsAlreadyUnlockedException>(() => _player.Ask<Gift.IServer.ISender>(gift => gift.ConsumeCueGift()));
        _player.OnServer(account => account.Get<SlotLootBoxes>().AddSlotLootBox("first", 0));
        _player.Ask<Box.IServer.ISender>(box => box.ConsumeRewardsForHard(0));
        Assert.Throws<Box.LootBoxIsAlreadyUnlockedException>(() => _player.Ask<Box.IServer.ISender>(box => box.ConsumeRewards(0)));
        // Compares just the last two pushes, since the gift and the box's contents send others
        // before them.
        Assert.Equal(["FirstLootBoxOpenTutorial.SetTutorialFinished()", "UpgradeCueTutorial.SetHardModeForced()"], _player.TakePushes().TakeLast(2));

        Repeat<Wire.UpgradeCueTutorial.IServer.ISender>(upgrade => upgrade.UpgradeCue("HarbourCue"), "UpgradeCueTutorial");
        var snapshot = _player.LogIn();
        // These are the balances a fresh player has, so neither the box opened for gems nor the
        // upgrade may leave a cost behind.
        Assert.Equal((2000, 30, false), (snapshot.softCurrency.amount, snapshot.hardCurrency.amount, snapshot.lootBoxExtraSlot.isActive));
    }

    [Fact]
    public void ARefusedNameChangesNothing()
    {
        Assert.Throws<Wire.Nickname.ForbiddenPatternException>(() => _player.Ask<Name>(name => name.ApplyAvatarAndNickname("fox", "admin")));

        var snapshot = _player.LogIn();
        // The avatar came in the same request as the forbidden name, so it must be turned down
        // with it; the 20 suggestions must stay available.
        Assert.Equal(("placeholder", 20), (snapshot.avatar.key, snapshot.selectAvatarAndNicknameTutorial.randomNicknames?.Count));
    }

    [Fact]
    public void TheFirstNameSuggestedIsNotAlwaysTheSame()
    {
        // The sequence is lazy: the five logins run while the assertion below counts the different
        // names.
        var names = Enumerable.Range(0, 5).Select(_ => _player.LogIn().selectAvatarAndNicknameTutorial.randomNicknames?[0]);

        Assert.NotEqual(1, names.Distinct().Count());
    }

    [Fact]
    public void ABeginnerMeetsTheHouseBotThoughAnotherSearchesAndNeedsNoChips()
    {
        // Starts a search for the same club and keeps its operation, to show later that the
        // beginner was not paired with it.
        var other = _test.Join().connection.GetSender<Search.IServer.ISender>().FindMatch(new() { clubIndex = 0 });
        _player.OnServer(account => account.Get<Chips>().Set(30));
        _test.Wait(1);

        Assert.IsType<Search.SuccessResult>(_player.Ask<Search.IServer.ISender, Search.BaseSearchResult>(search => search.FindMatch(new() { clubIndex = 0 })));
        Assert.False(other.isFinished);
        var snapshot = _player.LogIn();
        // The 30 chips do not cover the fee, yet the match starts: the chips end at 0, not below,
        // and the gems are untouched.
        Assert.Equal((0, 30), (snapshot.softCurrency.amount, snapshot.hardCurrency.amount));
    }

    /// <summary>
    /// Sends the same request twice. The first must push the end of the tutorial; the second must
    /// pass without an exception and push nothing, which is visible because TakePushes has emptied
    /// the record in between.
    /// </summary>
    private void Repeat<TSender>(Func<TSender, QuarnMobile.AsyncOperation.IAsyncOperation> request, string tutorial) where TSender : class
    {
        _player.Ask(request);
        Assert.Contains($"{tutorial}.SetTutorialFinished()", _player.TakePushes());
        _player.Ask(request);
        Assert.Empty(_player.TakePushes());
    }
}
