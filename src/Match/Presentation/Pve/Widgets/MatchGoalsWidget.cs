using System.Collections;
using Art.Theme;
using Orvex;
using QuarnMobile.Orvex.Utilities.Transform;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Common.Core.Pve.UI;

public sealed class MatchGoalsWidget : KelvoBehavior
{
    private RectTransform _goalsRoot;
    private MatchGoalWidget _goalPrefab;

    /// <summary>In the order of the goals.</summary>
    public IReadOnlyList<MatchGoalWidget> matchGoalWidgets { get; private set; } = [];

    public void Prepare(MatchGoalView[] views) => matchGoalWidgets = _goalsRoot.ResizeGrid(_goalPrefab, views.Length, (goal, i) => goal.Prepare(views[i]));

    protected override Node Build()
    {
        Original(out _goalPrefab);
        return Row(Text("LevelGoal", Strong), Row().Spacing(Space.Row).As(out _goalsRoot))
            .On(new MatchWell(MainMenu.StripHeight / 2)).Padding(Space.Padding, 0, Space.Cards, 0).Spacing(Space.Cards).Height(MainMenu.StripHeight).Fit(true, false);
    }
}

/// <summary>A kind of ball, and how many of it are still to be potted.</summary>
public sealed class MatchGoalWidget : CountingWidget
{
    private Image _icon;
    private Node _number;
    private SceneObject _completedStick;

    public void Prepare(MatchGoalView view)
    {
        _icon.sprite = view.targetIcon;
        SetAmount(view.targetCount);
        SetCompleted(view.targetCount == 0);
    }

    public void ShowChangeValueAnimation(int remainCount)
    {
        SetCompleted(false);
        Animate(Announce(remainCount - currentAmount, isGood: remainCount < currentAmount), Count(remainCount), ShowGoalReachedAnimation());
    }

    protected override Node Build() => Row(
        Icon("goal any ball", 58).As(out _icon),
        Stack(BuildNumber(Number with { size = 52 }, 64).As(out _number), Check(48).As(out _completedStick))).Spacing(Space.Tiny);

    private IEnumerator ShowGoalReachedAnimation()
    {
        if (currentAmount > 0)
            yield break;
        SetCompleted(true);
        yield return Pop();
    }

    private void SetCompleted(bool isCompleted)
    {
        _completedStick.SetActive(isCompleted);
        _number.alpha = isCompleted ? 0 : 1;
    }
}
