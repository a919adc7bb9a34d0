using Client.Ui.AppliedGoods;
using Client.Ui.MainMenu;
using Client.Ui.MatchResult;
using Client.Ui.PurchaseLackingHardCurrency;
using Client.Ui.SlotLootBoxMenu;
using Client.Ui.SlotLootBoxMenu.Overflow;
using Common.GameplayConfigs.Player.Goods;
using Common.GameplayProtocols.Player.AssistantsProgression;
using LocalServer;

namespace Journeys;

public class BoxSlotTests() : Journey(extraTypes: typeof(SilverForEveryWin))
{
    [Fact]
    public void AWonBoxUnlocksWithTimeAndAnAdAndAnotherAdAddsCards()
    {
        var game = Play();
        game.EnterMatch();
        game.FinishMatch(isWon: true);
        game.AwaitText("You won: Silver box");
        game.PassResult();

        ClickSlot(game, 0);
        game.Await<SlotLootBoxMenu>();
        game.Picture("locked");
        game.Click("Start unlocking");
        game.AwaitText("Open now");
        game.Picture("unlocking");
        game.Click<SlotLootBoxMenu>(menu => menu.skipTimeByAdsClickRegistrator);
        game.Click("Claim");
        game.AwaitText("29m");
        Jump(TimeSpan.FromMinutes(30));
        game.Await<SlotLootBoxMenu>(menu => !game.texts.Contains("Open now"));
        game.Picture("unlocked");
        game.Click<SlotLootBoxMenu>(menu => menu.openClickRegistrator);

        SkipToSummary(game);
        game.Picture("extra cards offered");
        var cards = CountCards(game);
        game.Click<AppliedGoodsMenu>(menu => menu.extraCueForAdAppliedGoodWidget.adButtonClickRegistrator);
        game.Click("Claim");
        game.Wait(4);
        game.Picture("extra cards");
        Assert.Equal(cards + 3, CountCards(game));
        game.PassReveal();
        var slot = game.Await<MainMenu>().slotLootBoxesWidget.slots[0];
        Assert.Equal((true, false), (slot.IsEmpty(), game.IsInReach(slot.clickRegistrator)));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void WhoLeavesWhileNoBoxIsOnItsWayIsRemindedAlsoOfOneThatIsReady(bool isReady)
    {
        var game = Play(account =>
        {
            AddBoxes(account, "bronze");
            var slots = account.Get<SlotLootBoxes>().state.slots;
            slots[0] = slots[0]! with { isUnlocked = isReady };
        });
        game.Do(() => game.engine.SetFocused(false));
        Jump(TimeSpan.FromMinutes(5));
        game.AwaitText("A box is waiting");
    }

    [Fact]
    public void AnAssistantShortensTheTimeOfTheBoxThatIsWonWithIt()
    {
        var key = server.content.Get<Assistants.Config>().assistants.Single(assistant => assistant.Value.ability is SlotLootBoxAccelerationAbility).Key;
        var game = Play(account =>
        {
            account.Get<Economy>().Grant(new AssistantGoodConfig(key));
            account.Get<Deck>().SelectAssistant(key);
        });
        game.PlayMatch(isWon: true);
        game.Quit().Start().AwaitLogin().AwaitText("45m");
        ClickSlot(game, 0);
        game.Click("Start unlocking");
        game.AwaitText("44m");
    }

    [Fact]
    public void WithoutAFreeSlotABoxIsOpenedForGemsOrGivenUp()
    {
        var game = Play(account => AddBoxes(account, "wood", "wood", "wood", "wood"));
        WinOverflowingBox(game);
        game.AwaitText("let it go");
        game.Wait(.5);
        game.Picture("overflow");
        long charged = 0;
        game.player.hardCurrencyEvents.onAmountChanged += delta => charged -= Math.Min(delta, 0);
        game.Click<OverflowSlotLootBoxMenu>(menu => menu.openNowClickRegistrator);
        game.PassReveal();
        Assert.Equal(12, charged);
        Assert.False(game.player.lootBoxExtraSlotModel.isActive);

        game.AwaitGone<MatchResultMenu>();
        WinOverflowingBox(game);
        game.Click<OverflowSlotLootBoxMenu>(menu => menu.closeClickRegistrator);
        game.AwaitGone<OverflowSlotLootBoxMenu>();
        Assert.Null(game.OnServer(account => account.Get<SlotLootBoxes>().state.overflow));
        Assert.Equal(12, charged);
    }

    [Fact]
    public void ABoxThatWaitsForAnotherOpensOnlyForGems()
    {
        var game = PlayUnlocking("wood", "gold", "diamond", "bronze");
        game.Await<MainMenu>();
        Jump(TimeSpan.FromMinutes(5));
        game.OnServer(account => account.Get<SlotLootBoxes>().StartUnlockingLootBox(1));
        game.AwaitText("2h 59m");
        game.Picture("lobby");

        ClickSlot(game, 2);
        game.Await<SlotLootBoxMenu>();
        game.AwaitText("Another box is unlocking");
        game.Picture("waiting");
        Assert.DoesNotContain("Start unlocking", game.texts);
        game.Click("Open now");
        game.Await<PurchaseLackingHardCurrencyMenu>();
        game.PressBack();
        game.Click<SlotLootBoxMenu>(menu => menu.closeClickRegistrator);

        ClickSlot(game, 3);
        game.Click("Open now");
        game.PassReveal();
        Assert.Equal([false, false, false, true], game.Await<MainMenu>().slotLootBoxesWidget.slots.Select(slot => slot.IsEmpty()));
    }

    /// <summary>The click crosses the server's news, or comes in the same frame.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    public void OpenNowAsTheCountdownEndsCostsNothing(int framesLate)
    {
        var game = PlayUnlocking("wood");
        ClickSlot(game, 0);
        var menu = game.Await<SlotLootBoxMenu>();
        var button = ((Orvex.Component)menu.openNowClickRegistrator).rect.worldRect.center;
        game.Do(() => game.engine.pointer.Press(-1, button));
        server.Transact(() =>
        {
            var slots = game.account.Get<SlotLootBoxes>();
            slots.state.slots[0] = slots.state.slots[0]! with { unlockUtc = server.calendar.now };
            slots.CatchUp();
        });
        for (var frame = 0; frame < framesLate; frame++)
            Step();
        game.Do(() => game.engine.pointer.Release(-1, button));
        game.Wait(1);
        Assert.Equal(30, game.player.hardCurrencyModel.amount);

        game.Click(menu.openClickRegistrator);
        game.PassReveal();
    }

    [Fact]
    public void ABoxThatFailsToOpenStaysInItsSlot()
    {
        var game = PlayUnlocking("wood");
        Jump(TimeSpan.FromMinutes(5));
        RefuseNext("ConsumeRewards");
        ClickSlot(game, 0);
        game.Wait(2);
        Assert.False(game.Await<MainMenu>().slotLootBoxesWidget.slots[0].IsEmpty());

        ClickSlot(game, 0);
        game.PassReveal();
        Assert.True(game.Await<MainMenu>().slotLootBoxesWidget.slots[0].IsEmpty());
    }

    [Fact]
    public void AClickBesideTheExtraCardStartsNoAd()
    {
        var game = PlayUnlocking("bronze");
        Jump(TimeSpan.FromDays(1));
        ClickSlot(game, 0);
        SkipToSummary(game);
        var card = game.Await<AppliedGoodsMenu>().extraCueForAdAppliedGoodWidget.rect.worldRect;
        game.Click(card.center with { X = card.min.X - card.width / 4 });
        game.AwaitGone<AppliedGoodsMenu>();
    }

    [Fact]
    public void BothAdsPayAfterARestartThatCameBetween()
    {
        var game = PlayUnlocking("bronze");
        ClickSlot(game, 0);
        game.Click<SlotLootBoxMenu>(menu => menu.skipTimeByAdsClickRegistrator);
        RestartAtEndOfAd();
        game.Until(() => game.player.slotLootBoxesModel.IsUnlocked(0));

        ClickSlot(game, 0);
        SkipToSummary(game);
        var cards = CountCards(game);
        game.Click<AppliedGoodsMenu>(menu => menu.extraCueForAdAppliedGoodWidget.adButtonClickRegistrator);
        RestartAtEndOfAd();
        game.PassReveal();
        Assert.Equal(cards + 3, CountCards(game));
        Assert.Empty(game.player.adCurrencyModel.adRewardsMap);

        void RestartAtEndOfAd()
        {
            game.AwaitText("Claim");
            game.Wait(.5);
            game.Kill().Start().AwaitLogin();
        }
    }

    /// <summary>With these boxes, the first of which unlocks.</summary>
    private Game PlayUnlocking(params string[] keys) => Play(account =>
    {
        AddBoxes(account, keys);
        account.Get<SlotLootBoxes>().StartUnlockingLootBox(0);
    });

    private static void AddBoxes(Account account, params string[] keys) => Array.ForEach(keys, key => account.Get<SlotLootBoxes>().AddSlotLootBox(key, 0));

    private static void ClickSlot(Game game, int index) => game.Click<MainMenu>(menu => menu.slotLootBoxesWidget.slots[index].clickRegistrator);

    private static int CountCards(Game game) => game.OnServer(account => account.Get<Cues>().state.owned.Values.Sum(cue => cue.points));

    private static void SkipToSummary(Game game)
    {
        game.Click("Skip all");
        game.AwaitText("Click to close");
    }

    private static void WinOverflowingBox(Game game)
    {
        game.EnterMatch();
        game.FinishMatch(isWon: true);
        game.Await<MatchResultMenu>();
        game.Wait(10);
        game.Click("Continue");
        game.Await<OverflowSlotLootBoxMenu>();
    }

    public sealed class SilverForEveryWin : Feature, IHears<ClubMatchReckoned>
    {
        public void On(ClubMatchReckoned reckoned) => reckoned.settlement.boxPresetKey = reckoned.settlement.report.isWon ? "silver" : null;
    }
}
