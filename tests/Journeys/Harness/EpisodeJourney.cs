using Client.Ui.AppliedGoods;
using Client.Ui.Pve;

namespace Journeys;

public abstract class EpisodeJourney : Journey
{
    protected const int StartGems = 40;

    /// <summary>At the home of the episodes, which a first visit has welcomed before.</summary>
    protected Game Open(int levelNumber, Action<Account>? prepare = null)
    {
        var game = Play(account =>
        {
            account.Get<Episodes>().PveSetEpisodesProgress($"{levelNumber}");
            account.Get<Episodes>().state.isVisited = true;
            account.Get<LikesEvent>().CatchUp();
            account.Get<TreasureEvent>().CatchUp();
            account.Get<Gems>().Set(StartGems);
            prepare?.Invoke(account);
        });
        game.OpenEpisodes();
        return game;
    }

    protected static void WinOnServer(Account account, int levels)
    {
        for (var won = 0; won < levels; won++)
            account.Get<Episodes>().End(new(won: true, likes: 0));
    }

    /// <summary>The server refuses the first, and nothing may be revealed for that.</summary>
    protected void CollectAtTheSecondTry(Game game, Action click, string request = "CollectReward", Exception? refusal = null)
    {
        RefuseNext(request, refusal);
        click();
        game.Wait(2);
        Assert.Null(game.Find<AppliedGoodsMenu>());
        click();
        game.PassReveal();
    }

    protected static void OpenLevelLobby(Game game)
    {
        game.Click<EpisodeMatchPlayButtonWidget>(button => button.playClickRegistrator);
        game.Await<PveEpisodeMatchLobbyMenu>();
    }

    protected static void PressPlay(Game game) => game.Click<PveEpisodeMatchLobbyMenu>(menu => menu.playClickRegistrator);
}
