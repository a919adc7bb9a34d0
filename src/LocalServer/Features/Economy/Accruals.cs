/*
 * Keeps gifts in the mailbox under their ids, each with a message, goods and an expiry. Send wraps
 * a gift with the current time and the player's highest open club, stores it and pushes it to the
 * client. The overrides hand the base class the stored letters, the pushes, the expiry and the
 * club, which it needs to handle them. A new state already holds the welcome gift.
 */
using Common.GameplayConfigs.Player.Goods;
using Common.GameplayProtocols.Player.GoodAccruals;

namespace LocalServer.Features;

/// <summary>Gifts that wait in the mailbox until they expire. Every account begins with one.</summary>
public sealed class Accruals(Accruals.Gift welcome) : GiftLetters<Accruals.State, Accruals.Accrual>, IServes<IServer>
{
    protected override Dictionary<string, Accrual> letters => state.accruals;
    protected override Pushes pushes => new(client.SetWatched, client.SetConsumed, client.Remove);

    private IClient.IReceiver client => Push<IClient.IReceiver>();

    public override void Fill(Snapshot snapshot) =>
        snapshot.goodAccruals = new() { goodAccruals = state.accruals.ToDictionary(accrual => accrual.Key, accrual => Describe(accrual.Value)) };

    public void Send(Gift gift)
    {
        // The counter is stored and only rises, so an id isn't used again after its gift is
        // removed. The first is gift_1.
        var id = $"gift_{++state.sentCount}";
        state.accruals[id] = Wrap(gift);
        client.Add(id, Describe(state.accruals[id]));
    }

    [Command("puts a gift into the mailbox")]
    public void SendGift(long chips, long gems, Words message)
    {
        // One of the two may be zero: 500 chips and 0 gems make a gift with a single good, as the
        // null is filtered out below.
        Require(chips >= 0 && gems >= 0 && (chips > 0 || gems > 0), "A gift needs chips or gems");
        IGoodConfig?[] goods = [chips > 0 ? new SoftCurrencyGoodConfig(chips) : null, gems > 0 ? new HardCurrencyGoodConfig(gems) : null];
        // Gifts sent by command are kept as long as the welcome gift.
        Send(new Gift(message.text, [.. goods.OfType<IGoodConfig>()], welcome.keptFor));
    }

    public void Watch(string accrualId) => SetWatched(accrualId);

    /// <summary>
    /// Wrapped when the state is made, so the welcome gift's time runs from then and not from when
    /// it is first seen.
    /// </summary>
    protected override State Create() => new() { accruals = { ["welcome"] = Wrap(welcome) } };

    protected override DateTime GetExpirationUtc(Accrual accrual) => accrual.expirationUtc;

    protected override int GetClubIndex(Accrual accrual) => accrual.clubIndex;

    protected override Exception CreateNotFound() => new Wire.RequestRefusedException("There is no such gift");

    /// <summary>
    /// The club is fixed at sending, so clubs opened later don't change the gift. Kept for 7 days,
    /// a gift sent on the 10th expires on the 17th.
    /// </summary>
    private Accrual Wrap(Gift gift) => new(gift.message, gift.goods, now, now + gift.keptFor, Get<Clubs>().maxUnlockedClubIndex);

    private ServerContext.GoodAccrual Describe(Accrual accrual) => new()
    {
        creationUtc = accrual.creationUtc,
        expirationUtc = accrual.expirationUtc,
        message = accrual.message,
        consumed = accrual.isConsumed,
        watched = accrual.isWatched,
        goods = Get<Economy>().Describe(accrual.goods, accrual.clubIndex)
    };

    [ContentFile("Server/WelcomeGift")]
    public sealed record Gift(string message, IGoodConfig[] goods, TimeSpan keptFor);

    /// <param name="clubIndex">Of the boxes among the goods, as no push could change the promise.</param>
    public sealed record Accrual(string message, IGoodConfig[] goods, DateTime creationUtc, DateTime expirationUtc, int clubIndex = 0) : GiftLetter(goods);

    public sealed class State
    {
        public Dictionary<string, Accrual> accruals = [];
        /// <summary>
        /// The welcome gift isn't counted.
        /// </summary>
        public int sentCount;
    }
}
