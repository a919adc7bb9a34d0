/*
 * Tests the store that IapStore uses when the configuration holds test delays, with no purchasing
 * service behind it. A purchase first waits for the store's response, then for the deferral, and
 * Wait moves time through both. Requests and pending purchases live in the preferences on disk, so
 * they survive StartAnew.
 */
using Client.Services.IapStore;
using static Quarn.PurchaseRequest;

namespace Services.Tests.Purchases;

public sealed class TestStoreTests : ServiceTest
{
    private DateTime now => clock.GetUtcNow().UtcDateTime;

    /// <summary>
    /// With a deferral the request ends as ErrorDelayingByStore, yet the purchase still arrives.
    /// For 1 and 1 the request is open at first, is deferred after one second, and the item is
    /// there after two.
    /// </summary>
    [Theory]
    [InlineData(0, 0, ResultType.Success, ResultType.Success)]
    [InlineData(2, 0, ResultType.Undefined, ResultType.Success)]
    [InlineData(0, 2, ResultType.ErrorDelayingByStore, ResultType.ErrorDelayingByStore)]
    [InlineData(1, 1, ResultType.Undefined, ResultType.ErrorDelayingByStore)]
    public void APurchaseCompletesAfterBothDelays(int response, int deferral, ResultType atOnce, ResultType inTheEnd)
    {
        var store = Open(response, deferral);

        var request = store.Purchase("gems");
        Assert.Equal(atOnce, request.resultType);
        // In whole frames this is 1.9375 seconds, just short of the 2 seconds that the delays add
        // up to; the next wait goes on to 2.5625.
        Wait(1.9);
        Assert.Equal(response + deferral == 0, store.GetFirstPendingIapForConfirmation(now) != null);
        Wait(.6);

        Assert.Equal(inTheEnd, request.resultType);
        Assert.NotNull(store.GetFirstPendingIapForConfirmation(now)?.transactionId);
    }

    [Fact]
    public void AWaitingPurchaseOutlivesTheRunAndCannotBeBoughtAgain()
    {
        Open(0, deferral: 60).Purchase("gems");

        // Drops the engine and the processor, so what the new store knows of the purchase can come
        // just from the disk.
        StartAnew();
        var store = Open(0, deferral: 60);
        Assert.True(store.IsIapPurchaseRequested("gems"));
        Assert.Equal(ResultType.ErrorPreviousRequestWaitToBeProcessed, store.Purchase("gems").resultType);
        Wait(61);

        Assert.Equal("gems", store.GetFirstPendingIapForConfirmation(now)?.id);
    }

    [Fact]
    public void OnlyASuppressionThatHasRunOutCanBeReplaced()
    {
        var store = Open(0, 0);
        store.Purchase("gems");
        store.SuppressPendingIapForConfirmation("gems", now.AddMinutes(10));
        Assert.Throws<Exception>(() => store.SuppressPendingIapForConfirmation("gems", now.AddMinutes(20)));

        // The clock has not moved since the refusal above. Asking for minute 10, when the
        // suppression has run out, is what makes room for a new one.
        Assert.NotNull(store.GetFirstPendingIapForConfirmation(now.AddMinutes(10)));
        store.SuppressPendingIapForConfirmation("gems", now.AddMinutes(20));

        Assert.Null(store.GetFirstPendingIapForConfirmation(now.AddMinutes(19)));
    }

    private IapStore Open(int response, int deferral)
    {
        var delays = new Config.TestStore { storeResponseDelay = TimeSpan.FromSeconds(response), deferredDelay = TimeSpan.FromSeconds(deferral) };
        var store = new IapStore(new() { testStore = delays }, purchasing: null!, disk.ReadPreferences());
        // The test store sells ids that were not declared, so gems can be bought although the list
        // is empty.
        store.Initialize([]);
        return store;
    }
}
