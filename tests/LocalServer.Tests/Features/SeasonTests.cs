/*
 * Checks the seasons of a local server through a single player: how they open, pay tokens, hand
 * out rewards and end. A test sets club points or calls Open, moves the clock, then compares
 * pushes, login data and thrown exceptions. Setup changes the account directly through OnServer,
 * while rewards and purchases are requested through Ask. Seasons start every 28 days with an
 * hour's gap before each. The expected numbers agree with stages 100 tokens apart, the last at
 * 3000, and a bonus for each further 150.
 */
using Common.GameplayProtocols.Player;
using Common.GameplayProtocols.Player.Goods;
using Common.GameplayProtocols.Player.SeasonCore;
using static Common.GameplayProtocols.Player.SeasonCore.ServerContext;
using Finished = Common.GameplayProtocols.Player.FinishedSeasons;
using Offer = Common.GameplayProtocols.Player.LastChance;
using Pass = Common.GameplayProtocols.Player.SeasonPass;

namespace LocalServer.Tests.Features;

public sealed class SeasonTests : IDisposable
{
    private const string Key = "frost";
    private static readonly DateTime _finish = new(2027, 1, 31, 23, 0, 0, DateTimeKind.Utc);

    private readonly TestServer _test = new();
    private readonly TestPlayer _player;

    public SeasonTests() => _player = _test.Join();

    /// <summary>
    /// Logs in again on each read, so it shows the server's present state, and fails when no season
    /// is running.
    /// </summary>
    private ActiveSeason season => Assert.IsType<ActiveSeason>(_player.LogIn().seasonCore.currentSeason);

    public void Dispose() => _test.Dispose();

    [Fact]
    public void SeasonsOpenForGoodWithTheirMissionsFirst()
    {
        SetClubPoints(14);
        Assert.Equal(15, Assert.IsType<UnavailableSeason>(_player.LogIn().seasonCore.currentSeason).requiredTotalClubPoints);
        SetClubPoints(15);
        Assert.Equal(["Missions.Activate(_)", "SeasonCore.Activate(_)"], TakeSeasonPushes());
        SetClubPoints(0);
        Assert.Equal((Key, _finish, 31), (season.key, season.finishUtc, season.tokens.stages.Length));
        // The next seasons start an hour after this one's finish and then at steps of 28 days.
        Assert.Equal([.. new[] { 0, 28, 56 }.Select(days => _finish.AddHours(1).AddDays(days))], _player.snapshot.seasonCore.seasonStartUtcs);
    }

    [Fact]
    public void TheMatchThatOpensTheSeasonsIsNotPartOfOne()
    {
        SetClubPoints(14);
        // The win itself lifts the player from 14 points over the threshold of 15, but its reward
        // holds no season tokens, so the new season begins at 0.
        _player.OnServer(account => Assert.Null(account.Get<ClubMatches>().Settle(0, new(isWon: true)).reward.seasonTokens));
        Assert.Equal(["Missions.Activate(_)", "SeasonCore.Activate(_)"], TakeSeasonPushes());
        Assert.Equal(0, season.tokens.current);
    }

    [Fact]
    public void BetweenTwoSeasonsTheNextIsAnnouncedAndAPaidPassWaitsForIt()
    {
        // The hour between two seasons begins at the finish, so reaching 15 points here announces
        // a season instead of starting one.
        JumpTo(_finish);
        SetClubPoints(15);
        Assert.Equal(["SeasonCore.OnInactiveSeasonBecameAvailable(_)"], TakeSeasonPushes());
        Pay("season_pass");
        // The failed attempt must leave the paid key in place, because that key buys the pass an
        // hour later.
        Assert.Throws<Pass.NoActiveSeasonException>(ApplyPass);
        _test.Jump(TimeSpan.FromHours(1));
        ApplyPass();
        Pay("season_pass");
        Assert.Throws<RequestRefusedException>(ApplyPass);
        Assert.Equal(("garden", true), (season.key, season.passIsActive));
        Assert.Equal(["season_pass"], _player.snapshot.iapCurrency.iapKeys);
    }

    [Fact]
    public void WinsEmptyTheMatchStoreWhichRefillsStepByStep()
    {
        Open();
        var (assistant, start) = (season.assistant.assistantKey, _test.server.calendar.now);
        // Eleven wins of 10 tokens meet a store of 100, so the last gets null. The first is won
        // with the assistant of the day and counts double: 10 × 2 + 9 × 10 = 110.
        var paid = _player.OnServer(account => Enumerable.Range(0, 11).Select(win => account.Get<Seasons>().PayWin(win == 0 ? assistant : "another")).ToList());
        Assert.Equal((10, 2m, 1m), (paid[0]!.count, paid[0]!.multiplier.value, paid[1]!.multiplier.value));
        Assert.Null(paid[10]);
        Assert.Equal(110, season.tokens.current);

        // Fifty tokens after 13 hours, with the next step ending at hour 18, fits steps of 25
        // every six hours. The tolerance covers time that runs between reading the start and
        // paying the wins.
        _test.Jump(TimeSpan.FromHours(13));
        Assert.Equal(50, season.matchTokens.availableCount);
        Assert.Equal(start.AddHours(18), season.matchTokens.finishRefillStepUtc!.Value, TimeSpan.FromSeconds(2));
        _test.Jump(TimeSpan.FromDays(2));
        Assert.Equal((100, null), (season.matchTokens.availableCount, season.matchTokens.finishRefillStepUtc));
        Assert.NotEqual(assistant, season.assistant.assistantKey);
    }

