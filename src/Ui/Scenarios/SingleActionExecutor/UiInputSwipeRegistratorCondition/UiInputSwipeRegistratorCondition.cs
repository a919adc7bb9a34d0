using Common.Ui.Buttons;
using QuarnMobile.MathHelpers;

namespace Common.Scenarios.SingleActionExecutor.UiInputSwipeRegistratorCondition;

/// <summary>Holds for a swipe that goes at least partly the target's way.</summary>
public class UiInputSwipeRegistratorCondition(IUiInputSwipeRegistrator uiInputSwipeRegistrator, Vector2Int targetSwipeVector)
    : IResettableCondition
{
    public bool isMatched => IsCondition();

    public void Reset() => uiInputSwipeRegistrator.ResetSwipe();

    private bool IsCondition() => Vectors.Dot(targetSwipeVector, uiInputSwipeRegistrator.swipeVector) > 0;
}
