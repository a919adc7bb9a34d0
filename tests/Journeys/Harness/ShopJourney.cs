/*
 * Prepares accounts for journeys through the shop, and goes in and out of it. HavePlayed and
 * SeeAllOffers write to the account's state directly, while OpenShop and LeaveShop work through
 * the game's screens and wait for menu transitions to end.
 */
using Client.Ui.MainMenu;
using Client.Ui.ShopMenu;

namespace Journeys;

/// <summary>The journeys begin on a Wednesday: the booster offer may run, the timed ones don't.</summary>
public abstract class ShopJourney : Journey
{
    protected override bool makesOffers => true;

    protected static void HavePlayed(Account account, int matches)
    {
        account.Get<ClubMatches>().state.matchesFinished = matches;
        // Comes after the count is set, so that the account catches up with the new number.
        account.CatchUp();
    }

    /// <summary>So that nothing pops up at the login.</summary>
    protected static void SeeAllOffers(Account account)
    {
        // Goes first, so that the marks below are set on the offers as they stand after it.
        account.CatchUp();
        account.Get<StarterPack>().SetWatched();
        account.Get<HardOffer>().SetWatched();
        account.Get<BankruptcyOffer>().SetShown();
        foreach (var run in account.Get<ProgressionOffers>().state.Values)
            run.isWatched = true;
        foreach (var run in account.Get<BoosterOffers>().state.Values.Concat(account.Get<TimeOffers>().state.Values))
            run.isWatched = true;
        account.Get<OffersToShow>().state.lastUtc = account.server.calendar.now;
    }

    protected static ShopMenu OpenShop(Game game, string tab)
    {
        game.Click<MainMenu>(menu => menu.shopClickRegistrator);
        var shop = game.Await<ShopMenu>(menu => !menu.inTransition);
        game.Click(tab);
        game.Wait(.5);
        return shop;
    }

    protected static void LeaveShop(Game game)
    {
        game.Await<ShopMenu>(menu => !menu.inTransition);
        game.Wait(.5);
        game.PressBack();
        game.AwaitGone<ShopMenu>();
    }
}
