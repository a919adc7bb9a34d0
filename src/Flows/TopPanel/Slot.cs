using Client.LobbyTopPanelsVisualization.MainPanel;
using Client.Ui.LobbyTopMenu;
using Common.Scenarios.SingleActionExecutor;
using Common.Scenarios.SingleActionExecutor.Conditions;

namespace Client.Scenarios.TopPanels.LobbyMain.Slots;

internal interface ISlot
{
    /// <summary>Slides in or out as the declaration says, and adds its click.</summary>
    void RefreshContext(LobbyTopMenu menu, Context.AllowedState declaration, Builder clicks);

    /// <summary>Once a frame while the panel is open.</summary>
    void ScenarioUpdate(LobbyTopMenu menu);

    /// <summary>The panel closes.</summary>
    void Deactivate();
}

/// <summary>Ties a slot of the declaration to its widget and to the player's state.</summary>
internal sealed class Slot<TContent>(
    Func<Context.AllowedState, SlotContext?> findContext,
    Func<LobbyTopMenu, SlotWidget<TContent>> findWidget,
    Func<SlotContext, TContent> createContent,
    CounterAnimator? counter = null) : ISlot where TContent : class
{
    private SlotContext? _currentContext;
    private bool _isContentDirty;

    /// <summary>For the events of whatever the slot shows.</summary>
    public void SetDirty() => _isContentDirty = true;

    public TContent? Create(Context.AllowedState declaration) => findContext(declaration) is { } context ? createContent(context) : null;

    public void RefreshContext(LobbyTopMenu menu, Context.AllowedState declaration, Builder clicks)
    {
        var widget = findWidget(menu);
        _currentContext = findContext(declaration);
        _isContentDirty = true;
        if (_currentContext == null)
            widget.Hide();
        else
            widget.Show();
        if (_currentContext?.buttonHandler is { } handler)
            clicks.AddAction(widget.clickRegistrator, handler.SetClicked);
    }

    public void ScenarioUpdate(LobbyTopMenu menu)
    {
        var widget = findWidget(menu);
        _isContentDirty |= counter?.Update(isChangeAvailable: widget.isShown) == true;
        if (_isContentDirty && _currentContext != null)
            widget.Fill(createContent(_currentContext));
        _isContentDirty = false;
    }

    public void Deactivate() => counter?.FinishCountChangeProcess();
}
