using Client.Scenarios.Ads;
using Client.Ui.AppliedGoods;
using Client.Ui.Error;
using Client.Ui.Goods.Cards;
using Client.Ui.LobbyTopMenu;
using Client.Ui.MatchResult;
using Common.GameplayConfigs.Player.Goods;
using Common.Scenarios.Result;
using Desktop;
using LocalServer;
using Orvex;

namespace Journeys;

public class MatchRewardTests() : Journey(random: new LoadedDice(), extraTypes: typeof(Patron))
{
    [Fact]
    public void AMatchThatCrossesTwoLevelsPaysForBoth()
    {
        var game = Play(account => account.Get<Patron>().state.experience = 300);
        var gems = game.player.hardCurrencyModel.amount;
        WinMatch(game);
        Continue(game);

        foreach (var (level, hint) in new[] { ("2", "Click to continue"), ("3", "Click to close") })
        {
            game.AwaitText(hint);
            game.Wait(.5);
            game.Picture($"level {level}");
            var shown = Read(game.Find<AccountProgressLevelUpAppliedGoodWidget>()!);
            Assert.Contains(level, shown);
            Assert.Contains(shown, text => text.EndsWith(" 5", StringComparison.Ordinal));
            GoOn(game);
        }

        game.AwaitGone<MatchResultMenu>();
        game.Wait(3);
        game.PressBack();
        game.Wait(5);
        var panel = game.Find<LobbyTopMenu>()!;
        Assert.Contains($"{gems + 10}", Read(panel.hardCurrencySlotWidget));
        Assert.Contains("3", Read(panel.playerProfileSlotWidget));
    }

    [Fact]
    public void ABoxDealsItsCardsAndItsSummaryIsWhatWasGained()
    {
        var game = Play(account =>
        {
            account.Get<Patron>().state.box = new LootBoxGoodConfig("silver", clubIndex: 1);
            account.Get<Economy>().Grant(new CueGoodConfig("HarbourCue", account.Get<Cues>().GetMissingCards("HarbourCue")));
        });
        var (chips, gems) = (game.player.softCurrencyModel.amount, game.player.hardCurrencyModel.amount);
        WinMatch(game);
        Continue(game);

        game.AwaitText("Click to open");
        game.Wait(.5);
        game.Picture("box");
        var dealt = new List<string>();
        for (var card = 0; !dealt.Contains("Ember"); card++)
        {
            GoOn(game);
            game.AwaitText("Click to continue");
            game.Wait(.5);
            game.Picture($"card {card}");
            dealt.AddRange(game.texts);
        }
        Assert.Contains("New", dealt);
        Assert.Contains("x2", dealt);
        Assert.Contains(dealt, text => text.Contains("You have all its cards"));
        Assert.Contains("to come", dealt);

        game.Click("Skip all");
        game.AwaitText("Click to close");
        game.Picture("summary");
        var club = server.content.Get<Clubs.Config>().clubs[0];
        Assert.Equal(game.player.softCurrencyModel.amount - chips - club.prize + club.fee, ReadAmount(game.Find<SoftCurrencyGoodCardWidget>()!));
        Assert.Equal(game.player.hardCurrencyModel.amount - gems, ReadAmount(game.Find<HardCurrencyGoodCardWidget>()!));
        Assert.Contains($"x{game.context.cueDataModel.GetPoints("EmberCue")}", Read(Assert.Single(game.FindAll<CueGoodCardWidget>())));
        GoOn(game);
        game.AwaitGone<MatchResultMenu>();
    }

    [Fact]
    public void TheWinnersAdPaysOnceAndOnlyWhenWatched()
    {
        var game = Play();
        WinMatch(game);
        var chips = game.player.softCurrencyModel.amount;

        StartAd();
        game.Wait(2);
        game.PressBack();
        game.Await<AdCurrencyErrorMenu>();
        game.Picture("closed early");
        game.Click<AdCurrencyErrorMenu>(menu => menu.confirmClickRegistrator);
        Assert.Equal(chips, game.player.softCurrencyModel.amount);

        StartAd();
        // from here on the game waits for the reward
        game.Wait(10.1);
        game.PressBack();
        game.Until(() => game.player.softCurrencyModel.amount != chips);
        game.PassResult();
        game.Quit().Start().AwaitLogin().Wait(3);
        Assert.Equal(chips + 50, game.player.softCurrencyModel.amount);

        void StartAd()
        {
            game.Click<MatchResultMenu>(menu => menu.adsWinnerBonusWidget.clickRegistrator);
            game.Await<AdSheet>();
        }
    }

    [Fact]
    public void AWatchedAdSurvivesAKillAndPaysAfterTheRestart()
    {
        var game = Play();
        WinMatch(game);
        var chips = game.player.softCurrencyModel.amount;
        game.Click<MatchResultMenu>(menu => menu.adsWinnerBonusWidget.clickRegistrator);
        game.AwaitText("Claim");
        game.Wait(.5);

        game.Kill().Start().AwaitLogin().Wait(5);
        Assert.Equal(chips + 50, game.player.softCurrencyModel.amount);
        Assert.Empty(game.player.adCurrencyModel.adRewardsMap);
    }

    [Fact]
    public void WhereAdsAreNotAllowedTheWaitEndsInAnError()
    {
        var game = Play();
        game.Do(() => game.globalContext.adMerraService.initializer.Initialize(game.account.publicId, userIsAgeRestricted: true));
        var result = new ScenarioResult<RewardedAdScenario.BaseResult>();
        game.Run(lobby => new RewardedAdScenario(lobby).Process(result, "WinnerSoftBonus"));
        game.Await<AdAwaitingMenu>();
        game.Wait(7);
        game.Picture("no ad");
        game.AwaitGone<AdAwaitingMenu>();
        Assert.IsType<RewardedAdScenario.ErrorResult>(result.GetValue());
    }

    private static void WinMatch(Game game)
    {
        game.EnterMatch();
        game.FinishMatch(isWon: true);
        game.Await<MatchResultMenu>();
        game.Wait(10);
    }

    private static void Continue(Game game) => game.Click<MatchResultMenu>(menu => menu.continueClickRegistrator);

    private static void GoOn(Game game) => game.Click<AppliedGoodsMenu>(menu => menu.goNextClickRegistrator);

    private static string[] Read(Component widget) => [.. widget.GetComponentsInChildren<Text>().Select(text => text.text)];

    /// <summary>An amount stands behind the tag of its currency's sign.</summary>
    private static long ReadAmount(Component card) => long.Parse(Read(card).Single(text => text.Contains('>')).Split('>')[^1].Where(char.IsDigit).ToArray());

    /// <summary>Adds to what a match brings.</summary>
    public sealed class Patron : Feature<Patron.State>, IHears<ClubMatchReckoned>, IHears<ClubMatchSettled>
    {
        public void On(ClubMatchReckoned reckoned) => reckoned.settlement.experience = state.experience;

        public void On(ClubMatchSettled settled)
        {
            if (state.box == null)
                return;
            ((LoadedDice)random).isLoaded = true;
            settled.settlement.reward.additionalReward = new() { appliedGood = Get<Economy>().Grant(state.box) };
            ((LoadedDice)random).isLoaded = false;
        }

        public sealed class State
        {
            public long experience;
            public LootBoxGoodConfig? box;
        }
    }

    /// <summary>While it is loaded every chance comes true and every choice is the first, whatever else has rolled before.</summary>
    private sealed class LoadedDice() : Random(1)
    {
        public bool isLoaded { get; set; }

        protected override double Sample() => isLoaded ? 0 : base.Sample();
    }
}
