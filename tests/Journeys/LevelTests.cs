using System.Numerics;
using Client.Ui.Error;
using Client.Ui.Pve;
using Common.Core.Common.Ui;
using Common.Core.Pve.Api;
using Common.Core.Pve.UI;
using Common.DataTypes.Pve;
using Orvex;
using DeckMenu = Common.Core.Pool8.UI.DeckMenu;
using MatchGoalWidget = Common.Core.Pve.UI.MatchGoalWidget;
using SoftExchangeMenu = Common.Core.Pool8.UI.SoftExchangeMenu;

namespace Journeys;

public class LevelTests : Journey
{
    private const string Harbour = "HarbourCue";
    private const int StartGems = 40;

    [Fact]
    public void TheFirstLevelTeachesAndItsWinPaysWhatItsScreenShows()
    {
        var game = Open(1);
        game.Click<EpisodeMatchPlayButtonWidget>(button => button.playClickRegistrator);
        game.Click<PveEpisodeMatchLobbyMenu>(menu => menu.playClickRegistrator);
        game.Await<TutorialMenu>();
        game.Wait(2);
        game.Picture("tutorial");
        game.AwaitLevelTurn();
        game.Wait(1);
        game.Picture("first level");
        Assert.False(((Orvex.Component)game.Find<MainMenu>()!.developersClickRegistrator).sceneObject.activeSelf);

        game.ClearTable();
        var winner = game.Await<WinnerMessageWidget>();
        Assert.Contains(game.context.coreConfiguration.soundsConfig.matchResultWinnerAppearSoundName, game.sounds);
        game.AwaitText("Continue");
        game.Wait(1);
        game.Picture("winner");
        var shown = winner.hardCurrencyCounter.currentAmount;
        Assert.Equal(1, shown);

        game.Click(winner.continueClickRegistrator);
        game.AwaitEpisodesHome();
        game.AwaitText("Level 2");
        Assert.Equal(StartGems + shown, game.player.hardCurrencyModel.amount);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void UnspentAttemptsBecomeLikesAndGemsWhetherWatchedOrSkipped(bool isSkipped)
    {
        var game = Open(15);
        game.EnterLevel();
        game.ClearTable();
        var (unspent, winner) = (game.level!.components.leftAttemptsCounter.leftCount, game.Await<WinnerMessageWidget>());
        if (isSkipped)
        {
            while (!game.texts.Contains("Continue"))
                game.Click(new Vector2(100, 100));
        }
        else
        {
            game.Until(() => game.Find<LeftAttemptsAmountWidget>()!.currentAmount < unspent);
            game.Picture("attempts fly");
            game.AwaitText("Continue");
        }
        game.Wait(.5);
        Assert.Equal((3 + unspent, StartGems + 3 + unspent), (winner.hardCurrencyCounter.currentAmount, game.player.hardCurrencyModel.amount));
        Assert.Equal(game.OnServer(account => account.Get<LikesEvent>().state.points), winner.likesCounter.currentAmount);
    }

    [Fact]
    public void AttemptsAreBoughtThenDeclinedTwiceAndTheLevelIsTriedAgain()
    {
        var game = Open(6);
        var (first, start) = (game.EnterLevel(), game.cueBallPosition);
        game.MissAll();
        game.Await<OutOfAttemptsMenu>();
        game.Picture("out of attempts");
        game.Click<OutOfAttemptsMenu>(offer => offer.addAttemptsClickRegistrator);
        game.AwaitGone<OutOfAttemptsMenu>();
        game.Until(() => game.Find<LeftAttemptsAmountWidget>()!.currentAmount == 3);
        Assert.Equal(StartGems - first.context.buyAttemptsConfig.price, game.player.hardCurrencyModel.amount);

        game.MissAll();
        game.Click<OutOfAttemptsMenu>(offer => offer.closeClickRegistrator);
        game.Await<LoseApproveMenu>();
        game.Picture("asked again");
        game.Click<LoseApproveMenu>(offer => offer.closeClickRegistrator);
        game.Await<PveEpisodeMatchLobbyMenu>();
        game.Wait(2);
        game.Picture("try again");
        Assert.Contains($"{StartGems - first.context.buyAttemptsConfig.price}", game.texts);
        Assert.All(first.components.matchGoals.goals, goal => Assert.Contains($"{goal.currentCount}/{goal.targetCount}", game.texts));

        game.Click<PveEpisodeMatchLobbyMenu>(menu => menu.playClickRegistrator);
        // its lesson has been read
        game.Until(() => game.level is { isControlling: true } second && second != first);
        Assert.Equal(first.context.initialAttemptsCount, game.Find<LeftAttemptsAmountWidget>()!.currentAmount);
        Assert.Equal(start, game.cueBallPosition);

        game.MissAll();
        game.Click<OutOfAttemptsMenu>(offer => offer.addAttemptsClickRegistrator);
        game.AwaitGone<OutOfAttemptsMenu>();
        game.WinLevel();
        game.AwaitText("Episodes");
        var gems = game.player.hardCurrencyModel.amount;
        Assert.DoesNotContain(game.texts, text => long.TryParse(text, out var shown) && shown > gems && shown <= StartGems);
    }

    [Fact]
    public void WhoComesBackToALevelIsNotTaughtAgain()
    {
        var game = Open(1);
        game.EnterLevel();
        game.GiveUpLevel();
        game.AwaitEpisodesHome();
        game.Click<EpisodeMatchPlayButtonWidget>(button => button.playClickRegistrator);
        game.Click<PveEpisodeMatchLobbyMenu>(menu => menu.playClickRegistrator);
        game.Until(() => game.level is { isControlling: true });
    }

    [Fact]
    public void WhoClosesTheWindowDuringALessonIsAskedOverIt()
    {
        var game = Open(1);
        game.Click<EpisodeMatchPlayButtonWidget>(button => button.playClickRegistrator);
        game.Click<PveEpisodeMatchLobbyMenu>(menu => menu.playClickRegistrator);
        game.Await<TutorialMenu>();
        CloseAndAnswer("Keep playing");
        CloseAndAnswer("Give up");
        game.AwaitEpisodesHome();

        void CloseAndAnswer(string answer)
        {
            game.Wait(1);
            game.Close();
            game.AwaitText(answer);
            game.Wait(.5);
            game.Picture("asked over the lesson");
            game.Click(answer);
            game.AwaitGone<ForfeitConfirmMenu>();
        }
    }

    [Fact]
    public void WhatAFallenCueBallCostsIsSeenBeforeMoreAttemptsAreOffered()
    {
        var game = Open(1);
        var match = game.EnterLevel();
        game.Do(() => match.components.leftAttemptsCounter.ForcedSet(2));
        game.ShootAlong((Vector2)match.context.tableConfig.pockets[0].position - game.cueBallPosition, 2);
        game.AwaitText("−1");
        game.Until(() => game.Find<OutOfAttemptsMenu>() != null);
        var counter = game.Find<LeftAttemptsAmountWidget>()!;
        Assert.Equal((0, false), (counter.currentAmount, counter.isAnimating));
    }

    [Fact]
    public void ALockedPocketIsOpenedAndAPotThereIsTakenBack()
    {
        const int Locked = 2;
        var game = Open(16);
        var match = game.EnterLevel();
        var gold = match.balls.objectBalls.First();
        var pocket = (Vector2)match.context.tableConfig.pockets[Locked].position;
        Vector2 GoldPlace() => (Vector2)match.balls.GetPosition(gold);
        var start = GoldPlace();
        game.Wait(1);
        game.Picture("locked pocket");

        ShootGold();
        Assert.False(gold.pocketed);
        Assert.NotEqual(start, GoldPlace());
        Spend(game, BuffType.ReverseStep);
        Assert.Equal(start, GoldPlace());

        game.Click<SpendableBuffsWidget>(buffs => buffs.GetBuffWidget(BuffType.RemoveClosedPocket).clickRegistrator);
        game.Wait(1);
        game.Picture("pick an obstacle");
        Assert.False(game.IsGrip(game.GetPlaceOnTable(Vector2.Zero)));
        Assert.True(game.IsGrip(game.GetPlaceOnTable(pocket * .98f)));
        game.Click(game.GetPlaceOnTable(pocket * .98f));
        game.Wait(.2);
        game.Picture("lock breaks");
        game.AwaitLevelTurn();
        ShootGold();
        Assert.Equal((true, 3, match.context.initialAttemptsCount - 1), (gold.pocketed, match.components.matchGoals.goals[0].remainCount, match.components.leftAttemptsCounter.leftCount));

        Spend(game, BuffType.ReverseStep);
        game.Wait(1);
        Assert.Equal((false, start), (gold.pocketed, GoldPlace()));
        Assert.Equal((4, match.context.initialAttemptsCount), (game.Find<MatchGoalWidget>()!.currentAmount, game.Find<LeftAttemptsAmountWidget>()!.currentAmount));
        Assert.Equal(0, game.OnServer(account => account.Get<ReverseStepTickets>().count));

        void ShootGold()
        {
            game.ShootAlong(start - Vector2.Normalize(pocket - start) * 2 * gold.radius - game.cueBallPosition, .9f);
            game.AwaitLevelTurn();
        }
    }

    [Fact]
    public void ABoughtBlastCracksIceAndTheRestOfItsPackIsKept()
    {
        var game = Open(19, account => account.Get<BlastHitTickets>().Set(0));
        var match = game.EnterLevel();
        game.Wait(1);
        game.Picture("ice");
        game.Click<SpendableBuffsWidget>(buffs => buffs.GetBuffWidget(BuffType.BlastHit).clickRegistrator);
        game.Await<BuffPurchaseApplyMenu>();
        game.Picture("pack");
        game.Click<BuffPurchaseApplyMenu>(dialog => dialog.purchaseClickRegistrator);
        game.Await<PveCoreSpendableApproveMenu>();
        game.Picture("use the blast");
        game.Click<PveCoreSpendableApproveMenu>(dialog => dialog.useClickRegistrator);
        game.Until(() => !match.isControlling);
        game.Wait(.2);
        game.Picture("blast");
        game.AwaitLevelTurn();
        Assert.Empty(match.balls.frozenBalls);
        Assert.Equal(match.context.initialAttemptsCount, match.components.leftAttemptsCounter.leftCount);

        game.Quit().Start().AwaitLogin();
        game.OpenEpisodes();
        Assert.Equal(2, Assert.IsType<MatchContext.RegularSpendableBuff>(game.EnterLevel().components.spendableBuffs[BuffType.BlastHit]).currentAmount);
        Assert.Equal(StartGems - 5, game.player.hardCurrencyModel.amount);
    }

    [Fact]
    public void ACueThatChargesItselfIsNeverCalledEmpty()
    {
        // it is charged after the lesson
        var game = Open(1, account => account.TakeCue(Harbour, charges: 0, isAutoChargeUp: true));
        game.EnterLevel();
        game.AwaitText("Your cue has been charged");
        game.Wait(.5);
        game.Picture("charged by itself");
        Assert.Null(game.Find<CueOutOfChargeMessageWidget>());
    }

    [Fact]
    public void AnEmptyCueIsRechargedForGemsAndTheLobbyAgreesAfterAForfeit()
    {
        var game = Open(2, account =>
        {
            account.TakeCue(Harbour, charges: 0);
            account.Get<Chips>().Set(5);
        });
        var table = game.EnterLevel().components;
        game.Wait(1);
        game.Picture("empty cue");
        game.Click(game.Do(() => game.Find<CueOutOfChargeMessageWidget>()!.GetComponentInChildren<Text>()!.rect.worldRect.center));
        game.Click<DeckMenu>(menu => menu.chargeUpClickRegistrator);
        game.Click<SoftExchangeMenu>(menu => menu.purchaseClickRegistrator);
        game.AwaitText("50/50");
        game.Click<DeckMenu>(menu => menu.closeClickRegistrator);
        game.AwaitGone<DeckMenu>();
        game.SetSpin(new Vector2(0, -.8f));
        game.ShootAlong(-Vector2.UnitY, 0);
        game.AwaitLevelTurn();

        game.GiveUpLevel();
        game.AwaitEpisodesHome();
        Assert.InRange(table.hardCurrency.amount, 0, StartGems - 1);
        Assert.Equal((table.softCurrency.amount, table.hardCurrency.amount, table.cueCharge.maxChargeValue - 1),
            (game.player.softCurrencyModel.amount, game.player.hardCurrencyModel.amount, game.player.cueChargesModel.GetChargeValue(Harbour)));
        game.AwaitText("Level 2");
    }

    [Fact]
    public void ALevelThatLosesItsLineIsPaidForAndCanBePlayedAgain()
    {
        var game = Open(6);
        Jump(TimeSpan.FromHours(1));
        game.Quit().Start().AwaitLogin();
        game.OpenEpisodes();
        var energy = game.OnServer(account => account.Get<PveEnergy>().amount);
        var price = game.EnterLevel().context.buyAttemptsConfig.price;
        game.MissAll();
        game.Click<OutOfAttemptsMenu>(offer => offer.addAttemptsClickRegistrator);
        game.Wait(1);

        game.CutLine();
        game.Await<ConnectionLostMenu>();
        game.MendLine();
        game.Quit().Start().AwaitLogin();
        Assert.Equal((StartGems - price, energy - 1), (game.player.hardCurrencyModel.amount, game.OnServer(account => account.Get<PveEnergy>().amount)));
        game.OpenEpisodes();
        game.AwaitText("Level 6");
        game.EnterLevel();
        game.WinLevel();
        game.AwaitEpisodesHome();
        game.AwaitText("Level 7");
    }

    [Fact]
    public void BoostersLieOnPocketsAndTheHandTakesABallAway()
    {
        var game = Open(13);
        var match = game.EnterLevel(() =>
        {
            foreach (var booster in Enum.GetValues<PveMetaBoosterType>())
                game.Click<PveEpisodeMatchLobbyMenu>(menu => menu.GetBoosterSelectWidget(booster).clickRegistrator);
        });
        game.Wait(1);
        game.Picture("boosters");
        var buffs = match.components.activePocketBuffs;
        Assert.Equal([BuffType.AddAttempt, BuffType.RemoveTargetBall, BuffType.LongPredict], buffs.GetActiveBuffs().ToHashSet());

        game.Do(() =>
        {
            foreach (var pocket in match.context.tableConfig.pockets)
            {
                if (buffs.HasBuffOnPocket(pocket.id))
                    buffs.ConsumeBuff(pocket.id);
                buffs.SetBuffToPocket(pocket.id, new(BuffType.RemoveTargetBall));
            }
        });
        var (goals, hand) = (match.components.matchGoals, match.stage.table.ballMovingHand);
        game.ShootAsSolver();
        game.Until(() => hand.sceneObject.activeSelf);
        game.Wait(.5);
        game.Picture("hand");
        game.AwaitLevelTurn();
        Assert.Equal(2, goals.goals.Sum(goal => goal.currentCount));

        game.Click<MainMenu>(menu => menu.likesClickRegistrator);
        game.Await<LikesMenu>();
        game.Picture("likes");
    }

    [Fact]
    public void TheCueBallIsPlacedWithABuffAndTheEpisodesLastWinBringsItsHost()
    {
        var game = Open(15);
        game.EnterLevel();
        Spend(game, BuffType.DragCueBall);
        var place = new Vector2(-.9f, .1f);
        game.PlaceCueBall(place);
        Assert.InRange(Vector2.Distance(place, game.cueBallPosition), 0, .05f);
        game.WinLevel();
        game.Await<PveEpisodeFinishMenu>();
    }

    [Theory]
    [InlineData(22, 1)]
    [InlineData(29, 2)]
    public void TheRandomPlayerSurvives(int number, int seed)
    {
        var game = Open(number);
        game.EnterLevel();
        new RandomPlayer(game, seed).Roam(moves: 120);
    }

    private static void Spend(Game game, BuffType buff)
    {
        game.Click<SpendableBuffsWidget>(buffs => buffs.GetBuffWidget(buff).clickRegistrator);
        game.Click<PveCoreSpendableApproveMenu>(dialog => dialog.useClickRegistrator);
        game.AwaitGone<PveCoreSpendableApproveMenu>();
        game.Wait(.2);
        game.AwaitLevelTurn();
    }

    private Game Open(int levelNumber, Action<Account>? prepare = null)
    {
        var game = Play(account =>
        {
            account.Get<Episodes>().PveSetEpisodesProgress($"{levelNumber}");
            account.Get<Gems>().Set(StartGems);
            prepare?.Invoke(account);
        });
        game.OpenEpisodes();
        return game;
    }
}
