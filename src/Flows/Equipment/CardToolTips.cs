/*
 * Registers and shows the tool tips of a card, and remembers the latest one so that the card can
 * hide it when it closes.
 */
using Client.Scenarios.Flows.ToolTips;
using Client.Ui.Equipment;
using Client.Ui.LobbyClientState;
using Client.Ui.ToolTips;
using Client.Ui.ToolTips.Content;
using Common.Scenarios.SingleActionExecutor;
using Common.Scenarios.SingleActionExecutor.Conditions;

namespace Client.Scenarios.Equipment;

/// <summary>The tool tips of one card of the equipment.</summary>
public sealed class CardToolTips(LobbyMainFlowScenariosContext lobby)
{
    /// <summary>
    /// One handler is enough, as a new tool tip replaces the remembered one; it is null until the
    /// first is shown.
    /// </summary>
    private IToolTipHandler? _last;

    public void AddTo(Builder clicks, params IEnumerable<IExplained> parts)
    {
        foreach (var part in parts)
            clicks.AddAction(part.toolTipClickRegistrator, () => _last = lobby.toolTipsManager.ShowText(part.toolTipSetup));
    }

    /// <summary>For a cue's parameters, charge and level.</summary>
    public void AddTo<T>(Builder clicks, BaseCueCardMenu<T> menu, string cueKey) where T : BaseCueParametersWidget, new()
    {
        // Each parameter row and the charge panel explain themselves with plain text. The level
        // needs the cue's data, so it gets its own click below.
        AddTo(clicks, [.. menu.cueParametersWidget.rows, menu.cueChargePanelWidget]);
        var experience = menu.cuePreviewCardWidget.cueExperienceWidget;
        clicks.AddAction(experience.toolTipClickRegistrator, () =>
        {
            // Read at the click, so an upgrade made on the open card is included. Levels are
            // counted from 0 and shown from 1: levelIndex 4 reads as 5.
            var cue = lobby.scenariosContext.cueViewModel.GetCue(cueKey);
            Show(experience.toolTipSetup, new CueLevelToolTipContext(cue.cueRarityView.levelBackgroundGradient, cue.levelIndex + 1));
        });
    }

    public void Show<TContent, TContext>(ToolTipSetup<TContent> setup, TContext context) where TContent : BaseToolTipContent<TContext>, new()
        => _last = lobby.toolTipsManager.Show(setup, context);

    /// <summary>The back key closes a card without the press that closes a tool tip.</summary>
    public void Hide() => lobby.toolTipsManager.HideIfShown(_last);
}
