using QuarnMobile.AdMerra.RewardedAd.Analytics;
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
