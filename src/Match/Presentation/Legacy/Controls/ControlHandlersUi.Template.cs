/*
 * Builds the touch areas and the two control columns beside the table, then ties them together.
 * The order matters: the tree comes first because it fills the fields and locals that the SetUp
 * calls hand on. Force starts on the left and the wheel on the right, which is what SetLeftHanded
 * takes for granted at first.
 */
using Client.Core.Boosters;
using Common.Core.UI.InputHandlers;
using Orvex;
using static Client.Core.Hud.HudParts;
using static Orvex.Nodes;

namespace Client.Core.Controls;

partial class ControlHandlersUi
{
    private const float SlideWay = 130;
    private const float EdgeDistance = 46;
    private const float Top = 176;

    protected override Node Build()
    {
        var root = Box(
            Box(
                Box(Box().Fill().As(out FilteredDrag forceDrag).As(out PointerActionsHandler forcePointer).As(out _forceDragArea).With<TouchArea>())
                    .Name("Left area").As(out _leftDragAreaRoot),
                Box(Box().Fill().As(out FilteredDrag angleDrag).As(out _angleDragArea).With<TouchArea>())
                    .Name("Right area").As(out _rightDragAreaRoot),
                Box(Box().Fill().As(out _forceDragFinishArea)).Name("Left finish area").As(out _leftDragFinishAreaRoot),
                Box().Name("Right finish area").As(out _rightDragFinishAreaRoot))
            .Fill().Name("Drag areas").As(out RectTransform areas).As(out DragAreaLayout layout).With<CoreDragAreaLayout>(),
            AroundTable(
                Box(New(out _forceControl).Add(
                        New(static () => new ForceControlFrameEffectsAdapter(false), out ForceControlFrameEffectsAdapter _))).At(Anchor.TopLeft, EdgeDistance, -Top).Size(84, 650).As(out _leftControlRoot).As(out var left),
                Box(New(out _controlAngleUi)).At(Anchor.TopRight, -EdgeDistance, -Top).Size(84, 650).As(out _rightControlRoot).As(out var right)))
        .Fill().As(out _showHideAnimationController);

        // Skips both the drag threshold and the wait that tells a click from a drag, so even the
        // smallest pull counts.
        forceDrag.isImmediate = angleDrag.isImmediate = true;
        layout.SetUp(areas, _leftDragAreaRoot, _leftDragFinishAreaRoot, _rightDragAreaRoot, _rightDragFinishAreaRoot, _forceDragFinishArea);
        // The drag begins in one area but is judged by the larger finish area, so a finger may
        // stray sideways without losing the shot.
        _forceControl.SetUp(forceDrag, forcePointer, _forceDragFinishArea);
        _controlAngleUi.SetUp(angleDrag);
        // Left and right share one clip, so they come and go together.
        _showHideAnimationController.Clip(.28f)
            .Track(alpha => left.alpha = right.alpha = alpha, 0, 1, ease: Ease.Out)
            .Track(way =>
            {
                // Repeats the resting place given in the layout above, and must change with it. At
                // a way of 130 the columns stand at -84 and 84, at 0 they rest at 46 and -46.
                _leftControlRoot.anchoredPosition = new(EdgeDistance - way, -Top);
                _rightControlRoot.anchoredPosition = new(way - EdgeDistance, -Top);
            }, SlideWay, 0, ease: Ease.Out);
        return root;
    }
}
