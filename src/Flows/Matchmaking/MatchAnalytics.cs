using Common.Core.Pool8.Api;
using QuarnMobile.Analytics.Events.Client.MatchmakingEvents;

namespace Client.Scenarios.Matchmaking;

/// <summary>Reports on one search and on the live match that comes of it.</summary>
public sealed class MatchAnalytics(GlobalContext globalContext, string matchActionId, string modeTag)
{
    private readonly PvpClubMatchBaseParameters _parameters = new() { matchActionId = matchActionId, modeTag = modeTag };

    public static MatchAnalytics OfClubMatch(GlobalContext globalContext, string matchActionId) => new(globalContext, matchActionId, "club_match");

    public void SendSearchResult(TimeSpan searchTime) => globalContext.analyticsSender.SendEvent(
        new SearchResultEvent(globalContext.clientBaseParameters, _parameters) { searchDuration = (float)searchTime.TotalSeconds });

    public void SendAction(BaseAction baseAction, int stateId) => globalContext.analyticsSender.SendEvent(baseAction switch
    {
        CuePullEndWithHitAction hit
            => new PvpClubMatchHitEvent(globalContext.clientBaseParameters, _parameters) { stateId = stateId, inForceTime = hit.inForceTime },
        InvalidPhysicsHashAction => new PvpClubMatchInvalidPhysicsHashEvent(globalContext.clientBaseParameters, _parameters) { stateId = stateId },
        _ => throw new ArgumentOutOfRangeException(nameof(baseAction), baseAction, null),
    });

    /// <param name="errorStepName">None when the match was joined.</param>
    public void SendConnectResult(string? errorStepName, Exception? exception) => globalContext.analyticsSender.SendEvent(
        new PvpConnectToMatchServerEvent(globalContext.clientBaseParameters, _parameters)
        {
            isSuccess = errorStepName == null, errorStepName = errorStepName, errorExceptionNames = CollectExceptionNames(exception),
        });

    private static string? CollectExceptionNames(Exception? exception)
        => exception?.InnerException is { } inner ? $"{exception.GetType().FullName}, {CollectExceptionNames(inner)}" : exception?.GetType().FullName;
}
