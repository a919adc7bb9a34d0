/*
 * Holds the slots of the top strip that show an amount or progress: currencies, club points, cue
 * points and energy. Each Fill writes its part of LobbyTopMenu.Context into the nodes that Build
 * stored, and passes isButtonActive on to SetButtonActive of the shared base. The two progress
 * slots leave the display to a summary widget, which they also expose. The energy slot is the one
 * with two modes, and it shows one of two rows.
 */
using Art.Theme;
using Client.Ui.Widgets;
using Orvex;
using TextFormatting;
using Ui.Templates;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.LobbyTopMenu;

using Context = LobbyTopMenu.Context;

/// <summary>Chips or gems.</summary>
public sealed class CurrencySlotWidget(string icon, float width) : CounterSlotWidget<Context.Currency>
{
    /// <summary>
    /// Holds the shortened amount, not the exact one.
    /// </summary>
    private Text _amountText;

    public override void Fill(Context.Currency content)
    {
        _amountText.text = Shortening.Perform(content.amount);
        SetButtonActive(content.isButtonActive);
    }

    /// <summary>
    /// The icon and width come from the constructor, so one class serves both currencies; the strip
    /// has to create it through a lambda.
    /// </summary>
    protected override Node Build() => Counter(icon, width, Text("", RowNumber).Style(Centered).Flex().As(out _amountText), Plus());
}

public sealed class ClubsPointsSlotWidget : CounterSlotWidget<Context.ClubsPoints>
{
    private ProgressRoadMapSummaryWidget _summaryWidget;

    public ProgressRoadMapSummaryWidget summaryWidget => _summaryWidget;

    public override void Fill(Context.ClubsPoints content)
    {
        // The summary widget does all the drawing; this slot only hands it the view.
        _summaryWidget.Refresh(content.summaryView);
        SetButtonActive(content.isButtonActive);
    }

    protected override Node Build() => Counter("trophy", 230, New(out _summaryWidget).Flex(1, 1));
}

public sealed class CuesProgressPointsSlotWidget : CounterSlotWidget<Context.CuesProgressPoints>
{
    private CuesProgressionPointsSummaryWidget _summaryWidget;

    public CuesProgressionPointsSummaryWidget summaryWidget => _summaryWidget;

    public override void Fill(Context.CuesProgressPoints content)
    {
        _summaryWidget.Refresh(content.summaryView);
        SetButtonActive(content.isButtonActive);
    }

    protected override Node Build() => Counter("cue", 210, New(out _summaryWidget).Flex(1, 1));
}

public sealed class PveEnergySlotWidget : CounterSlotWidget<Context.PveEnergy>
{
    /// <summary>
    /// This row and _freePeriodRoot take turns: Fill never leaves both visible.
    /// </summary>
    private SceneObject _ticketsRoot;
    private Text _ticketsAmountText;
    private SceneObject _ticketsFullLabel;
    private TimerWidget _ticketsRechargeTimerWidget;
    private SceneObject _freePeriodRoot;
    private TimerWidget _freePeriodTimerWidget;

    public override void Fill(Context.PveEnergy content)
    {
        // Both rows are set on every Fill, so a change of mode also clears away the row shown
        // before.
        _ticketsRoot.SetActive(content.mode is Context.PveEnergy.TicketsMode);
        _freePeriodRoot.SetActive(content.mode is Context.PveEnergy.FreePeriodMode);
        SetButtonActive(content.isButtonActive);
        switch (content.mode)
        {
            case Context.PveEnergy.TicketsMode tickets:
                ShowTickets(tickets);
                break;
            case Context.PveEnergy.FreePeriodMode freePeriod:
                _freePeriodTimerWidget.Launch(freePeriod.countdownTimerContext);
                break;
            default:
                // Reached by a null mode or a new kind of IMode. Both rows are already hidden by
                // then, so a new mode needs its own row and case.
                throw new ArgumentOutOfRangeException(nameof(content));
        }
    }

    /// <summary>
    /// The word for full and the recharge timer share one row; ShowTickets never shows them
    /// together.
    /// </summary>
    protected override Node Build() => Counter("energy", 300,
        Row(Text("", RowNumber).As(out _ticketsAmountText),
            Text("TopPanelEnergyFull", Small).As(out _ticketsFullLabel),
            New(out _ticketsRechargeTimerWidget)).Spacing(Space.Snug).Flex().As(out _ticketsRoot),
        Row(Text("∞", CardNumber), New(out _freePeriodTimerWidget)).Spacing(Space.Snug).Flex().As(out _freePeriodRoot),
        Plus());

    private void ShowTickets(Context.PveEnergy.TicketsMode tickets)
    {
        // More than the maximum counts as full too: 7 of 5 shows the label just as 5 of 5 does.
        var isFull = tickets.amount >= tickets.maxAmount;
        _ticketsAmountText.text = Shortening.Perform(tickets.amount);
        // Only an amount of exactly 0 turns the number coral.
        _ticketsAmountText.color = tickets.amount == 0 ? Palette.coral.Lighter(12).ToColor() : Palette.cream.ToColor();
        _ticketsFullLabel.SetActive(isFull);
        // With 3 of 5 and a countdown the timer shows; with 3 of 5 and no countdown neither timer
        // nor label does.
        _ticketsRechargeTimerWidget.sceneObject.SetActive(!isFull && tickets.rechargingCountdownTimerContext != null);
        if (tickets.rechargingCountdownTimerContext is { } countdown)
            _ticketsRechargeTimerWidget.Launch(countdown);
    }
}
