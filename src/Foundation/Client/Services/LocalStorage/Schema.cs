using QuarnMobile.AdMerra.RewardedAd.Analytics;
using QuarnMobile.Exceptions;
using QuarnMobile.Storage;

namespace Client.Services.LocalStorage;

/// <summary>All values that the game stores. Changing a key loses what players have stored under it.</summary>
public static class Schema
{
    public static readonly Value<string?> loginToken = new("loginToken");
    public static readonly Value<string?> publicPlayerId = new("publicPlayerId");
    public static readonly Value<AgeContext?> age = new("age");
    public static readonly Value<EulaABTestContext?> eulaABTestGroup = new("eulaABTestGroup");
    public static readonly Value<bool> firstShowGdprCmpCompleted = new("firstShowGdprCmpCompleted");
    public static readonly Value<bool> attSeen = new("attSeen");
    public static readonly Value<LastExceptionStorageContext?> lastException = new("lastException");
    public static readonly Value<string?> language = new("language");
    public static readonly Value<Dictionary<int, string>> scheduledNotifications = new("scheduledNotifications");
    public static readonly Value<Dictionary<string, string>> adRewardTokens = new("adRewardTokens");
    public static readonly Value<List<BaseEvent>> adAnalyticEvents = new("adAnalyticEvents");
    public static readonly Value<Dictionary<string, List<string>>?> unsentHttpEvents = new("unsentHttpEvents");
    public static readonly Value<List<Dictionary<string, Dictionary<string, object?>>>?> unsentRpcEvents = new("unsentRpcEvents");
    public static readonly Value<Dictionary<string, SdkExceptionStorageContext>?> exceptions = new("exceptions");
}

public sealed class AgeContext
{
    public Value value;

    public enum Value
    {
        NotSpecified = 0,
        Child = 1,
        Adult = 2
    }
}

public sealed class EulaABTestContext
{
    public Group group;
    public string? deviceGuid;

    public enum Group
    {
        NotSpecified = 0,
        Default = 1,
        Test = 2
    }
}

/// <summary>The crash that ended a run.</summary>
public sealed class LastExceptionStorageContext
{
    /// <summary>The crash report still has to be shown.</summary>
    public bool needWatch;

    /// <summary>It still has to be sent to the server.</summary>
    public bool needSend;

    public int buildNumber;
    public ExceptionInfo? exceptionInfo;

    /// <summary>Set only in the run that crashed.</summary>
    [NonSerialized]
    public Exception? original;
}

/// <summary>An exception of an outside service, with the build that it happened in.</summary>
public sealed class SdkExceptionStorageContext
{
    public int buildNumber;
    public ExceptionInfo? exceptionInfo;
}
