/*
 * Defines the failures of rewarded ads: those the service reports, built from its ErrorInfo, and
 * those raised here when a reward is missing or a callback doesn't fit the current show. The type
 * tells the cases apart, and the details go into Data under named keys.
 */
namespace QuarnMobile.AdMerra.RewardedAd;

// Those that end a show are stored with its record. Storage keeps only public fields, so they override their message.

/// <summary>A failure that the ads service itself reported.</summary>
public abstract class AdMerraException : Exception
{
    public readonly ErrorCode errorCode;
    public readonly string errorMessage;

    protected AdMerraException(ErrorInfo error)
    {
        // Each value goes to Data and to a field in one assignment; Loader compares the field, and
        // Message returns the text.
        Data["AdMerraError_Code"] = errorCode = error.code;
        Data["AdMerraError_Message"] = errorMessage = error.message;
        Data["AdMerraError_WaterfallInfo"] = error.waterfallInfo;
        Data["AdMerraError_AdLoadFailureInfo"] = error.adLoadFailureInfo;
        Data["AdMerraError_MediatedNetworkErrorCode"] = error.mediatedNetworkErrorCode;
        Data["AdMerraError_LatencyMillis"] = error.latencyMillis;
    }

    /// <summary>
    /// The base constructor gets no text, so without this Message would be the runtime's generic
    /// one.
    /// </summary>
    public override string Message => errorMessage;
}

public sealed class AdLoadFailedException(ErrorInfo error) : AdMerraException(error);

public sealed class AdDisplayFailedException : AdMerraException
{
    public AdDisplayFailedException(ErrorInfo error, AdInfo ad) : base(error)
    {
        Data["AdMerraError_Placement"] = ad.placement;
        Data["AdMerraError_NetworkPlacement"] = ad.networkPlacement;
        Data["AdMerraError_NetworkName"] = ad.networkName;
        Data["AdMerraError_AdFormat"] = ad.adFormat;
        Data["AdMerraError_AdUnitIdentifier"] = ad.adUnitId;
        Data["AdMerraError_DspName"] = ad.dspName;
    }
}

/// <summary>
/// Thrown when the ad was watched for less than ten seconds and no token has come.
/// </summary>
public sealed class AdClosedTooEarlyException : Exception
{
    public override string Message => "Ad closed too early exception";
}

/// <summary>
/// Thrown when the ad was watched for ten seconds or more and the further wait of five brought no
/// token.
/// </summary>
public sealed class RewardWaitingTimeoutException : Exception
{
    public override string Message => "Reward waiting timeout";
}

public enum CallbackType { Loaded = 0, FailedToDisplay = 1, Hidden = 2, Displayed = 3 }

/// <summary>
/// The callback is kept by name, such as "Hidden" rather than 2.
/// </summary>
public abstract class UnexpectedCallbackException : Exception
{
    protected UnexpectedCallbackException(string message, CallbackType callbackType) : base(message) =>
        Data["CallbackType"] = callbackType.ToString();
}

/// <summary>
/// A callback came while no show was running, for example after ShowProcess had cleared its Ad.
/// </summary>
public sealed class NoAdOperation : UnexpectedCallbackException
{
    public NoAdOperation(string placementId, CallbackType callbackType) : base("No ad operation", callbackType) =>
        Data["PlacementId"] = placementId;
}

public sealed class WrongPlacementId : UnexpectedCallbackException
{
    public WrongPlacementId(string operationPlacementId, string callbackPlacementId, CallbackType callbackType)
        : base("Wrong placement id", callbackType)
    {
        Data["OperationPlacementId"] = operationPlacementId;
        Data["CallbackPlacementId"] = callbackPlacementId;
    }
}

/// <summary>
/// A second Displayed callback, for example, gives RequiredState NotShownYet and CurrentState
/// Shown.
/// </summary>
public sealed class WrongWindowStateException : Exception
{
    public WrongWindowStateException(AdState requiredState, AdState currentState) : base("Wrong window state")
    {
        Data["RequiredState"] = requiredState;
        Data["CurrentState"] = currentState;
    }
}
