using Common.GameplayConfigs.Player.Goods;
using Common.GameplayProtocols.Player.GoodAccruals;
using Common.GameplayProtocols.Player.Goods;

namespace LocalServer.Features;

/// <summary>Gifts that wait in the mailbox until they expire. Every account begins with one.</summary>
public sealed class Accruals(Accruals.Gift welcome) : Feature<Accruals.State>, IServes<IServer>
{
    private IClient.IReceiver client => Push<IClient.IReceiver>();

    public override void Fill(Snapshot snapshot) =>
        snapshot.goodAccruals = new() { goodAccruals = state.accruals.ToDictionary(accrual => accrual.Key, accrual => Describe(accrual.Value)) };

    public override void CatchUp()
    {
        foreach (var (id, _) in state.accruals.Where(accrual => accrual.Value.expirationUtc <= now).ToList())
        {
            state.accruals.Remove(id);
            client.Remove(id);
        }
    }

    public void Send(Gift gift)
    {
        var id = $"gift_{++state.sentCount}";
        state.accruals[id] = Wrap(gift);
        client.Add(id, Describe(state.accruals[id]));
    }

    [Command("puts a gift into the mailbox")]
    public void SendGift(long chips, long gems, Words message)
    {
        Require(chips >= 0 && gems >= 0 && (chips > 0 || gems > 0), "A gift needs chips or gems");
        IGoodConfig?[] goods = [chips > 0 ? new SoftCurrencyGoodConfig(chips) : null, gems > 0 ? new HardCurrencyGoodConfig(gems) : null];
        Send(new Gift(message.text, [.. goods.OfType<IGoodConfig>()], welcome.keptFor));
    }

    public void Watch(string accrualId)
    {
        Find(accrualId).isWatched = true;
        client.SetWatched(accrualId);
    }

    public IAppliedGood[] Consume(string accrualId)
    {
        var accrual = Find(accrualId);
        Require(!accrual.isConsumed);
        accrual.isConsumed = true;
        var applied = Get<Economy>().Grant(accrual.goods);
        client.SetConsumed(accrualId);
        return applied;
    }

    protected override State Create() => new() { accruals = { ["welcome"] = Wrap(welcome) } };

    private Accrual Wrap(Gift gift) => new(gift.message, gift.goods, now, now + gift.keptFor);

    private Accrual Find(string accrualId)
    {
        Require(state.accruals.TryGetValue(accrualId, out var accrual), "There is no such gift");
        return accrual;
    }

    private ServerContext.GoodAccrual Describe(Accrual accrual) => new()
    {
        creationUtc = accrual.creationUtc,
        expirationUtc = accrual.expirationUtc,
        message = accrual.message,
        consumed = accrual.isConsumed,
        watched = accrual.isWatched,
        goods = Get<Economy>().Describe(accrual.goods)
    };

    [ContentFile("Server/WelcomeGift")]
    public sealed record Gift(string message, IGoodConfig[] goods, TimeSpan keptFor);

    public sealed record Accrual(string message, IGoodConfig[] goods, DateTime creationUtc, DateTime expirationUtc)
    {
        public bool isWatched;
        public bool isConsumed;
    }

    public sealed class State
    {
        public Dictionary<string, Accrual> accruals = [];
        public int sentCount;
    }
}
