/*
 * Sends stored ad records on as analytics events, and paid revenue also to TrackWell, then removes
 * them from the storage. SendEvents does a whole pass: it runs at construction for the records
 * already there, then again when a record is added or TrackWell finishes its initialization. Send
 * does the sending, and Translate picks the event for the record's type. Revenue waits in the
 * storage while TrackWell is not ready.
 */
using Client.Services.AdMerra.PersistentStorage;
using Client.Services.Analytics;
using QuarnMobile.AdMerra.RewardedAd.Analytics;
using QuarnMobile.Analytics;
using QuarnMobile.Analytics.Events.Client;
using QuarnMobile.Monitoring.Log;
using QuarnMobile.TrackWell;

namespace Client.Services.AdMerra;

/// <summary>Turns the stored records of ads into the game's analytics events.</summary>
internal sealed class RewardedAdUnitAnalytics
{
    private readonly PersistentAnalyticEventsStorage _records;
    private readonly ISender _analyticsSender;
    private readonly ClientBaseParameters _client;
    private readonly IController _trackWell;
    private readonly ILogger _logger;

    public RewardedAdUnitAnalytics(
        PersistentAnalyticEventsStorage records, ISender analyticsSender, ClientBaseParameters client, IController trackWell, ILogger logger)
    {
        (_records, _analyticsSender, _client, _trackWell, _logger) = (records, analyticsSender, client, trackWell, logger);
        SendEvents();
        records.onEventAdded += SendEvents;
        // Brings the pass for revenue records, which the earlier ones skip until TrackWell is
        // ready.
        trackWell.onInitializationFinished += SendEvents;
    }

    public void Deinitialize()
    {
        _records.onEventAdded -= SendEvents;
        _trackWell.onInitializationFinished -= SendEvents;
    }

    /// <summary>
    /// The records are copied with ToArray because Remove changes the storage during the loop.
    /// </summary>
    private void SendEvents()
    {
        // revenue also goes to attribution, which takes nothing before the login
        foreach (var record in _records.events.Where(record => record is not AdRevenuePaidEvent || _trackWell.initializationFinished).ToArray())
        {
            // A failure costs this one record, and the loop goes on to the next.
            try
            {
                Send(record);
            }
            catch (Exception exception)
            {
                _logger.Log(Severity.Warning, new LogData(exception, "Dropped an ad record that can't be sent"));
            }
            // Removal also follows a failure. If kept, a record that Translate rejects would fail
            // again on each pass, and revenue that TrackWell got before the failure would be
            // reported twice.
            _records.Remove(record);
        }
    }

    private void Send(BaseEvent record)
    {
        if (record is AdRevenuePaidEvent paid)
        {
            // TrackWell gets the revenue as stored, while the event from Translate carries it cast
            // to float.
            _trackWell.LogAdRevenue(paid.network, MediationNetworkType.AdMerra, paid.currencyType, paid.revenue, null);
            _trackWell.SendEvent(TrackWell.Schema.CreateAdRewardedEvent());
        }
        _analyticsSender.SendEvent(Translate(record));
    }

    /// <summary>
    /// A record type without an arm here throws, and SendEvents then logs and drops the record, so
    /// a new type needs its own arm.
    /// </summary>
    private IEvent Translate(BaseEvent record) => record switch
    {
        AdDisplayedEvent shown => new AdShowStartedEvent(shown.creationUtc, _client)
        {
            placementId = shown.placementId,
            analyticsId = shown.analyticsAdId,
        },
        AdFailedToDisplayedEvent failed => new AdShowFailedEvent(failed.creationUtc, _client)
        {
            placementId = failed.placementId,
            network = failed.network,
            errorType = failed.exception.errorCode.ToString(),
            errorMessage = failed.exception.Message,
            analyticsId = failed.analyticsAdId,
        },
        AdHiddenWithoutRewardEvent hidden => Hidden(hidden, hidden.watchTime, hidden.exception.Message, rewardReceived: false),
        AdHiddenWithRewardEvent hidden => Hidden(hidden, hidden.watchTime, hidden.rewardToken, rewardReceived: true),
        AdLoadingFailedEvent failed => new AdFailedToLoadEvent(failed.creationUtc, _client)
        {
            errorType = failed.exception.errorCode.ToString(),
            errorMessage = failed.exception.Message,
        },
        AdRevenuePaidEvent paid => new AdRevenueReceivedEvent(paid.creationUtc, _client)
        {
            placementId = paid.placementId,
            network = paid.network,
            revenue = (float)paid.revenue,
            revenuePrecision = paid.revenuePrecision,
        },
        RewardTokenReceived reward => new AdRewardTokenReceivedEvent(reward.creationUtc, _client)
        {
            placementId = reward.placementId,
            network = reward.network,
            rewardToken = reward.rewardToken,
        },
        _ => throw new ArgumentOutOfRangeException(nameof(record), record, null),
    };

    /// <summary>
    /// Both endings of an ad share this event: resultDetails holds the exception's message without
    /// a reward and the reward token with one. A watch time of 1 min 30 s gives durationSeconds 90.
    /// </summary>
    private AdHiddenEvent Hidden(AdEndedEvent ended, TimeSpan watchTime, string resultDetails, bool rewardReceived) => new(ended.creationUtc, _client)
    {
        analyticsId = ended.analyticsAdId,
        durationSeconds = (float)watchTime.TotalSeconds,
        network = ended.network,
        placementId = ended.placementId,
        resultDetails = resultDetails,
        rewardReceived = rewardReceived,
    };
}
