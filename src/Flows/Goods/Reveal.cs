using System.Collections;
using Client.Ui.AppliedGoods;
using Common.CancellationToken;
using QuarnMobile.AsyncOperation;

namespace Client.Scenarios.AppliedGoods;

/// <summary>The pace of one reveal: a click completes the running animation, and only the next one goes on.</summary>
/// <param name="skipAll">Once cancelled, every animation jumps to its end and nothing is waited for.</param>
internal sealed record Reveal(LobbyMainFlowScenariosContext lobby, AppliedGoodsMenu menu, ICancellationToken skipAll)
{
    public bool isSkipped => skipAll.IsCancellationRequested();

    /// <param name="skipped">For animations that one click completes together.</param>
    public IEnumerator Animate(Func<ICancellationToken, IAsyncOperation> start, CancellationToken? skipped = null)
    {
        skipped ??= new CancellationToken();
        var animation = start(skipped);
        menu.ResetButtons();
        while (!animation.isFinished)
        {
            if (menu.goNextRequested || isSkipped)
                skipped.CancelRequest();
            yield return null;
        }
        menu.ResetButtons();
    }

    /// <param name="hasHint">Otherwise the player is told how to go on after a while.</param>
    public IEnumerator WaitForNextGoodRequested(bool hasHint = false)
    {
        var isHintDue = StartHintDelay(lobby);
        while (!menu.goNextRequested && !isSkipped)
        {
            if (!hasHint && isHintDue())
                menu.ShowTapToGoNextHint();
            yield return null;
        }
        menu.ResetButtons();
        menu.HideHints();
    }

    /// <summary>Answers whether the player has looked long enough to be told how to go on.</summary>
    public static Func<bool> StartHintDelay(LobbyMainFlowScenariosContext lobby)
    {
        var timer = lobby.globalContext.platformTimer;
        var due = timer.timestamp + TimeSpan.FromSeconds(lobby.scenariosContext.configuration.appliedGoodsViewConfig.showHintDelay);
        return () => timer.timestamp >= due;
    }
}

/// <summary>Runs beside a reveal, so that the button works whatever the reveal is waiting for.</summary>
internal sealed class SkipAllFlow(AppliedGoodsMenu appliedGoodsMenu)
{
    private readonly CancellationToken _cancellationToken = new();

    public ICancellationToken cancellationToken => _cancellationToken;

    public IEnumerator Process()
    {
        if (_cancellationToken.IsCancellationRequested())
            throw new InvalidOperationException("Cannot rerun finished flow");
        while (!appliedGoodsMenu.skipAllRequested)
            yield return null;
        appliedGoodsMenu.ResetButtons();
        _cancellationToken.CancelRequest();
    }
}
