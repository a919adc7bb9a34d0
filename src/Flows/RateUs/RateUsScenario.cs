using System.Collections;
using Client.Ui.RateUs;
using Common.CancellationToken;
using Common.Scenarios.SingleActionExecutor;
using Common.Scenarios.SingleActionExecutor.Conditions;
using QuarnMobile.AsyncOperation.Extensions;
using QuarnMobile.StoreReview;
using QuarnMobile.Ui.MenuSystem;

namespace Client.Scenarios.RateUs;

/// <summary>Asks for stars, once. A good rate leads on to the store's own review.</summary>
public sealed class RateUsScenario(LobbyMainFlowScenariosContext lobby)
{
    private const int MinGoodRate = 4;

    private readonly GlobalContext _globalContext = lobby.globalContext;
    private readonly CancellationToken _closed = new();

    public IEnumerator Process() => lobby.RunWithoutTopPanel(MenuProcess());

    private IEnumerator MenuProcess()
    {
        yield return lobby.player.rateUsController.SetWatched().WaitFinishedProcess();
        yield return lobby.mainFlowMenuManager.Run<RateUsMenu, RateUsMenu.Context>(new(MinGoodRate), LifeCycleProcess, waitsForHiding: false);
    }

    private IEnumerator LifeCycleProcess(RateUsMenu menu)
    {
        var clicks = new Builder()
            .AddAction(menu.closeClickRegistrator, () => SendRate(0, comment: null))
            .AddAction(menu.sendClickRegistrator, () => SendRate(menu.rate, menu.commentWidget.comment));
        foreach (var star in menu.starWidgets)
            clicks.AddAction(star.clickRegistrator, () => SetStarsFill(menu, star.index + 1));
        return clicks.Build().LoopProcess(_closed);
    }

    private IEnumerator SetStarsFill(RateUsMenu menu, int count)
    {
        if (count != menu.rate)
            yield return menu.SetStarsFill(count, _closed).WaitFinishedProcess();
    }

    private IEnumerator SendRate(int rate, string? comment)
    {
        lobby.scenariosContext.rateUsAnalytics.SendRateUs(rate, comment);
        if (rate >= MinGoodRate)
            yield return ReviewProcess();
        _closed.CancelRequest();
    }

    private IEnumerator ReviewProcess()
    {
        var start = _globalContext.platformTimer.timestamp;
        var review = _globalContext.storeReview.Review();
        yield return review.WaitFinishedProcess();

        // a store doesn't tell whether it has asked; one that returns so soon has not
        var isRedirected = _globalContext.platformTimer.timestamp - start < _globalContext.storeReviewOperationMinRequiredTime;
        if (isRedirected)
            _globalContext.device.OpenAddress(_globalContext.updateUrl);
        var storeErrorCode = (review.exception as IDriver.ReviewFailedException)?.errorCode;
        lobby.scenariosContext.storeReviewAnalytics.Send(!review.isFailed, storeErrorCode, storeErrorCode == null ? review.exception?.Message : null, isRedirected);
    }
}
