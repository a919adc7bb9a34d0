using Common.Core.Processes.UserInputs.BallDrag;
using Orvex;
using HighlightingToShow = Common.Core.Components.BallDragHighlightingToShow.Component;

namespace Client.Core.Controls;

/// <summary>Shows on the table which balls can be moved by hand, and where to.</summary>
public sealed class BilliardBallDragView : KelvoBehavior
{
    private ViewRefresher? _refresher;

    protected override void OnStarted()
    {
        var (billiard, toShow) = (Billiard.instance, new HighlightingToShow(false));
        _refresher = new ViewRefresher(toShow, toShow, toShow, billiard.draggingBallEvents, billiard.draggingBallModel,
            billiard.controlStateModel, billiard.controlStateEvents, billiard.cuePullModel, billiard.cuePullEvents,
            billiard.ballsModel, Billiard8Pool.instance, billiard.ballDragHighlights, billiard.dragZoneHighlights);
    }

    protected override void OnUpdate() => _refresher?.Tick();

    protected override void OnDestroyed() => _refresher?.Deinitialize();
}