    [Fact]
    public void TheAssistantOfTheDayHelpsInAMatchThatEndsAfterMidnight()
    {
        Open();
        var assistant = season.assistant.assistantKey;
        _player.OnServer(account =>
        {
            account.Get<Assistants>().UnlockAssistant(assistant);
            account.Get<Deck>().SelectAssistant(assistant);
            // The bonus is settled on entering: the match ends a day later, under another
            // assistant of the day, and still pays double.
            account.Get<ClubMatches>().Enter(0);
        });
        _test.Jump(TimeSpan.FromDays(1));
        Assert.NotEqual(assistant, season.assistant.assistantKey);
        _player.OnServer(account => Assert.Equal(2m, account.Get<ClubMatches>().Settle(0, new(isWon: true)).reward.seasonTokens!.multiplier.value));
    }

    [Fact]
    public void OnlyWhatIsReachedAndUnlockedIsCollectedAndOnlyOnce()
    {
        // At 199 tokens stage 1 (from 100) is reached and stage 2 (from 200) is one token away.
        Open(tokens: 199);
        Assert.IsType<AssistantsEnergyTokensAppliedGood>(Collect(1));
        Assert.Throws<RequestRefusedException>(() => Collect(1));
        Assert.Throws<RequestRefusedException>(() => Collect(2));
        Assert.Throws<RequestRefusedException>(() => CollectPass(0));
        Assert.Throws<WrongSeasonException>(() => _player.Ask((IServer.ISender server) => server.CollectBasicReward("market", 0)));
    }

    [Fact]
    public void AStageIsBoughtUpToTheLastAndBonusesAreRolledAlsoWithoutThePass()
    {
        Open(tokens: 2930);
        _player.Ask((IServer.ISender server) => server.UnlockNextStage(Key));
        Assert.Contains("HardCurrency.Change(-20)", _player.TakePushes());
        Assert.Throws<RequestRefusedException>(() => _player.Ask((IServer.ISender server) => server.UnlockNextStage(Key)));

        // Tops up to 3449 whatever the purchase left, one token short of a third bonus: 3000 + 3 ×
        // 150 = 3450.
        AddTokens(3449 - season.tokens.current);
        Assert.Equal(2, season.rewards.bonus.availableRewardsGoods.Length);
        Assert.Throws<RequestRefusedException>(() => CollectBonus());
        Pay("season_pass");
        ApplyPass();
        Assert.Equal(2, CollectBonus().Length);
        Assert.Throws<RequestRefusedException>(() => CollectBonus());
    }

    [Fact]
    public void TheEndTakesThePrivilegesBackAndMailsWhatWasLeft()
    {
        Open(tokens: 300);
        Pay("season_pass");
        ApplyPass();
        Collect(0);
        CollectPass(1);
        CollectPass(2);
        var during = _player.LogIn();
        Assert.Equal((true, 7), (during.premiumNickname.isActive, during.assistantsEnergy.assistants["vera"].maxEnergy));

        JumpTo(_finish);
        Assert.Equal(["Missions.Deactivate()", "SeasonCore.Deactivate(_)", $"FinishedSeasons.Add({Key}, _)"], TakeSeasonPushes());
        var after = _player.LogIn();
        Assert.Equal((false, 5), (after.premiumNickname.isActive, after.assistantsEnergy.assistants["vera"].maxEnergy));
        Assert.Equal(4, after.finishedSeasons.finishedSeasons[Key].goods.Length);
        Assert.Equal(4, Consume().Length);
        Assert.Throws<RequestRefusedException>(Consume);

        _test.Jump(TimeSpan.FromDays(30));
        Assert.Contains($"FinishedSeasons.Remove({Key})", _player.TakePushes());
        Assert.Throws<Finished.SeasonExpiredException>(Consume);
    }

    /// <summary>
    /// Both limits are tried at their edge: 299 tokens is one short of stage three, and after
    /// exactly seven days the offer is already gone.
    /// </summary>
    [Theory]
    [InlineData(299, 0, false)]
    [InlineData(300, 0, true)]
    [InlineData(300, 7, false)]
    public void TheLastChanceGoesToWhoReachedStageThreeAndLastsAWeek(int tokens, int daysLater, bool isOffered)
    {
        Open(tokens);
        JumpTo(_finish);
        _test.Jump(TimeSpan.FromDays(daysLater));
        Assert.Equal(isOffered, _player.LogIn().lastChance.lastChance != null);
    }

