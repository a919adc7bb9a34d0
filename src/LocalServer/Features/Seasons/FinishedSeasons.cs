using Common.GameplayConfigs.Player.Goods;
using Common.GameplayProtocols.Player.FinishedSeasons;

namespace LocalServer.Features;

/// <summary>What the player earned in a season and left uncollected waits in a letter.</summary>
public sealed class FinishedSeasons(SeasonsConfig config) : GiftLetters<Dictionary<string, FinishedSeasons.Letter>, FinishedSeasons.Letter>, IServes<IServer>
{
    protected override Dictionary<string, Letter> letters => state;
    protected override Pushes pushes => new(client.SetWatched, client.SetConsumed, client.Remove);

    private IClient.IReceiver client => Push<IClient.IReceiver>();

    public override void Fill(Snapshot snapshot) =>
        snapshot.finishedSeasons = new() { finishedSeasons = state.ToDictionary(letter => letter.Key, letter => Describe(letter.Value)) };

    internal void Add(string seasonKey, bool hadPass, IGoodConfig[] goods)
    {
        // after a long absence the last letter of that name is still there
        if (state.GetValueOrDefault(seasonKey) is { isConsumed: false } left)
            goods = [.. left.goods, .. goods];
        Remove(seasonKey);
        client.Add(seasonKey, Describe(state[seasonKey] = new(now, hadPass, goods, Get<Clubs>().maxUnlockedClubIndex)));
    }

    protected override DateTime GetExpirationUtc(Letter letter) => letter.finishUtc + config.letterLife;

    protected override int GetClubIndex(Letter letter) => letter.clubIndex;

    protected override Exception CreateNotFound() => new SeasonExpiredException();

    private ServerContext.FinishedSeason Describe(Letter letter) => new()
    {
        finishUtc = letter.finishUtc,
        expirationUtc = GetExpirationUtc(letter),
        isPassActive = letter.hadPass,
        goods = Get<Economy>().Describe(letter.goods, letter.clubIndex),
        isWatched = letter.isWatched,
        isConsumed = letter.isConsumed
    };

    /// <param name="finishUtc">As the player knows it: after an absence that is the return, so that no letter expires unseen.</param>
    public sealed record Letter(DateTime finishUtc, bool hadPass, IGoodConfig[] goods, int clubIndex) : GiftLetter(goods);
}
