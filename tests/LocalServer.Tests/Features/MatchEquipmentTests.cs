/*
 * Checks what a selected assistant or booster does to the outcome of a match, and when recharging
 * an assistant or claiming its rewards is refused. Most tests first call Hire, some also
 * OpenSecondClub, and then run a match as Enter followed by Settle on the server side, usually
 * through Play. The results are read from the returned settlement and from the points, chips and
 * counts in the account. Requests that a client would send go through Ask, where a refusal shows
 * up as an exception.
 */
using Common.GameplayConfigs.Player.Goods;
using Common.GameplayProtocols.Player.AssistantsEnergy;
using Progression = Common.GameplayProtocols.Player.AssistantsProgression;

namespace LocalServer.Tests.Features;

public sealed class MatchEquipmentTests : IDisposable
{
    private readonly TestServer _test = new();
    private readonly TestPlayer _player;

    public MatchEquipmentTests() => _player = _test.Join();

    public void Dispose() => _test.Dispose();

    /// <summary>
    /// Each row gives the assistant, the result and the expected extras in chips, club points, box
    /// and box time. Several assistants appear with both results because their ability works for
    /// one of them: vera adds 50 chips to a win and nothing to a loss.
    /// </summary>
    [Theory]
    [InlineData("vera", true, 50, 0, false, 1)]
    [InlineData("vera", false, 0, 0, false, 1)]
    [InlineData("otto", false, 63, 0, false, 1)]
    [InlineData("otto", true, 0, 0, false, 1)]
    [InlineData("ines", true, 0, 2, false, 1)]
    [InlineData("bruno", false, 0, 2, false, 1)]
    [InlineData("mei", true, 0, 0, false, .75f)]
    [InlineData("felix", true, 0, 0, true, 1)]
    [InlineData("felix", false, 0, 0, false, 1)]
    public void AnAbilityAddsToThePlainReward(string assistantKey, bool isWon, long chips, int points, bool isBoxGiven, float boxTimeShare)
    {
        Hire(assistantKey);
        OpenSecondClub();
        var settlement = Play(isWon, clubIndex: 1);
        var reward = settlement.reward;

        Assert.Equal(
            (chips, points, isBoxGiven, boxTimeShare),
            (reward.softCurrencyBonus, reward.clubPointsBonus, reward.additionalReward != null, settlement.boxTimeShare));
        // The plain reward must not change with the ability: 8 club points up or 3 down, and 2 or
        // 1 assistant points. The bonus is kept apart from it.
        Assert.Equal((isWon ? 8 : -3, isWon ? 2 : 1), (reward.clubPointsDiff, reward.assistantPointsReward!.pointsDiff));
        // The club starts at 10 points, so bruno's loss ends at 10 - 3 + 2 = 9 and the win with
        // ines at 10 + 8 + 2 = 20.
        Assert.Equal(10 + reward.clubPointsDiff + points, _player.OnServer(account => account.Get<Clubs>().state.points[1]));
    }

    /// <summary>
    /// A loss costs 250 chips and 3 club points. Otto saves 63 chips, which leaves 187, and bruno
    /// saves 2 points, which leaves 1; vera helps on a win and saves nothing here.
    /// </summary>
    [Theory]
    [InlineData("vera", 250, 3)]
    [InlineData("otto", 187, 3)]
    [InlineData("bruno", 250, 1)]
    public void GivingUpThreatensWithWhatTheAssistantDoesNotSave(string assistantKey, long chips, int points)
    {
        Hire(assistantKey);
        OpenSecondClub();
        _player.OnServer(account =>
        {
            // The balance is read before Enter, so the difference after Settle covers the entry
            // fee as well as what the loss gives back.
            var (matches, chipsBefore) = (account.Get<ClubMatches>(), account.Get<Chips>().amount);
            matches.Enter(clubIndex: 1);
            var forfeit = matches.GetForfeit(clubIndex: 1);
            Assert.Equal((chips, points), (forfeit.softCurrency, forfeit.clubPoints));

            // Settling a real loss must cost exactly what the forfeit announced, so the two
            // calculations have to change together.
            matches.Settle(clubIndex: 1, new(isWon: false));
            Assert.Equal((chipsBefore - chips, 10 - points), (account.Get<Chips>().amount, account.Get<Clubs>().state.points[1]));
        });
    }

