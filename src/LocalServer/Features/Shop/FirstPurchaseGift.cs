using Common.GameplayConfigs.Player.Goods;
using Common.GameplayProtocols.Player.FirstIapGift;
using Common.GameplayProtocols.Player.Goods;

namespace LocalServer.Features;

public sealed class FirstPurchaseGift(FirstPurchaseGift.Config config) : Offer<FirstPurchaseGift.State>, IServes<IServer>, IHears<Purchased>
{
    private IClient.IReceiver client => Push<IClient.IReceiver>();

    public override void Fill(Snapshot snapshot) => snapshot.firstIapGift = new()
    {
        activeContext = state.isCollected ? null : new() { reward = economy.Describe(config.gift), isReached = state.isReached }
    };

    public override void CatchUp()
    {
        // a box grows with the club
        if (!state.isCollected && state.clubIndex != highestClubIndex)
            client.SetNewReward(economy.Describe(config.gift, state.clubIndex = highestClubIndex));
        if (state.isReached || Get<Purchases>().state.revenue == 0 || !mayStart)
            return;
        state.isReached = true;
        client.SetReached();
    }

    public void On(Purchased happened) => CatchUp();

    public IAppliedGood[] ApplyConsumedGoods()
    {
        Require(state is { isReached: true, isCollected: false }, "No gift is waiting");
        state.isCollected = true;
        client.Disable();
        return [economy.Grant(config.gift)];
    }

    public sealed class State
    {
        public bool isReached;
        public bool isCollected;
        public int clubIndex;
    }

    [ContentFile("Server/Shop/FirstPurchaseGift")]
    public sealed record Config(IGoodConfig gift);
}
