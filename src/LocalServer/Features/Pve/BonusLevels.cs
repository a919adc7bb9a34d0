/*
 * Offers and runs the bonus levels that follow some of the episodes. Two counters over
 * config.afterEpisodes carry the state: earned tells how far the offers have come, played how many
 * levels are behind the player, and a level is open while played is the smaller. OfferAfter opens
 * a level, RequestMatch starts it, and WriteMatchResult closes it and pushes the new progress. A
 * result is accepted only after a request.
 */
using Common.GameplayConfigs.Player.Goods;
using Common.GameplayProtocols.Player.Pve.BonusLevelsProgress;
using Lobby = Common.GameplayProtocols.Player.Pve.BonusLevelMatchLobby;
using Match = Common.GameplayProtocols.Player.Pve.BonusLevelMatch;

namespace LocalServer.Features;

/// <summary>A free prize after some of the episodes, which stands before the next level until it is taken or passed.</summary>
public sealed class BonusLevels(BonusLevels.Config config) : Feature<BonusLevels.State>, IServes<Lobby.IServer>, IServes<Match.IServer>
{
    public bool isOffered => state.played < state.earned;

    private IClient.IReceiver client => Push<IClient.IReceiver>();
    private Match.IClient.IReceiver match => Push<Match.IClient.IReceiver>();
    /// <summary>
    /// Reads afterEpisodes at played, which is out of range once all are played, so areAllPlayed
    /// has to be ruled out first.
    /// </summary>
    private ServerContext.ActiveState next => new() { currentLevelIndex = state.played, currentLevelContext = new() { episodeKey = config.afterEpisodes[state.played] } };
    private bool areAllPlayed => state.played == config.afterEpisodes.Length;

    /// <summary>
    /// A match that was running before the login can't report its result any more. Its level stays
    /// on offer, since played hasn't moved.
    /// </summary>
    public override void OnLogin() => state.isRunning = false;

    /// <summary>
    /// The next level is also shown before it is earned: with three levels and both counters at 1,
    /// the client gets index 1, though nothing is on offer.
    /// </summary>
    public override void Fill(Snapshot snapshot) => snapshot.pveBonusLevelsProgress = new()
    {
        state = state.earned == 0 ? new ServerContext.UnavailableState() : areAllPlayed ? new ServerContext.NoMoreLevelsState() : next
    };

    public void RequestMatch(Lobby.MatchRequest matchRequest)
    {
        if (!isOffered || matchRequest.bonusLevelIndex != state.played)
            throw new Lobby.LevelNotOfferedException();
        state.isRunning = true;
        match.StartMatch(new() { bonusLevelIndex = state.played, boosters = [] });
    }

    public void WriteMatchResult(bool won)
    {
        Require(state.isRunning, "No bonus level is being played");
        state.isRunning = false;
        // Moves on after a loss too, so there is one try for each level. It has to come before
        // areAllPlayed and next are read below.
        state.played++;
        match.FinishMatch(won);
        if (won)
            Get<Economy>().Grant(config.prize);
        if (areAllPlayed)
            client.NoMoreLevels(new());
        else
            client.UpdateProgress(next);
        Get<Episodes>().PushMatchType();
    }

    internal void OfferAfter(string episodeKey)
    {
        // An episode without a bonus level gives -1 + 1 = 0 and returns at the test below. With
        // levels after A, B and C, finishing C gives 3, and played becomes 2.
        var earned = Array.IndexOf(config.afterEpisodes, episodeKey) + 1;
        if (earned <= state.earned)
            return;
        // one that a cheat has led past is gone
        (state.earned, state.played) = (earned, earned - 1);
        client.Activate(next);
    }

    public sealed class State
    {
        public int earned;
        public int played;
        public bool isRunning;
    }

    [ContentFile("Server/Pve/BonusLevels")]
    public sealed record Config(string[] afterEpisodes, IGoodConfig prize) : IChecked
    {
        public void Check(Content content) => Content.Require(afterEpisodes.All(content.Get<Episodes.Config>().episodes.ContainsKey));
    }
}
