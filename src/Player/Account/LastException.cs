/*
 * Gathers the last stored exception and the stored SDK errors into one message, sends it from a
 * process of its own, and then marks them as dealt with.
 */
using System.Collections;
using Client.Services.LastExceptionRepository;
using Client.Services.SdkExceptionsHandling;
using Common.GameplayProtocols.Player.LastException;
using QuarnMobile.Processes;

namespace Client.Player.LastException;

/// <summary>Hands the stored failures to the server. There is one try: a report that fails the session must not do so at every login.</summary>
public static class PlayerComponent
{
    public static void Report(PlayerContext context, IProcessor parallelProcessor, LastExceptionRepository repository, ErrorsHandler sdkErrorsHandler, int buildNumber)
    {
        // Decided once and kept for Send, so the exception is marked as sent only if it was put in
        // the list.
        var sendsLastException = repository is { hasLastException: true, needSend: true };
        var sdkErrors = sdkErrorsHandler.Get();
        var errors = sdkErrors.Select(error => new Error { buildNumber = error.buildNumber, exceptionInfo = error.exceptionInfo }).ToList();
        // The last exception goes in front of the SDK errors.
        if (sendsLastException)
            errors.Insert(0, new Error { buildNumber = repository.exceptionBuildNumber, exceptionInfo = repository.exceptionInfo });
        if (errors.Count > 0)
            parallelProcessor.StartProcess(Send);

        IEnumerator Send()
        {
            // Waits one step at most and doesn't look at the outcome, so the stored failures are
            // cleared even if the server never answers.
            if (!context.GetSender<IServer.ISender>().SetErrors([.. errors], buildNumber).isFinished)
                yield return null;
            if (sendsLastException)
                repository.SetSent();
            // Removal goes by the ids of the errors read above, not by whatever is stored by now.
            if (sdkErrors.Length > 0)
                sdkErrorsHandler.Remove(sdkErrors.Select(error => error.id));
        }
    }
}
