/*
 * Keeps one letter open until the player goes back, picks another letter, or the letter leaves the
 * mailbox. Process subscribes to changes, marks an unread letter as watched and runs LifeCycle,
 * which redraws what is out of date and then serves clicks. The event handlers only set dirty
 * flags; a set flag ends the click loop, and the next round of LifeCycle does the redraw. The
 * outcome reaches the caller as an IResult.
 */
using System.Collections;
using Client.LobbyTopPanelsVisualization.MainPanel;
using Client.Mail;
using Client.Scenarios.AppliedGoods;
using Client.Scenarios.Flows.ToolTips;
using Client.Scenarios.SingleActionExecutor.Conditions;
using Client.Ui.Mail;
using Client.Ui.Views.Mail.Letters;
using Common.CancellationToken;
using Common.Scenarios.Result;
using Common.Scenarios.SingleActionExecutor;
using Common.Scenarios.SingleActionExecutor.Conditions;
using QuarnMobile.AsyncOperation;
using QuarnMobile.AsyncOperation.Extensions;

namespace Client.Scenarios.Mail;

/// <summary>One open letter of any kind: marks it as read, pays what it holds, and keeps the menu current.</summary>
internal sealed class LetterContentScenario(LobbyMainFlowScenariosContext lobby, MailMenu menu, BackButtonHandler back, LetterViewFactory letter)
{
    private readonly Mailbox _mailbox = lobby.scenariosContext.mailbox;
    /// <summary>
    /// Taken from the menu at construction, so the menu must already be built for this letter. Null
    /// when the letter's widget holds no rewards.
    /// </summary>
    private readonly IRewardsLetterContent? _rewards = menu.letterContentWidgetHolder.GetWidget<BaseLetterContentWidget>() as IRewardsLetterContent;
    private readonly CancellationToken _firstWatchAnimationCancellationToken = new();
    private IAsyncOperation? _firstWatchAnimationProcess;
    private bool _lettersListDirty;
    private bool _letterContentDirty;

    private bool isExpired => !_mailbox.HasProvider(letter.letterKey);

    public IEnumerator Process(ScenarioResult<IResult> result)
    {
        // Subscribed before the first view is made, so a change from here on sets a flag that
        // LifeCycle will see.
        letter.onLetterViewChanged += OnLetterViewChanged;
        letter.onContentChanged += OnLetterContentChanged;
        _mailbox.onProviderAdded += OnLettersChanged;
        _mailbox.onProviderRemoved += OnLettersChanged;

        var view = letter.Create();
        var watching = view.isRead ? null : letter.Watch();
        // A view that reveals rewards needs a rewards widget in the menu, which is why _rewards is
        // used without a check.
        if (view.revealsRewards)
            _firstWatchAnimationProcess = _rewards!.summaryWidget.Show(_firstWatchAnimationCancellationToken);
        // For these two kinds the watch must finish before the player can act; for the others it
        // runs beside the click loop and is awaited at the end.
        if (view is GoodAccrualLetterView or InfoMessageLetterView)
            yield return Finish(watching);
        yield return LifeCycle(result);
        // The animation plays on the menu's widgets, so it is stopped and awaited before the
        // caller rebuilds the menu for the next letter.
        yield return CancelFirstWatchAnimation();
        yield return Finish(watching);

        letter.onLetterViewChanged -= OnLetterViewChanged;
        letter.onContentChanged -= OnLetterContentChanged;
        _mailbox.onProviderAdded -= OnLettersChanged;
        _mailbox.onProviderRemoved -= OnLettersChanged;
    }

    private static IEnumerator Finish(IAsyncOperation? operation)
    {
        if (operation != null)
            yield return operation.WaitFinishedProcess();
    }

    private IEnumerator LifeCycle(ScenarioResult<IResult> result)
    {
        while (!result.hasResult)
        {
            // Refresh is about to refill the content holder, so the animation running on its
            // widgets has to end first.
            if (_letterContentDirty)
                yield return CancelFirstWatchAnimation();
            // Asked after the wait above, because the letter can leave the mailbox during it and
            // must not be drawn then.
            if (isExpired)
            {
                result.SetResult(new DefaultOverdueResult());
                yield break;
            }
            Refresh();
            // The executor is built anew each round, as its clicks belong to the buttons that
            // Refresh may just have replaced. Without the dirty flags in the condition a change
            // would wait for the next result.
            yield return CreateSingleActionExecutor(result).LoopProcess(() => result.hasResult || isExpired || _lettersListDirty || _letterContentDirty);
        }
    }

    private void Refresh()
    {
        if (_lettersListDirty)
            menu.RefreshLettersList(_mailbox.GenerateLetterViews(), letter.letterKey);
        if (_letterContentDirty)
            menu.letterContentWidgetHolder.Fill(letter.Create(), lobby.scenariosContext.letterContentWidgetPrefabProvider);
        _lettersListDirty = _letterContentDirty = false;
    }

    private Executor CreateSingleActionExecutor(ScenarioResult<IResult> result)
    {
        var clicks = new Builder().AddAction(back, () => result.SetResult(new DefaultQuitResult()));
        foreach (var (key, button) in menu.lettersWidgets)
            clicks.AddAction(button.clickRegistrator, () => result.SetResult(new DefaultSwitchLetterResult(key)));
        // Asked of a fresh view, so once the letter has been claimed and is no longer claimable,
        // the next executor has no claim click.
        if (_rewards != null && letter.Create().isClaimable)
        {
            clicks.AddAction(_rewards.consumeClickRegistrator, () => new AwaitAndApplyGoodScenario(lobby).Process(letter.Consume()));
            foreach (var card in _rewards.summaryWidget.containers)
                clicks.AddAction(card.toolTipcClickRegistrator, () => lobby.toolTipsManager.ShowGood(card.toolTip, card.goodView));
        }
        return clicks.Build();
    }

    private IEnumerator CancelFirstWatchAnimation()
    {
        // Not an iterator, so the cancel happens at the call and the returned enumerator does the
        // waiting. Repeated calls are expected, and with no animation started there is nothing to
        // wait for.
        _firstWatchAnimationCancellationToken.CancelRequest();
        return Finish(_firstWatchAnimationProcess);
    }

    private void OnLetterViewChanged() => _lettersListDirty = true;

    private void OnLetterContentChanged() => _letterContentDirty = true;

    /// <summary>
    /// The key is ignored: whichever letter came or went, the list is redrawn, and the loss of the
    /// open one is noticed by isExpired.
    /// </summary>
    private void OnLettersChanged(string letterKey) => _lettersListDirty = true;
}
