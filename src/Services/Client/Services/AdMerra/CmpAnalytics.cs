/*
 * Reports how showing the consent window ended. The controller fills one event according to the
 * type of the result and hands it to the analytics sender. It keeps nothing between calls.
 */
using Client.Services.Analytics;
using QuarnMobile.Analytics.Events.Client;
using QuarnMobile.Exceptions;
using static QuarnMobile.AdMerra.ConsentFlow.IController;

namespace Client.Services.AdMerra.CmpAnalytics;

public interface IController
{
    /// <param name="wasForcedShown">The game opened the consent window, not the player.</param>
    void SendShowCmpWindowResult(string guid, IShowCmpResult showCmpResult, ClientBaseParameters clientBaseParameters, bool wasForcedShown);
}

internal sealed class Analytics(ISender analyticsSender) : IController
{
    private const int MaxMessageLength = 1024;

    public void SendShowCmpWindowResult(string guid, IShowCmpResult showCmpResult, ClientBaseParameters clientBaseParameters, bool wasForcedShown)
    {
        var report = new ShowCmpWindowResultEvent(clientBaseParameters) { guid = guid, wasForcedShown = wasForcedShown };
        switch (showCmpResult)
        {
            case ErrorShowCmpResult error:
                // Consent is left unset here, since an error result carries none.
                report.isError = true;
                // An empty message becomes null, and any other goes through the truncation with
                // MaxMessageLength as its limit.
                report.errorMessage = string.IsNullOrEmpty(error.message) ? null : Truncation.Truncate(error.message, MaxMessageLength, null);
                (report.codeText, report.cmpCode, report.cmpMessage) = (error.codeText, error.cmpCode, error.cmpMessage);
                break;
            case SuccessShowCmpResult success:
                (report.isError, report.hasUserConsent) = (false, success.hasUserConsent);
                break;
            default:
                // Thrown before SendEvent, so an unknown kind of result sends no half-filled
                // event. A new kind needs its own case above.
                throw new ArgumentOutOfRangeException(nameof(showCmpResult), showCmpResult, null);
        }
        analyticsSender.SendEvent(report);
    }
}
