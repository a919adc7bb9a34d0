/*
 * Takes a rewarded ad from waiting for it to load up to the credit of its token, and reports
 * through the ScenarioResult it was given. Process lets AdAwaitingScenario wait if no ad can be
 * shown yet, plays the ad over a covering menu, requests the token, and runs
 * AdCurrencyErrorScenario if the ad failed. The waiting scenario returns nothing, so canShow is
 * read again after it. Both exits of Process set the result, which the caller reads once Process
 * has ended.
 */
using System.Collections;
using Client.Ui;
using Client.Ui.Error;
using Common.Scenarios.Result;
using Common.Scenarios.SingleActionExecutor;
using Common.Scenarios.SingleActionExecutor.Conditions;
using QuarnMobile.AdMerra;
using QuarnMobile.AdMerra.RewardedAd;
using QuarnMobile.AsyncOperation.Extensions;
using QuarnMobile.Ui.MenuSystem;

namespace Client.Scenarios.Ads;

using ErrorType = AdCurrencyErrorMenu.Context.ErrorType;

/// <summary>Shows an ad and has the server credit its token. The caller spends that on the reward with a request of its own.</summary>
public sealed class RewardedAdScenario(LobbyMainFlowScenariosContext lobby)
{
    private readonly IRewardedAdUnit _adUnit = lobby.globalContext.adMerraService.rewardedAdUnit;

    public IEnumerator Process(ScenarioResult<BaseResult> result, string placementId)
    {
        if (!_adUnit.model.canShow)
            yield return new AdAwaitingScenario(lobby).Process();
        // an ad that has loaded may still not be allowed
        if (!_adUnit.model.canShow)
        {
            result.SetResult(new ErrorResult(new Exception("Couldn't wait for ad")));
            yield break;
        }

        var ad = _adUnit.controller.ShowAd(placementId);
        // The cover's own showing is awaited first, since the handler that hides it is read from
        // its result.
        var covering = lobby.adMenuManager.StartShowMenu<ReconnectingMenu>();
        yield return covering.WaitFinishedProcess();
        yield return ad.WaitFinishedProcess();
        // once the ad has gone the cover would only flash
        lobby.adMenuManager.HideCurrentMenuImmediately(covering.result.hideMenuHandler);
        // A failed ad stands as the outcome itself and no token is requested. A failed token
        // request opens no error menu, as ad.isFailed is false then; it reaches the caller as an
        // ErrorResult only.
        var outcome = ad.isFailed ? ad : lobby.player.adCurrencyController.AddRewardToken(ad.result, placementId);
        yield return outcome.WaitFinishedProcess();
        if (ad.isFailed)
            yield return new AdCurrencyErrorScenario(lobby).Process(ad.exception);
        result.SetResult(outcome.isFailed ? new ErrorResult(outcome.exception!) : new SuccessResult());
    }

    public abstract record BaseResult;

    public sealed record SuccessResult : BaseResult;

    public sealed record ErrorResult(Exception exception) : BaseResult;
}

/// <summary>Waits a few seconds for an ad to load, and says so if none comes.</summary>
public sealed class AdAwaitingScenario(LobbyMainFlowScenariosContext lobby)
{
    private bool _isLoaded;

    public IEnumerator Process()
    {
        var events = lobby.globalContext.adMerraService.rewardedAdUnit.events;
        // Attached before the menu opens, so an ad that loads during the opening counts and the
        // loop below doesn't start.
        events.onLoaded += OnLoaded;
        var showing = lobby.adMenuManager.StartShowMenu<AdAwaitingMenu>();
        yield return showing.WaitFinishedProcess();
        var menu = showing.result.menu;
        // A cycle is two swings, one at speed 1 and one at -1: with awaitingCycles at 3 there are
        // up to six, and swings 0, 2 and 4 run forward. A loaded ad ends the loop early.
        for (var swing = 0; swing < 2 * menu.awaitingCycles && !_isLoaded; swing++)
            yield return Play(menu, swing % 2 == 0 ? 1 : -1);
        // Detached before the error text plays, so an ad that loads late can't set _isLoaded and
        // cut the text short in Play.
        events.onLoaded -= OnLoaded;

        if (!_isLoaded)
        {
            menu.animationController.SetAnimationClip(menu.showErrorTextAnimationClip);
            menu.animationController.SetNormalizedTimeWithStop(0);
            yield return Play(menu, 1);
        }
        lobby.adMenuManager.HideCurrentMenuImmediately(showing.result.hideMenuHandler);
    }

    /// <summary>
    /// Waits frame by frame until the clip stops or an ad has loaded, whichever is first.
    /// </summary>
    private IEnumerator Play(AdAwaitingMenu menu, float speed)
    {
        menu.animationController.Play(speed);
        while (menu.animationController.isPlaying && !_isLoaded)
            yield return null;
    }

    private void OnLoaded(string placementId, string network) => _isLoaded = true;
}

public sealed class AdCurrencyErrorScenario(LobbyMainFlowScenariosContext lobby)
{
    public IEnumerator Process(Exception? exception) => lobby.mainFlowMenuManager.Run<AdCurrencyErrorMenu, AdCurrencyErrorMenu.Context>(
        new() { errorType = GetErrorType(exception) },
        menu => new Builder()
            .AddAction(menu.supportClickRegistrator, lobby.globalContext.supporticoPresenter.ShowRequestListGeneral)
            .LoopUntil(menu.confirmClickRegistrator),
        waitsForHiding: false);

    /// <summary>
    /// The order matters only for the last case: it takes a null exception, and a display failure
    /// with a code other than NoFill.
    /// </summary>
    private static ErrorType GetErrorType(Exception? exception) => exception switch
    {
        AdClosedTooEarlyException => ErrorType.AdClosedTooEarly,
        RewardWaitingTimeoutException => ErrorType.TimeOut,
        AdDisplayFailedException { errorCode: ErrorCode.NoFill } => ErrorType.NoFill,
        _ => ErrorType.Other,
    };
}
