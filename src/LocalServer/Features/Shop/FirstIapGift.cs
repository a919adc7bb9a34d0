using Common.GameplayConfigs.Player.Goods;
using Common.GameplayProtocols.Player.FirstIapGift;
using Common.GameplayProtocols.Player.Goods;
using QuarnMobile.Serialization;

namespace LocalServer.Features;

[StoredAs("FirstPurchaseGift")]
public sealed class FirstIapGift(FirstIapGift.Config config) : Offer<FirstIapGift.State>, IServes<IServer>, IHears<Purchased>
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
        if (state.isReached || Get<IapCurrency>().state.revenue == 0)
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

    [ContentFile("Server/Shop/FirstIapGift")]
    public sealed record Config(IGoodConfig gift);
}
