/*
 * Tests that analytics events are held back until the SDK's dependency check has ended, and what
 * becomes of them then. The test class is the SDK: _check stays open until a test completes it,
 * and LogEvent writes each event as text into _events. After a good check the queue is logged in
 * order and the token is requested; after a bad one the events are dropped.
 */
using System.Runtime.CompilerServices;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Pushmetry;
using QuarnMobile.Pushmetry.Analytics;
using Schema = Client.Services.Pushmetry.Analytics.Schema;

namespace Services.Tests.Pushmetry;

public sealed class PushmetryTests : ServiceTest, IPushmetrySdk
{
    private readonly AsyncOperation<bool> _check = new();
    private readonly List<string> _events = [];
    private readonly PushmetryManager _manager;

    /// <summary>
    /// Field initializers run before any constructor body, so _check and _events exist when
    /// Initialize calls back into this object.
    /// </summary>
    public PushmetryTests() => _manager = PushmetryManager.Initialize(this);

    [Fact]
    public void EventsWaitForTheCheckAndAFaultyOneEndsAllLogging()
    {
        _manager.analyticsSender.Push(Schema.CreateIapPurchasesTotalAmountEvent(5));
        _manager.analyticsSender.Push(Schema.CreateEarnVirtualCurrencyEvent("gems", 3));
        // A parameter without a value makes this event throw when it is logged, not when it is
        // pushed.
        _manager.analyticsSender.Push(new CustomEventFactory("faulty", new CustomParameter("no value")));
        Wait(2);
        Assert.Empty(_events);

        _check.SetResult(true);
        Wait(1);
        // Pushed after the faulty event has failed. It is missing from the expected list, which
        // shows that one failure stops all later logging.
        _manager.analyticsSender.Push(Schema.CreateAdViewedEvent(1));
        Wait(2);

        Assert.Equal(["spend_5_usd", "EarnVirtualCurrency VirtualCurrencyName=gems Value=3"], _events);
        // The failure is kept for the game to read instead of being thrown at the sender.
        Assert.IsType<ArgumentOutOfRangeException>(Assert.Single(_manager.errorsRepository.consumer.Consume()).exception);
        Assert.Equal("token", _manager.cloudMessengerModel.token);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void AfterABadCheckNothingIsAskedOrKept(bool throws)
    {
        if (throws)
            _check.SetException(new IOException());
        else
            _check.SetResult(false);
        Wait(1);

        var pushed = Push();
        Wait(2);
        GC.Collect();

        // A sender that still queued events after a bad check would keep the factory alive.
        Assert.False(pushed.IsAlive);
        Assert.Empty(_events);
        Assert.False(_manager.cloudMessengerModel.tokenReceived);
        // A check that answers false is no error; one that throws leaves its exception in the
        // repository.
        Assert.Equal(throws ? [typeof(IOException)] : [], _manager.errorsRepository.consumer.Consume().Select(error => error.exception.GetType()));
    }

    IAsyncOperation<bool> IPushmetrySdk.CheckAndFixDependencies() => _check;

    IAsyncOperation<string> IPushmetrySdk.RequestToken() => Operations.Of(() => "token");

    void IPushmetrySdk.EnableAnalyticsCollection() { }

    void IPushmetrySdk.LogEvent(string name, Parameter[] parameters) =>
        _events.Add(name + string.Concat(parameters.Select(parameter => $" {parameter.name}={parameter.value}")));

    string IPredefinedNames.GetName(BuiltInEventFactory.Name name) => $"{name}";

    string IPredefinedNames.GetName(BuiltInParameter.Name name) => $"{name}";

    /// <summary>
    /// Inlined, the factory could stay referenced from the calling test's frame and outlive the
    /// collection there.
    /// </summary>
    [MethodImpl(MethodImplOptions.NoInlining)]
    private WeakReference Push()
    {
        var factory = Schema.CreateAdViewedEvent(1);
        _manager.analyticsSender.Push(factory);
        return new WeakReference(factory);
    }
}
