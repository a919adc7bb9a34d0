/*
 * Lets a builder pair a swipe direction with a plain action or a coroutine by wrapping both in a
 * condition.
 */
using System.Collections;
using Common.Ui.Buttons;
using QuarnMobile.MathHelpers;

namespace Common.Scenarios.SingleActionExecutor.Conditions;

using SwipeCondition = UiInputSwipeRegistratorCondition.UiInputSwipeRegistratorCondition;

public static class UiInputSwipeRegistratorExtensions
{
    /// <summary>
    /// For a target of (1, 0), a swipe of (3, -2) matches with product 3, while (0, 5) gives 0 and
    /// doesn't.
    /// </summary>
    public static Builder AddAction(this Builder builder, IUiInputSwipeRegistrator registrator, Vector2Int swipe, Action action) =>
        builder.AddAction(new SwipeCondition(registrator, swipe), action);

    public static Builder AddAction(this Builder builder, IUiInputSwipeRegistrator registrator, Vector2Int swipe, Func<IEnumerator> actions) =>
        builder.AddAction(new SwipeCondition(registrator, swipe), actions);
}
