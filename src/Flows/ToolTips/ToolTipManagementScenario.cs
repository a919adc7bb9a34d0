using System.Collections;
using System.Numerics;
using Client.Ui.ToolTips;
using Orvex;
using QuarnMobile.Ui.MenuSystem;

namespace Client.Scenarios.Flows.ToolTips;

/// <summary>Shows the tool tips that flows ask for, as long as the player is logged in.</summary>
public sealed class ToolTipManagementScenario(IMenuManager menuManager, ToolTipsManager toolTipsManager)
{
    public IEnumerator Process() => menuManager.Run<ToolTipsMenu>(LifeCycleProcess);

    private IEnumerator LifeCycleProcess(ToolTipsMenu menu)
    {
        while (true)
        {
            if (toolTipsManager.toolTipHandler is { state: ToolTipState.Scheduled } handler)
                yield return ShowProcess(menu, handler);
            else
                yield return null;
        }
    }

    private static IEnumerator ShowProcess(ToolTipsMenu menu, ToolTipsManager.ToolTipHandler handler)
    {
        if (!handler.hideRequested && !handler.toolTip.origin.isDestroyed)
        {
            Show(menu, handler.toolTip);
            handler.state = ToolTipState.Shown;
            // the touch that asked for it doesn't close it
            yield return null;
            var input = ReadInput(menu.engine);
            while (handler is { state: ToolTipState.Shown, hideRequested: false } && ReadInput(menu.engine) == input)
                yield return null;
            menu.HideToolTip();
        }
        handler.state = ToolTipState.Hidden;
    }

    /// <summary>Any change closes the tool tip: in a resized window, or a row that was scrolled, it would point at something else.</summary>
    private static (int down, int ever, int scrolled, Vector2 window) ReadInput(Engine engine)
        => (engine.pointer.pressed.Count, engine.pointer.pressCount, engine.pointer.wheelCount, engine.screenSize);

    private static void Show(ToolTipsMenu menu, ToolTip toolTip)
    {
        var widget = menu.toolTipWidget;
        widget.SetContent(toolTip.toolTipContentPrefab, toolTip.toolTipContentContext);
        var scale = menu.canvasScaleFactor;
        var placement = ToolTipPlacement.Find(
            toolTip.origin.worldRect, toolTip.preferredDirection, widget.localContentSize * scale,
            widget.GetLocalArrowConvexity(toolTip.preferredDirection) * scale, menu.GetAllowedZoneRect());
        menu.ShowToolTip(placement.position, placement.arrowOffset, placement.direction);
    }
}
