/*
 * Keeps the unclaimed goods of finished win streaks as letters, with the player's state being the
 * dictionary of letters by id. Add stores a letter and announces it. The watching, consuming and
 * removing lie in the base class, which learns from the overrides here where the letters are, when
 * each expires, which club it belongs to and what to throw when one isn't found.
 */
using Common.GameplayConfigs.Player.Goods;
using Common.GameplayProtocols.Player.FinishedWinStreaks;

namespace LocalServer.Features;

/// <summary>What a run has unlocked and the player has left lying waits in a letter.</summary>
public sealed class FinishedWinStreaks(WinStreak.Config config) : GiftLetters<Dictionary<string, FinishedWinStreaks.Letter>, FinishedWinStreaks.Letter>, IServes<IServer>
{
    protected override Dictionary<string, Letter> letters => state;
    protected override Pushes pushes => new(client.SetWatched, client.SetConsumed, client.Remove);

    private IClient.IReceiver client => Push<IClient.IReceiver>();

    public override void Fill(Snapshot snapshot) => snapshot.finishedWinStreaks = new() { finishedWinStreaks = [.. state.Keys.Select(Describe)] };

    internal void Add(Letter letter)
    {
        // Stored before it is announced, because Describe looks the letter up by its id.
        var id = DrawId();
        state[id] = letter;
        client.Add(Describe(id));
    }

    /// <summary>
    /// Worked out on each call and not stored, so a change of letterLife also moves the expiry of
    /// letters already waiting.
    /// </summary>
    protected override DateTime GetExpirationUtc(Letter letter) => letter.finishUtc + config.letterLife;

    protected override int GetClubIndex(Letter letter) => letter.clubIndex;

    protected override Exception CreateNotFound() => new WinStreakExpiredException();

    private ServerContext.FinishedWinStreak Describe(string id)
    {
        var letter = state[id];
        return new()
        {
            winStreakId = id,
            winStreakKey = letter.theme,
            finishUtc = letter.finishUtc,
            expirationUtc = GetExpirationUtc(letter),
            goods = Get<Economy>().Describe(letter.goods, letter.clubIndex),
            isWatched = letter.isWatched,
            isConsumed = letter.isConsumed
        };
    }

    /// <param name="finishUtc">As the player knows it: after an absence that is the return, so that no letter expires unseen.</param>
    public sealed record Letter(string theme, DateTime finishUtc, IGoodConfig[] goods, int clubIndex) : GiftLetter(goods);
}
