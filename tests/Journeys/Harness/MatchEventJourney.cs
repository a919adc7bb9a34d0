/*
 * Prepares accounts for the events and leads a game through them. OpenEvents, KnowEvents and
 * HoldPass each include the one before and change an account's state on the server. The other
 * methods drive the client and are meant to follow one another: from the lobby to an event, into
 * the search, through a match ended by cheat, and past its result.
 */
using Client.Ui.AppliedGoods;
using Client.Ui.MainMenu;
using Client.Ui.MatchEntry;
using Client.Ui.WinStreak;
using Common.DataTypes;
using Common.GameplayConfigs.Player.Goods;
using Table = Common.Core.Pool8.UI.MainMenu;

namespace Journeys;

/// <summary>A win streak and a brawl are running when it begins, and both are open to its players.</summary>
public abstract class MatchEventJourney() : TwoPlayerJourney(allowsCheats: true)
{
    protected override bool hasEvents => true;

    /// <summary>Only the win streak's start screen may open unasked.</summary>
    protected static void OpenEvents(Account account)
    {
        // CreateAccount catches up before it calls its prepare action, so the account has to catch
        // up again once its points are 70. The free tokens are set to zero after that, so the zero
        // is what remains.
        account.Get<GeneralProgressRewards>().state.highestPoints = 70;
        account.CatchUp();
        account.Get<BullsEyeFreeTokens>().Set(0);
    }

    protected static void KnowEvents(Account account)
    {
        OpenEvents(account);
        // An account without a run is left as it is, because the assignment is skipped on null.
        account.Get<WinStreak>().state.run?.isWatched = true;
        account.Get<WinStreakTutorial>().Watch();
    }

    protected static void HoldPass(Account account)
    {
        KnowEvents(account);
        account.Get<IapCurrency>().state.keys.Add("brawl_pass");
        account.Get<VipBrawl>().ApplyPurchase();
        // The deck names the booster by its key, so the key granted here and the one set on the
        // next line must be the same.
        account.Get<Economy>().Grant(new CoreParametersBoosterGoodConfig("linen", 5));
        account.Get<Deck>().state.coreParametersBoosterKey = "linen";
    }

    /// <summary>From the lobby.</summary>
    protected static void OpenEvent(Game game, string title)
    {
        game.Click<MainMenu>(menu => menu.eventsLobbyWidget.clickRegistrator);
        game.Await<Client.Ui.Events.EventsMenu>();
        game.Click(title);
    }

    /// <summary>From the event's screen.</summary>
    protected static void StartSearch(Game game)
    {
        game.Click("Play");
        game.Click<EventMatchEntryWidget>(entry => entry.startMatchClickRegistrator);
    }

    protected static void FinishMatch(Game game, bool isWon)
    {
        // The match holder is read without a null check, so the table has to be there first.
        game.Await<Table>();
        game.Do(() => game.lobby.cheatMatchHolderContainer.matchHolder!.ForcedFinishMatch(
            new() { isWin = isWon, matchFinishReason = MatchFinishReason.Default, history = new() { pocketedBalls = 6, attempts = 3 } }));
    }

    /// <summary>Skips the counting, continues, and clicks a new level away.</summary>
    protected static void PassResult(Game game)
    {
        game.Await<EventMatchResultMenu>();
        // Each check presses back at most once and holds only when both screens are gone. A result
        // in transition gets no press unless the new level is showing, so a press isn't spent on a
        // moving screen; the first one skips the counting and a later one continues.
        game.Until(() =>
        {
            if (game.Find<AppliedGoodsMenu>() != null || game.Find<EventMatchResultMenu>() is { inTransition: false })
                game.PressBack();
            return game.Find<AppliedGoodsMenu>() == null && game.Find<EventMatchResultMenu>() == null;
        });
    }

    /// <summary>Once all has come to rest.</summary>
    protected static void Picture(Game game, string name)
    {
        game.Wait(1);
        game.Picture(name);
    }
}
