namespace LocalServer.Features;

// Each push is one more than the last: the client reports a milestone whenever it hears its number.

public sealed class AdViewsCounter : Feature<Wire.AdViewsCounter.ServerContext>, IHears<AdWatched>
{
    public override void Fill(Snapshot snapshot) => snapshot.adViewsCounter = state;

    public void On(AdWatched happened) => Push<Wire.AdViewsCounter.IClient.IReceiver>().AdRewardedChanged(++state.adRewardedCount);
}

public sealed class IapPurchasesCounter : Feature<Wire.IapPurchasesCounter.ServerContext>, IHears<Purchased>
{
    public override void Fill(Snapshot snapshot) => snapshot.iapPurchasesCounter = state;

    public void On(Purchased happened) => Push<Wire.IapPurchasesCounter.IClient.IReceiver>().IapPurchasesCounterChanged(++state.iapPurchasesCount);
}
