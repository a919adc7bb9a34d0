/*
 * Runs the rewarded ads service against a scripted SDK, with Wait moving the time. Show brings the
 * service to a loaded ad, starts a show and speaks the first callbacks; the test then lets time
 * pass, speaks the rest and looks at the show's outcome, the stored reward tokens, the reported
 * events and the kept errors. Build makes the service and is called by the constructor, and again
 * by the test that restarts the game on the same disk.
 */
using Client.Services.AdMerra.PersistentStorage;
using QuarnMobile.AdMerra;
using QuarnMobile.AdMerra.RewardedAd;
using QuarnMobile.AdMerra.RewardedAd.Analytics;
using QuarnMobile.AsyncOperation;
using QuarnMobile.PlatformOrvex;
using Ads = Client.Services.AdMerra.AdMerra;
using Attribution = QuarnMobile.TrackWell.TrackWell;

namespace Services.Tests.AdMerra;

public sealed class AdsTests : ServiceTest
{
    /// <summary>
    /// Build sets these three and replaces them together, so nothing may hold on to them across a
    /// restart.
    /// </summary>
    private ScriptedAds _sdk = null!;
    private Attribution _attribution = null!;
    private Ads _ads = null!;

    public AdsTests() => Build();

    /// <summary>
    /// The rows with 9.9 and 10 seconds stand on either side of the limit between closing too early
    /// and waiting in vain for a reward. A reward that comes before the display, or for another
    /// placement, still leaves a token although the show fails; one for another ad unit leaves
    /// none.
    /// </summary>
    [Theory]
    [InlineData("displayed, rewarded", 1, "hidden", null, 1)]
    [InlineData("displayed", 9.9, "hidden", typeof(AdClosedTooEarlyException), 0)]
    [InlineData("displayed", 10, "hidden", typeof(RewardWaitingTimeoutException), 0)]
    [InlineData("rewarded, displayed", 1, "hidden", typeof(AdClosedTooEarlyException), 1)]
    [InlineData("displayed, rewarded elsewhere", 1, "hidden", typeof(AdClosedTooEarlyException), 1)]
    [InlineData("displayed, foreign", 1, "hidden", typeof(AdClosedTooEarlyException), 0)]
    [InlineData("foreign", 1, "undisplayable", typeof(AdDisplayFailedException), 0)]
    public void AShowEndsByWhatTheServiceSaid(string first, double seconds, string last, Type? failure, int storedTokens)
    {
        var show = Show(first);
        Wait(seconds - .06);
        _sdk.Say(last);
        // Long enough to outlast the wait for a late reward, which is still going on 4.5 seconds
        // after the ad is hidden.
        Wait(6);

        Assert.True(show.isFinished);
        Assert.Equal(failure, show.exception?.GetType());
        Assert.Equal(storedTokens, _ads.rewardsStorage.rewardTokens.Count);
        // One load follows the initialization and one prepares the next ad, however the show
        // ended.
        Assert.Equal(2, _sdk.loadsCount);
        // A failed show is told through its own result and must not appear among the service's
        // errors as well.
        Assert.Empty(_ads.errorsRepository.consumer.Consume());
    }

    [Fact]
    public void TheRewardOfAWatchedAdMayComeLate()
    {
        var show = Show("displayed");
        Wait(10);
        // The next ad is already loaded here, so what forbids a new show below is the one still
        // waiting for its reward.
        _sdk.Say("hidden, loaded");
        Wait(4.5);
        Assert.False(_ads.rewardedAdUnit.model.canShow);
        _sdk.Say("rewarded");
        Wait(.1);

        // The show's result is the token's key in the storage, and the placement is its value.
        Assert.Equal(ScriptedAds.Placement, _ads.rewardsStorage.rewardTokens[show.result]);
        Assert.Equal(["ads_show_started", "ad_reward_token_received", "ads_show_finished"], reported.Select(sent => sent.name));
        Assert.True(_ads.rewardedAdUnit.model.canShow);
    }

    [Theory]
    [InlineData("hidden", typeof(WrongWindowStateException))]
    [InlineData("displayed elsewhere", typeof(WrongPlacementId))]
    public void ACallbackOutOfOrderIsKeptAsAnErrorAndChangesNothing(string callback, Type error)
    {
        // The wrong callback comes first and a proper run follows; the show can only succeed if
        // the wrong one left its state alone.
        var show = Show($"{callback}, displayed, rewarded, hidden");
        Wait(.1);

        Assert.NotNull(show.result);
        Assert.IsType(error, Assert.Single(_ads.errorsRepository.consumer.Consume()).exception);
    }

