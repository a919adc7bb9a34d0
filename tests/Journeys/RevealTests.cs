/*
 * Plays the screens that reveal granted goods and the one that shows what an offer contains.
 * Reveal grants goods on the server and hands what was really granted to the client's scenario;
 * GoOn then clicks through it. The on-screen prompts tell a running animation from a card that
 * waits for a click, so the journeys wait for them before they check or go on.
 */
using System.Numerics;
using Client.Scenarios.AppliedGoods;
using Client.Scenarios.Shop.Offers.Info;
using Client.Ui.AppliedGoods;
using Client.Ui.Goods;
using Client.Ui.Goods.Cards;
using Client.Ui.Offers;
using Client.Ui.ToolTips.Content;
using Common.GameplayConfigs.Player.Goods;
using Common.GameplayProtocols.Player.Goods;
using Common.Scenarios.Result;

namespace Journeys;

public class RevealTests : Journey
{
    [Fact]
    public void AClickCompletesTheAnimationAndOnlyTheNextGoesOn()
    {
        // The card shows the new total: 7 + 12 = 19.
        var game = Play(account => account.Get<Gems>().Set(7));
        Reveal(game, new HardCurrencyGoodConfig(12));
        var menu = game.Await<AppliedGoodsMenu>();
        Assert.False(menu.skipAllButtonShown);

        GoOn(game);
        // Shortly after the first click the final number is there but the prompt is not, which
        // proves that the click ended the counting without leaving the card.
        game.Wait(.2);
        Assert.Contains("19", game.texts);
        Assert.DoesNotContain("Click to continue", game.texts);
        game.AwaitText("Click to continue");
        game.Picture("gems");

        GoOn(game);
        game.AwaitGone<AppliedGoodsMenu>(seconds: 2);
    }

    [Fact]
    public void PacksAreOpenedPieceByPieceAndSummedUp()
    {
        // One reaction of the pack is owned beforehand, so that the second of its three cards
        // comes as a duplicate.
        var game = Play(account => account.Get<Economy>().Grant(new EmojiGoodConfig("cry")));
        Reveal(game, new ReactionsPackGoodConfig("drama"), new LootBoxPackGoodConfig("wood", count: 2));

        for (var reaction = 0; reaction < 3; reaction++)
        {
            game.AwaitText("Click to continue");
            Assert.NotNull(game.Find<EmojiGoodCardWidget>());
            Assert.Equal(reaction == 1, game.texts.Any(text => text.Contains("You have this already")));
            game.Picture($"reaction {reaction}");
            GoOn(game);
        }
        for (var box = 0; box < 2; box++)
        {
            game.AwaitText("Click to open");
            GoOn(game);
            // The closing GoOn runs after each card, the last one included, before the condition
            // ends the loop. The next box or the summary is therefore already on its way.
            for (var isLast = false; !isLast; GoOn(game))
            {
                game.AwaitText("Click to continue");
                isLast = !game.texts.Contains("to come");
            }
        }

        game.AwaitText("Click to close");
        game.Picture("summary of packs");
        // Three reactions less the one already owned leave two cards, and the chips from the packs
        // are summed up in a single card.
        Assert.Equal(2, game.FindAll<EmojiGoodCardWidget>().Count);
        Assert.Single(game.FindAll<SoftCurrencyGoodCardWidget>());
        GoOn(game);
        game.AwaitGone<AppliedGoodsMenu>();
        // Notifications are held back during a reveal; a lock left behind would silence them for
        // good.
        Assert.False(game.context.gameplayNotificationsDisplayLocker.isLocked);
    }

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void AnImpatientPlayerGetsThroughAnyReveal(int seed)
    {
        var (game, random) = (Play(), new Random(seed));
        for (var round = 0; round < 4; round++)
        {
            Reveal(game, new SoftCurrencyGoodConfig(50), new LootBoxPackGoodConfig("gold", count: 2, clubIndex: 2), new ReactionsPackGoodConfig("drama"),
                new LootBoxGoodConfig("pot"), new AccountProgressGoodConfig(400));
            var menu = game.Await<AppliedGoodsMenu>();
            // The skip is tried at one random click, from 0 to 89. If the reveal ends sooner, or
            // the button is not shown at that moment, the round goes by without it.
            var skipsAt = random.Next(90);
            for (var clicks = 0; game.Find<AppliedGoodsMenu>() != null; clicks++)
            {
                // Bounds the loop, so that a reveal that gets stuck fails instead of running for
                // ever.
                Assert.InRange(clicks, 0, 300);
                if (clicks == skipsAt && menu.skipAllButtonShown)
                    game.Click("Skip all");
                GoOn(game);
                // Pauses of up to 0.3 seconds let the clicks fall both into animations and between
                // them.
                game.Wait(random.NextDouble() * .3);
            }
        }
        game.Wait(3);
        // After four hurried rounds only the lobby music may play; a sound of an interrupted
        // animation that goes on would show up here.
        Assert.Equal([game.context.coreConfiguration.soundsConfig.lobbyMusicName], game.sounds);
    }

