/*
 * Runs the mail screen as a chain of letters. LifeCycleProcess picks a key, rebuilds the menu for
 * it and runs LetterContentScenario, or EmptyContentProcess when the mailbox is empty; the IResult
 * that comes back decides the next round. Quit ends the chain, a switch names the wanted letter,
 * and overdue means choosing the newest again.
 */
using System.Collections;
using Client.LobbyTopPanelsVisualization.MainPanel;
using Client.Mail;
using Client.Scenarios.SingleActionExecutor.Conditions;
using Client.Ui.Mail;
using Common.Scenarios.Result;
using Common.Scenarios.SingleActionExecutor;
using Common.Scenarios.SingleActionExecutor.Conditions;

namespace Client.Scenarios.Mail;

internal interface IResult;

internal sealed record DefaultQuitResult : IResult;

internal sealed record DefaultSwitchLetterResult(string letterKey) : IResult;

/// <summary>The open letter is gone, or the first has come into an empty mailbox.</summary>
internal sealed record DefaultOverdueResult : IResult;

/// <summary>Opens one letter after another, beginning with the newest.</summary>
public sealed class MailScenario(LobbyMainFlowScenariosContext lobby)
{
    private readonly Mailbox _mailbox = lobby.scenariosContext.mailbox;
    private readonly BackButtonHandler _back = new();

    public IEnumerator Process() => lobby.RunScreen<MailMenu, MailMenu.Context>(
        new ContextBuilder().WithBackButton(_back).WithCurrentMenuName("MailMenuTopPanelName"),
        new(GenerateMenuState(FindNewestKey())), LifeCycleProcess);

    private IEnumerator LifeCycleProcess(MailMenu menu)
    {
        // Starting as overdue makes the first round choose the newest letter, with no case of its
        // own.
        IResult outcome = new DefaultOverdueResult();
        while (outcome is not DefaultQuitResult)
        {
            // a letter can expire during any wait, so nothing waits between choosing it and opening it
            var key = outcome is DefaultSwitchLetterResult { letterKey: var wanted } && _mailbox.HasProvider(wanted) ? wanted : FindNewestKey();
            // Must come before the LetterContentScenario is constructed, since that reads its
            // rewards widget from the menu.
            menu.Rebuild(GenerateMenuState(key));
            // A new result for each round: the inner loops stop as soon as it has a value, so a
            // used one would end them at once.
            var result = new ScenarioResult<IResult>();
            yield return key == null ? EmptyContentProcess(result) : new LetterContentScenario(lobby, menu, _back, _mailbox.GetLetterProvider(key)).Process(result);
            outcome = result.GetValue();
        }
    }

    private IEnumerator EmptyContentProcess(ScenarioResult<IResult> result) => new Builder()
        .AddAction(_back, () => result.SetResult(new DefaultQuitResult()))
        .AddAction(new PredicateCondition(() => FindNewestKey() != null), () => result.SetResult(new DefaultOverdueResult()))
        .Build().LoopProcess(() => result.hasResult);

    /// <summary>
    /// Relies on GenerateLetterViews listing the newest letter first; null stands for an empty
    /// mailbox.
    /// </summary>
    private string? FindNewestKey() => _mailbox.GenerateLetterViews().FirstOrDefault()?.key;

    private MailMenu.IState GenerateMenuState(string? selectedKey) => selectedKey == null
        ? new MailMenu.EmptyState(lobby.scenariosContext.configuration.mailConfig.GetEmptyTitleView())
        : new MailMenu.NonEmptyState(_mailbox.GenerateLetterViews(), selectedKey, lobby.scenariosContext.letterContentWidgetPrefabProvider);
}
