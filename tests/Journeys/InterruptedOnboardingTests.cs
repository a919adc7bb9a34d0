using Client.Ui.Cheats;
using Client.Ui.Views.Equipment;
using Common.GameplayConfigs.Player.Goods;
using Common.GameplayProtocols.Player;

namespace Journeys;

/// <summary>Wherever the first hour breaks off, it goes on there, and nothing is given twice.</summary>
public class InterruptedOnboardingTests() : Journey(allowsCheats: true)
{
    protected override bool hasOnboarding => true;

    /// <summary>A request that has arrived is never sent again, so one run can't be killed on both sides of it.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void TheGameIsKilledAtEveryRequest(bool hasArrived)
    {
        string[] ofAMatch = ["FindMatch", "RequestConnect", "GetMatchResult", "NotifyCluster"];
        List<string> waiting =
        [
            "FinishTutorial", .. ofAMatch, "ApplyAvatarAndNickname", "ConsumeCueGift", "SetFirstProgressWatched",
            "StartUnlockingLootBox", "ConsumeRewardsForHard", "UpgradeCue", "SetSecondProgressWatched", "SetOnboardingFinished", "ConsumeRewards"
        ];
        var game = Install(CreateAccount()).Start();
        server.onRequest += (_, request) =>
        {
            // the box is opened by the one request or the other, as its countdown stands
            var name = request.Contains("FirstLootBoxOpenTutorial") ? "ConsumeRewardsForHard" : request;
            if (waiting.RemoveAll(name.EndsWith) == 0)
                return;
            if (name.EndsWith("ConsumeCueGift"))
                waiting.AddRange(ofAMatch);
            game.CutLine();
            if (!hasArrived)
                throw new RequestRefusedException("It never came");
        };
        var newcomer = new Newcomer(game) { onGlance = RestartIfCut };

        PlayToTheLeaguesEnd(game, newcomer);
        Explain(SectionMode.Assistants, new AssistantGoodConfig("vera"), () => game.player.selectAssistantTutorialModel.isFinished);
        Explain(SectionMode.Boosters, new CoreParametersBoosterGoodConfig("linen", 1), () => game.player.coreParametersBoosterSelectTutorialModel.isFinished);
        Assert.Empty(waiting);

        void Explain(SectionMode section, IGoodConfig good, Func<bool> isExplained)
        {
            game.OnServer(account => account.Get<Economy>().Grant(good));
            waiting.Add("FinishTutorial");
            for (var visit = hasArrived ? 1 : 2; visit > 0; visit--)
            {
                Assert.False(isExplained());
                newcomer.PlayUntil(() => newcomer.isInLobby);
                game.OpenEquipment(section);
                newcomer.PlayUntil(() => newcomer.isInLobby);
            }
            Assert.True(isExplained());
        }

        void RestartIfCut()
        {
            if (!game.line.isCut)
                return;
            game.Kill().MendLine();
            game.Start();
        }
    }

    [Fact]
    public void TheServerIsKilledInBothMatches()
    {
        var game = Install(CreateAccount(account => account.Get<IntroTutorial>().FinishTutorial())).Start();
        var newcomer = new Newcomer(game);
        foreach (var played in (int[])[0, 1])
        {
            newcomer.PlayUntil(() => game.live != null && game.player.statsModel.totalMatches == played);
            var chips = game.player.softCurrencyModel.amount;
            KillServer();
            StartServer();
            game.Kill().Start();

            // refunded, and paid for anew
            newcomer.PlayUntil(() => game.live != null);
            Assert.Equal((played, chips), (game.player.statsModel.totalMatches, game.player.softCurrencyModel.amount));
        }
        PlayToTheLeaguesEnd(game, newcomer);
    }

    [Fact]
    public void AFirstMatchIsRejoinedOrLostByAbsenceAndPaid()
    {
        var game = Install(CreateAccount(account => account.Get<IntroTutorial>().FinishTutorial())).Start();
        game.Until(() => game.isOnLiveTurn);
        // with all that runs beside the lobby
        Assert.NotNull(game.Find<CheatsOverlayMenu>());
        game.Kill().Start();
        game.Until(() => game.isOnLiveTurn);
        Assert.Equal(1900, game.player.softCurrencyModel.amount);

        game.Kill();
        Wait(120);
        game.Start().AwaitText("Welcome to the club!");
        Assert.Equal((2100, "first"), (game.player.softCurrencyModel.amount, game.player.slotLootBoxesModel.GetRewardPresetKey(0)));
        Assert.Empty(game.matchLetters);
    }

    private void PlayToTheLeaguesEnd(Game game, Newcomer newcomer)
    {
        newcomer.PlayUntil(() => game.player.firstLeagueTutorialModel.isRegularState);
        Jump(TimeSpan.FromHours(25));
        newcomer.PlayUntil(() => game.player.firstLeagueTutorialModel.isFinishedState);

        var account = game.OnServer(account => account.TakeSnapshot());
        // the gift's card and the box's three went into one upgrade
        Assert.Equal((1, 0), (account.cuesProgression.cues["HarbourCue"].levelIndex, account.cuesProgression.cues["HarbourCue"].points));
        Assert.Equal(["welcome"], account.slotLootBoxes.slots.Select(slot => slot?.rewardPresetKey).Where(key => key is "first" or "welcome"));
    }
}