    [Fact]
    public void AfterFiveMatchesAnAssistantHelpsNoMoreAndItsPointsStopAtTheLastStage()
    {
        Hire("vera");
        // With 115 points the five matches add 2, 2, 1, 0 and 0, which stops at 120. The sixth
        // finds no energy left and gives neither chips nor an assistant reward.
        _player.OnServer(account => account.Get<Assistants>().AddAssistantPoints("vera", 115));

        Assert.Equal([(20, 2), (20, 2), (20, 1), (20, 0), (20, 0), (0, null)],
            Enumerable.Range(0, 6).Select(_ => Play(isWon: true).reward)
                .Select(reward => (reward.softCurrencyBonus, reward.assistantPointsReward?.pointsDiff)).ToArray());
        Assert.Equal(120, _player.OnServer(account => account.Get<Assistants>().GetPoints("vera")));
    }

    [Fact]
    public void TheEndTakesWhatWentIntoTheMatchAndNotWhatWasSelectedSince()
    {
        var counts = _player.OnServer(account =>
        {
            account.Get<Economy>().Grant([new CoreParametersBoosterGoodConfig("linen", 2), new CoreParametersBoosterGoodConfig("leather", 2)]);
            account.Get<Deck>().SelectCoreParametersBooster("linen");
            // Linen is selected on entering and leather just before the end. Settle has to use up
            // the linen, which leaves 1 of 2, and keep both leathers.
            account.Get<ClubMatches>().Enter(0);
            account.Get<Deck>().SelectCoreParametersBooster("leather");
            account.Get<ClubMatches>().Settle(0, new(isWon: false));
            return (account.Get<Boosters>().GetCount("linen"), account.Get<Boosters>().GetCount("leather"));
        });
        Assert.Equal((1, 2), counts);
    }

    [Theory]
    [InlineData("otto", 0, 100)]
    [InlineData("vera", 5, 100)]
    [InlineData("vera", 0, 9)]
    public void AnAssistantThatIsMissingFullOrTooDearIsNotRecharged(string assistantKey, int energy, long gems)
    {
        Hire("vera");
        _player.OnServer(account =>
        {
            // The energy is set on vera even in the row that asks for otto, because otto is not
            // owned and has no entry to write to.
            account.Get<Assistants>().state.owned["vera"].charge.energy = energy;
            account.Get<Gems>().Set(gems);
        });
        // Drops the pushes of the setup, so that the last check sees just those of the refused
        // recharge.
        _player.TakePushes();

        Assert.Throws<AssistantRechargeException>(() => _player.Ask<IServer.ISender>(server => server.Recharge(assistantKey, RechargePlaces.Equipment)));
        Assert.Empty(_player.TakePushes());
    }

    [Theory]
    [InlineData(0)]
    [InlineData(2)]
    public void ARewardThatWasClaimedOrIsNotReachedIsRefused(int rewardIndex)
    {
        Hire("vera");
        // 14 points reach reward 0 but not reward 2. Claiming 0 first makes the row with index 0 a
        // second claim, while the row with index 2 fails for lack of points.
        _player.OnServer(account => account.Get<Assistants>().AddAssistantPoints("vera", 14));
        Claim(0);
        Assert.Throws<Wire.RequestRefusedException>(() => Claim(rewardIndex));

        void Claim(int index) => _player.Ask((Progression.IServer.ISender server) => server.ClaimReward("vera", index));
    }

    private void Hire(string assistantKey) => _player.OnServer(account =>
    {
        account.Get<Assistants>().UnlockAssistant(assistantKey);
        account.Get<Deck>().SelectAssistant(assistantKey);
    });

    /// <summary>
    /// Leaves the second club with 10 points, enough for a loss of 3 to be seen in full.
    /// </summary>
    private void OpenSecondClub() => _player.OnServer(account =>
    {
        account.Get<Clubs>().SetClubPoints(0, 20);
        account.Get<ClubUnlocking>().SetClubUnlocked();
        account.Get<Clubs>().SetClubPoints(1, 10);
    });

    private Settlement Play(bool isWon, int clubIndex = 0) => _player.OnServer(account =>
    {
        account.Get<ClubMatches>().Enter(clubIndex);
        return account.Get<ClubMatches>().Settle(clubIndex, new(isWon));
    });
}
