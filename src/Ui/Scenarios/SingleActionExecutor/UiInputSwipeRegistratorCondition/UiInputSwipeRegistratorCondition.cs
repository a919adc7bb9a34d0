using Common.Ui.Buttons;
using QuarnMobile.MathHelpers;

namespace Common.Scenarios.SingleActionExecutor.UiInputSwipeRegistratorCondition;

/// <summary>Holds for a swipe that goes at least partly the target's way.</summary>
public class UiInputSwipeRegistratorCondition(IUiInputSwipeRegistrator uiInputSwipeRegistrator, Vector2Int targetSwipeVector)
    : IResettableCondition
{
    private readonly IUiInputSwipeRegistrator _uiInputSwipeRegistrator = uiInputSwipeRegistrator;
    private readonly Vector2Int _targetSwipeVector = targetSwipeVector;

    public bool isMatched => IsCondition();

    public void Reset() => _uiInputSwipeRegistrator.ResetSwipe();

    private bool IsCondition() => Vectors.Dot(_targetSwipeVector, _uiInputSwipeRegistrator.swipeVector) > 0;
}
