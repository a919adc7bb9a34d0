using System.Collections;
using Client.LobbyTopPanelsVisualization.ContextsStack;
using Client.Scenarios.TopPanels.LobbyMain.Slots;
using Client.Ui.LobbyTopMenu;
using Common.Scenarios.SingleActionExecutor;
using QuarnMobile.Ui.MenuSystem;

namespace Client.Scenarios.TopPanels;

using AllowedState = LobbyTopPanelsVisualization.MainPanel.Context.AllowedState;

/// <summary>Keeps the top panel in step with the topmost declaration, and hands its clicks to the flow that declared it.</summary>
public sealed class LobbyTopPanelsScenario(IMenuManager topPanelsMenuManager, ContextsStack contextsStack, TopPanelSlots slots)
{
    /// <summary>None while the panel is to be hidden.</summary>
    private AllowedState? _currentContext;
    private bool _isContextDirty;

    public IEnumerator Process(LobbyTopMenuSlotAnchors lobbyTopMenuSlotAnchors)
    {
        contextsStack.onCurrentContextChanged += OnCurrentContextChanged;
        OnCurrentContextChanged();
        while (true)
        {
            if (_currentContext == null)
                yield return null;
            else
                yield return topPanelsMenuManager.Run<LobbyTopMenu, LobbyTopMenu.Context>(
                    slots.CreateMenuContext(_currentContext), menu => PanelProcess(menu, lobbyTopMenuSlotAnchors), waitsForHiding: false);
        }
    }

    private IEnumerator PanelProcess(LobbyTopMenu menu, LobbyTopMenuSlotAnchors anchors)
    {
        anchors.Init(menu);
        Executor? executor = null;
        while (_currentContext is { } context)
        {
            if (_isContextDirty || executor == null)
            {
                var builder = new Builder();
                foreach (var slot in slots.all)
                    slot.RefreshContext(menu, context, builder);
                executor = builder.Build();
                context.panelHandler.SetIsShown(true);
                _isContextDirty = false;
            }
            foreach (var slot in slots.all)
                slot.ScenarioUpdate(menu);
            yield return executor.ExecuteProcess();
            yield return null;
        }
        foreach (var slot in slots.all)
            slot.Deactivate();
    }

    private void OnCurrentContextChanged()
    {
        _currentContext?.panelHandler.SetIsShown(false);
        _currentContext = contextsStack.hasContext ? contextsStack.GetCurrentContext().mainPanel.state as AllowedState : null;
        _isContextDirty = true;
    }
}
