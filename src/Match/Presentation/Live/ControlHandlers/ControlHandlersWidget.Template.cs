/*
 * Builds the touch areas at both sides of the table, and over them the force and angle controls.
 * The areas and the controls are separate trees, so touches can reach further than the pictures
 * do. A clip moves and fades both controls together.
 */
using Common.Core.UI.InputHandlers;
using Orvex;
using static Common.Core.Hud.HudParts;
using static Orvex.Nodes;

namespace Common.Core.Ui.ControlHandlers;

partial class ControlHandlersWidget
{
    /// <summary>
    /// With the edge distance of 46 this puts a control 84 beyond the edge, just its own width, so
    /// it starts wholly outside.
    /// </summary>
    private const float SlideWay = 130;
    private const float EdgeDistance = 46;
    private const float Top = 176;

    protected override Node Build()
    {
        // Force starts left and angle right, which must match _leftHanded being false:
        // SetLeftHanded returns early when the value is unchanged.
        var root = Box(
            Box(
                Box(Box().Fill().With<FilteredDrag>(drag => drag.isImmediate = true).With<PointerActionsHandler>().With<TouchArea>()
                    .As(out _forceDragArea)).Name("Left area").As(out _leftDragAreaRoot),
                Box(Box().Fill().With<FilteredDrag>(drag => drag.isImmediate = true).With<TouchArea>()
                    .As(out _angleDragArea)).Name("Right area").As(out _rightDragAreaRoot),
                Box(Box().Fill().As(out _forceDragFinishArea)).Name("Left finish area").As(out _leftDragFinishAreaRoot),
                Box().Name("Right finish area").As(out _rightDragFinishAreaRoot))
            .Fill().Name("Drag areas").As(out RectTransform areas).As(out _dragAreaLayout),
            AroundTable(
                Box(force).At(Anchor.TopLeft, EdgeDistance, -Top).Size(84, 650).As(out _leftControlRoot).As(out var left),
                Box(angle).At(Anchor.TopRight, -EdgeDistance, -Top).Size(84, 650).As(out _rightControlRoot).As(out var right)))
        .Fill().As(out _showHideAnimationController);

        // Comes after the tree, whose out arguments fill these fields.
        _dragAreaLayout.SetUp(areas, _leftDragAreaRoot, _leftDragFinishAreaRoot, _rightDragAreaRoot, _rightDragFinishAreaRoot, _forceDragFinishArea);
        // The left control goes from -84 to 46 and the right one from 84 to -46, mirrored as their
        // anchors are at opposite sides.
        _showHideAnimationController.Clip(.28f)
            .Track(alpha => left.alpha = right.alpha = alpha, 0, 1, ease: Ease.Out)
            .Track(way =>
            {
                _leftControlRoot.anchoredPosition = new(EdgeDistance - way, -Top);
                _rightControlRoot.anchoredPosition = new(way - EdgeDistance, -Top);
            }, SlideWay, 0, ease: Ease.Out);
        return root;
    }
}