    [Fact]
    public void ANewRankShowsItsFrameAndBonuses()
    {
        var game = Play();
        // Runs the scenario with a rank made up on the client, so nothing is granted on the
        // server.
        game.Run(lobby => new ApplyCuesCollectionRankGoodScenario(lobby).Process(new CuesCollectionRankClientGood { rankIndex = 3 }));
        game.AwaitText("Click to close");
        game.Picture("rank");
        Assert.Contains("Brass frame", game.texts);
        GoOn(game);
        game.AwaitGone<AppliedCuesCollectionRankGoodMenu>();
    }

    [Fact]
    public void AnOffersInfoCanBeClosedByItsCallerAndOpenedAgain()
    {
        var game = Play();
        // Describes the goods without granting them, as an offer only promises them.
        var promised = game.OnServer(account => account.Get<Economy>().Describe(
            [new CueGoodConfig("EmberCue", 5), new LootBoxGoodConfig("silver", 1), new AccountProgressGoodConfig(50), new PhraseGoodConfig("PhraseWatchThis")]));

        var endedOffer = Open();
        game.Await<GoodsInfoMenu>();
        // The caller ends the scenario by setting its result, and the menu has to close without a
        // click from the player.
        endedOffer.SetResult(new GoodsInfoScenario.ClosedResult());
        game.AwaitGone<GoodsInfoMenu>(seconds: 1);

        var result = Open();
        game.Await<GoodsInfoMenu>();
        game.Wait(2);
        foreach (var (index, card) in game.FindAll<SummaryPanelItemContainer>().Index())
        {
            game.Click(card.toolTipcClickRegistrator);
            var toolTip = game.Await<GoodToolTipContent>();
            game.Wait(.5);
            // The tool tip must fit the height of the screen, whichever card it belongs to.
            Assert.InRange(toolTip.rect.worldRect.max.Y, 0, game.engine.screenSize.Y);
            game.Picture($"tool tip {index}");
            // A point 12 units outside the card's edge, so that the click closes the tool tip and
            // does not open it again.
            game.Click(card.rect.worldRect.min - new Vector2(0, 12));
            game.AwaitGone<GoodToolTipContent>();
        }
        game.PressBack();
        game.AwaitGone<GoodsInfoMenu>();
        Assert.True(result.hasResult);

        // Returns the pending result, which the journey either sets itself, as the caller would,
        // or watches until the player closes the menu.
        ScenarioResult<GoodsInfoScenario.IResult> Open()
        {
            var closed = new ScenarioResult<GoodsInfoScenario.IResult>();
            game.Run(lobby => new GoodsInfoScenario(lobby).Process(
                new("RevealSummary", new("RevealYouHave", game.context.goodsViewModel.GetViews(promised)), null), closed));
            return closed;
        }
    }

    /// <summary>
    /// The middle of the screen stands for a click anywhere, so the same call opens boxes, ends
    /// animations and closes the summary.
    /// </summary>
    private static void GoOn(Game game) => game.Click(game.engine.screenSize / 2);

    /// <summary>
    /// Granting comes first, because duplicates and new totals depend on what the account owned at
    /// that time.
    /// </summary>
    private static void Reveal(Game game, params IGoodConfig[] goods)
    {
        var granted = game.OnServer(account => account.Get<Economy>().Grant(goods));
        game.Run(lobby => new AppliedGoodsScenario(lobby).Process(granted));
    }
}