    [Fact]
    public void LikeFailuresToLoadAreReportedOnceAndRetriedEverMoreSlowly()
    {
        _ads.initializer.Initialize("player", userIsAgeRestricted: false);

        // The pause doubles from 2 seconds up to 64 and stays there. A different error starts
        // again at 2.
        Assert.Equal([2, 4, 8, 16, 32, 64, 64], Enumerable.Repeat("NoFill", 7).Select(MeasureRetry));
        Assert.Equal(2, MeasureRetry("NoNetwork"));
        // Eight failures give two reports, one for each run of the same error.
        Assert.Equal(["NoFill", "NoNetwork"], reported.Select(sent => sent.parametersPairs["error_type"]));

        int MeasureRetry(string error)
        {
            _sdk.Say($"unloadable {error}");
            var seconds = 0;
            // Counts whole seconds until the service asks for another load; the limit of 100 ends
            // the loop if it never does.
            for (var loads = _sdk.loadsCount; loads == _sdk.loadsCount && seconds < 100; seconds++)
                Wait(1);
            return seconds;
        }
    }

    [Fact]
    public void TheServiceHearsNothingOfAChild()
    {
        Assert.True(_ads.initializer.Initialize("child", userIsAgeRestricted: true).isFinished);

        // Initialization finishes, yet neither the user id nor a request for an ad has reached the
        // SDK.
        Assert.Equal((null, 0), (_sdk.userId, _sdk.loadsCount));
        Assert.Equal("Ads showing isn't allowed", Assert.Throws<Exception>(() => _ads.rewardedAdUnit.controller.ShowAd("shop")).Message);
    }

    [Fact]
    public void RecordsOfAKilledRunKeepTheirTimeAndMessageAndRevenueWaitsForAttribution()
    {
        _ads.Deinitialize();
        var then = clock.GetUtcNow().UtcDateTime;
        Show("paid, undisplayable");
        PersistentAnalyticEventsStorage.instance!.EnqueueEvent(new UnknownRecord());
        // A minute passes so that the time of the event can be told from the time it is sent.
        Wait(60);

        StartAnew();
        Build();
        Assert.Equal(["ads_show_started", "ad_show_failed"], reported.Select(sent => sent.name));
        var failure = reported[1].parametersPairs;
        Assert.Equal(("AdDisplayFailed", "It broke", then), ((string?)failure["error_type"], (string?)failure["error_text"], (DateTime?)failure["event_time"]));
        // The revenue comes third, after attribution starts, though it was paid before the
        // failure.
        _attribution.controller.Initialize("player");

        Assert.Equal(.25f, reported[2].parametersPairs["impression_revenue"]);
        Assert.Contains(logged, line => line.Contains("af_ad_reward"));
        // The unknown record is gone too, so it can't block the queue for later runs.
        Assert.Empty(PersistentAnalyticEventsStorage.instance!.events);
    }

    [Fact]
    public void AConsentWindowThatFailsIsAResult()
    {
        // The message is longer than the 1024 characters that are reported, so the test sees it
        // cut.
        _sdk.consentError = new CmpError(CmpError.Code.FormUnavailable, new string('x', 2000), 7, "No form");

        _ads.cmpAnalyticsController.SendShowCmpWindowResult("id", _ads.consentFlowController.ShowCmpForExistingUser().result, new(), wasForcedShown: true);

        var sent = Assert.Single(reported).parametersPairs;
        Assert.Equal((true, "FormUnavailable", 1024), ((bool)sent["is_error"]!, (string?)sent["error_code_text"], ((string)sent["error_message"]!).Length));
    }

    private void Build()
    {
        _sdk = new ScriptedAds();
        _attribution = new Attribution(timer, processor, this, null!, new(), engine.device, sdk: null);
        // Reads the test's disk anew, so a second Build finds what the first one stored. Any error
        // from the storage fails the test.
        var storage = new StashkeepStorageDriver(disk.ReadPreferences(), Assert.Fail);
        _ads = new Ads(storage, this, _attribution.controller, new(), new(ScriptedAds.Unit), _sdk, this);
    }

    /// <summary>
    /// The order matters: initialization asks for an ad, "loaded" makes it ready, and only then can
    /// it be shown. No time passes in here, so the caller decides when the service's timers run.
    /// </summary>
    private IAsyncOperation<string> Show(string script)
    {
        _ads.initializer.Initialize("player", userIsAgeRestricted: false);
        _sdk.Say("loaded");
        var show = _ads.rewardedAdUnit.controller.ShowAd(ScriptedAds.Placement);
        _sdk.Say(script);
        return show;
    }

    /// <summary>
    /// A kind of record known only to this test, for the storage to get rid of.
    /// </summary>
    public sealed class UnknownRecord : BaseEvent;
}