    [Fact]
    public void TheLastChanceIsMergedAndHonouredAfterItWasClosed()
    {
        Open(tokens: 800);
        JumpTo(_finish);
        Assert.Equal(60, Assert.Single(_player.LogIn().lastChance.lastChance!.goods.OfType<HardCurrencyClientGood>()).amount);
        _player.Ask((Offer.IServer.ISender server) => server.SetWatched(Key));
        Pay("season_last_chance");
        Assert.Equal(6, _player.Ask((Offer.IServer.ISender server) => server.ApplyPurchase()).Length);
        Assert.Throws<RequestRefusedException>(() => _player.Ask((Offer.IServer.ISender server) => server.ApplyPurchase()));
    }

    [Fact]
    public void ASeasonWithTheSameKeyBeginsAnew()
    {
        Open(tokens: 500);
        // Four seasons later the key comes round again. Tokens start at 0, but the first run's
        // letter waits under the same key with six goods, for stages 0 to 5.
        _test.Jump(TimeSpan.FromDays(4 * 28));
        Assert.Equal((Key, 6, 0), (season.key, season.analyticsId, season.tokens.current));
        Assert.Equal(6, GetLetter().goods.Length);

        _test.Jump(TimeSpan.FromDays(28));
        // The second run ends at 0 tokens, which still reaches stage 0, so its one reward joins
        // the six already there.
        Assert.Equal(7, GetLetter().goods.Length);
        Assert.Equal(7, Consume().Length);

        Finished.ServerContext.FinishedSeason GetLetter() => _player.LogIn().finishedSeasons.finishedSeasons[Key];
    }

    /// <summary>
    /// The second row traced: from 2450, six of the ten stages lead to the last at 3000 and four
    /// become bonuses, 3000 + 4 × 150 = 3600, plus the 50 already gained within a stage.
    /// </summary>
    [Theory]
    [InlineData(250, 1250, 0)]
    [InlineData(2450, 3650, 4)]
    [InlineData(3000, 4500, 10)]
    public void TheBundleBringsTenStagesAndBonusesBeyondTheLast(int tokens, int after, int bonuses)
    {
        Open(tokens);
        Pay("season_bundle");
        _player.Ask((Pass.IServer.ISender server) => server.ApplyBundlePurchase());
        Assert.Equal((after, bonuses), (season.tokens.current, season.rewards.bonus.availableRewardsGoods.Length));
    }

    [Theory]
    [InlineData(3, "10")]
    [InlineData(12, "20")]
    [InlineData(20, "")]
    public void ThePassIsAdvertisedAtThreeStages(int watched, string next)
    {
        Open();
        _player.Ask((IServer.ISender server) => server.SetSeasonProgressWatched(Key, watched));
        // With no advertised stage left, the push shows its argument as "(_)", which is turned
        // into "()" to match the empty text in the third row.
        Assert.Equal([$"SeasonCore.SetNextNeedWatchProgressionStageIndex({next})"], TakeSeasonPushes().Select(push => push.Replace("(_)", "()")));
    }

    private void SetClubPoints(int points) => _player.OnServer(account =>
    {
        account.Get<Clubs>().SetClubPoints(0, points);
        account.CatchUp();
    });

    private void AddTokens(int tokens) => _player.OnServer(account => account.Get<Seasons>().AddTokens(tokens));

    /// <summary>
    /// The order matters: missions are active only once the points have opened the season. Clearing
    /// them keeps the exact token counts undisturbed, and taking the pushes last leaves each test
    /// its own.
    /// </summary>
    private void Open(int tokens = 0)
    {
        SetClubPoints(15);
        _player.OnServer(account => account.Get<Missions>().state.active!.missions.Clear());
        AddTokens(tokens);
        _player.TakePushes();
    }

    /// <summary>
    /// Takes the waiting pushes before jumping, so that those read next come from the jump or
    /// later.
    /// </summary>
    private void JumpTo(DateTime time)
    {
        _player.TakePushes();
        _test.Jump(time - _test.server.calendar.now);
    }

    private void Pay(string iapKey) => _player.OnServer(account => account.Get<IapCurrency>().state.keys.Add(iapKey));

    private void ApplyPass() => _player.Ask((Pass.IServer.ISender server) => server.ApplyPurchase());

    private IAppliedGood Collect(int index) => _player.Ask((IServer.ISender server) => server.CollectBasicReward(Key, index));

    private IAppliedGood CollectPass(int index) => _player.Ask((IServer.ISender server) => server.CollectPassReward(Key, index));

    private IAppliedGood[] CollectBonus() => _player.Ask((IServer.ISender server) => server.CollectBonusRewards(Key));

    private IAppliedGood[] Consume() => _player.Ask((Finished.IServer.ISender server) => server.Consume(Key));

    /// <summary>
    /// Empties the whole queue at the call, so pushes of other features are gone for later
    /// assertions. The name before the first dot decides what is kept.
    /// </summary>
    private IEnumerable<string> TakeSeasonPushes() =>
        _player.TakePushes().Where(push => push.Split('.')[0] is "Missions" or "SeasonCore" or "FinishedSeasons" or "LastChance");
}
