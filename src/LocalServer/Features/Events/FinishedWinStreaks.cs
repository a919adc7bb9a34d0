using Common.GameplayConfigs.Player.Goods;
using Common.GameplayProtocols.Player.FinishedWinStreaks;
using Common.GameplayProtocols.Player.Goods;

namespace LocalServer.Features;

/// <summary>What a run has unlocked and the player has left lying waits in a letter.</summary>
public sealed class FinishedWinStreaks(WinStreak.Config config) : Feature<Dictionary<string, FinishedWinStreaks.Letter>>, IServes<IServer>
{
    private IClient.IReceiver client => Push<IClient.IReceiver>();

    public override void Fill(Snapshot snapshot) => snapshot.finishedWinStreaks = new() { finishedWinStreaks = [.. state.Keys.Select(Describe)] };

    public override void CatchUp()
    {
        foreach (var id in state.Keys.Where(id => IsExpired(state[id])).ToList())
        {
            state.Remove(id);
            client.Remove(id);
        }
    }

    public void SetWatched(string winStreakId)
    {
        Find(winStreakId).isWatched = true;
        client.SetWatched(winStreakId);
    }

    public IAppliedGood[] Consume(string winStreakId)
    {
        var letter = Find(winStreakId);
        Require(!letter.isConsumed, "The rewards have been taken");
        letter.isConsumed = true;
        client.SetConsumed(winStreakId);
        return Get<Economy>().Grant(letter.goods, letter.clubIndex);
    }

    internal void Add(Letter letter)
    {
        if (IsExpired(letter))
            return;
        var id = random.GetHexString(16, lowercase: true);
        state[id] = letter;
        client.Add(Describe(id));
    }

    private bool IsExpired(Letter letter) => letter.finishUtc + config.letterLife <= now;

    private Letter Find(string id) => state.GetValueOrDefault(id) ?? throw new WinStreakExpiredException();

    private ServerContext.FinishedWinStreak Describe(string id)
    {
        var letter = state[id];
        return new()
        {
            winStreakId = id,
            winStreakKey = letter.theme,
            finishUtc = letter.finishUtc,
            expirationUtc = letter.finishUtc + config.letterLife,
            goods = Get<Economy>().Describe(letter.goods, letter.clubIndex),
            isWatched = letter.isWatched,
            isConsumed = letter.isConsumed
        };
    }

    public sealed record Letter(string theme, DateTime finishUtc, IGoodConfig[] goods, int clubIndex)
    {
        public bool isWatched;
        public bool isConsumed;
    }
}
