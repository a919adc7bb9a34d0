using System.Collections;
using QuarnMobile.AsyncOperation;
using QuarnMobile.AsyncOperation.Extensions;
using QuarnMobile.Processes;
using static QuarnMobile.AdMerra.ConsentFlow.IController;

namespace QuarnMobile.AdMerra;

public sealed class ConsentFlow(IAdsSdk sdk, IProcessor processor) : ConsentFlow.IModel, ConsentFlow.IController
{
    public interface IModel
    {
        bool IsUserConsentSet();
        bool IsGdprCurrentConsentFlowUserGeography();
    }

    public interface IController
    {
        /// <summary>Waits for the player's answer without a limit. A window that can't be shown is a result, not a failure.</summary>
        IAsyncOperation<IShowCmpResult> ShowCmpForExistingUser();

        void SetHasGdprUserConsentManually(bool hasUserConsent);

        public interface IShowCmpResult;

        public sealed record SuccessShowCmpResult(bool hasUserConsent) : IShowCmpResult;

        public sealed record ErrorShowCmpResult(string codeText, int cmpCode, string? message, string? cmpMessage) : IShowCmpResult;
    }

    public bool IsUserConsentSet() => sdk.isUserConsentSet;

    public bool IsGdprCurrentConsentFlowUserGeography() => sdk.userGeography == ConsentFlowUserGeography.Gdpr;

    public IAsyncOperation<IShowCmpResult> ShowCmpForExistingUser() => processor.StartAsyncOperation<IShowCmpResult>(ShowProcess);

    public void SetHasGdprUserConsentManually(bool hasUserConsent) => sdk.hasUserConsent = hasUserConsent;

    private IEnumerator ShowProcess(AsyncResult<IShowCmpResult> result)
    {
        IShowCmpResult? answer = null;
        sdk.ShowCmpForExistingUser(error => answer = error == null
            ? new SuccessShowCmpResult(sdk.hasUserConsent)
            : new ErrorShowCmpResult(error.code.ToString(), error.cmpCode, error.message, error.cmpMessage));
        while (answer == null)
            yield return null;
        result.Set(answer);
    }
}
