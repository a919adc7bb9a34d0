using Common.GameplayConfigs.Player.Goods;
using Common.GameplayProtocols.Player.FinishedSeasons;
using Common.GameplayProtocols.Player.Goods;

namespace LocalServer.Features;

/// <summary>What the player earned in a season and left uncollected waits in a letter.</summary>
public sealed class FinishedSeasons(SeasonsConfig config) : Feature<Dictionary<string, FinishedSeasons.Letter>>, IServes<IServer>
{
    private IClient.IReceiver client => Push<IClient.IReceiver>();

    public override void Fill(Snapshot snapshot) => snapshot.finishedSeasons = new() { finishedSeasons = state.ToDictionary(letter => letter.Key, letter => Describe(letter.Value)) };

    public override void CatchUp()
    {
        foreach (var (key, _) in state.Where(letter => letter.Value.finishUtc + config.letterLife <= now).ToList())
            Remove(key);
    }

    public void SetWatched(string seasonKey)
    {
        Find(seasonKey).isWatched = true;
        client.SetWatched(seasonKey);
    }

    public IAppliedGood[] Consume(string seasonKey)
    {
        var letter = Find(seasonKey);
        Require(!letter.isConsumed);
        letter.isConsumed = true;
        var applied = Get<Economy>().Grant(letter.goods, letter.clubIndex);
        client.SetConsumed(seasonKey);
        return applied;
    }

    internal void Add(string seasonKey, DateTime finishUtc, bool hadPass, IGoodConfig[] goods)
    {
        if (finishUtc + config.letterLife <= now)
            return;
        Remove(seasonKey);
        client.Add(seasonKey, Describe(state[seasonKey] = new(finishUtc, hadPass, goods, Get<Clubs>().maxUnlockedClubIndex)));
    }

    private void Remove(string seasonKey)
    {
        if (state.Remove(seasonKey))
            client.Remove(seasonKey);
    }

    private Letter Find(string seasonKey) => state.GetValueOrDefault(seasonKey) ?? throw new SeasonExpiredException();

    private ServerContext.FinishedSeason Describe(Letter letter) => new()
    {
        finishUtc = letter.finishUtc,
        expirationUtc = letter.finishUtc + config.letterLife,
        isPassActive = letter.hadPass,
        goods = Get<Economy>().Describe(letter.goods, letter.clubIndex),
        isWatched = letter.isWatched,
        isConsumed = letter.isConsumed
    };

    public sealed record Letter(DateTime finishUtc, bool hadPass, IGoodConfig[] goods, int clubIndex)
    {
        public bool isWatched;
        public bool isConsumed;
    }
}
