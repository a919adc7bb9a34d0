using Art.Theme;
using Orvex;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Common.Core.Pve.UI;

public sealed class LeftAttemptsAmountWidget : CountingWidget
{
    private RectTransform _flyStartTransform;

    /// <summary>Where attempts land and set off.</summary>
    public Transform flyStartTransform => _flyStartTransform;

    public void AddAttemptsDiff(int diff) => SetAmount(currentAmount + diff);

    public void AddAttemptsByFallDiff(int diff) => Animate(Announce(diff, isGood: false), Count(currentAmount + diff));

    public void PlayChangeByBuffAnimation(int diff) => Animate(Pop(), Count(currentAmount + diff));

    public void PlayConsumeUnspentAttemptAnimation(int diff) => CountTo(currentAmount + diff);

    public void PlayConsumeAllAttemptsAnimation() => CountTo(0);

    protected override Node Build() => Row(Icon("attempt", 64).As(out _flyStartTransform), Text("PveShots", Strong), BuildNumber(Number with { size = 52 }, 76))
        .On(new MatchWell(MainMenu.StripHeight / 2)).Padding(Space.Snug, 0, Space.Row, 0).Spacing(Space.Snug).Height(MainMenu.StripHeight);
}

public sealed class LikesCounterWidget : KelvoBehavior
{
    private Text _count;

    public void Prepare(int likesCount) => _count.text = $"{likesCount}";

    protected override Node Build() => Clickable(Amount("heart", out _count, CardNumber with { size = 36 })).On(new MatchBody(Corner.Row)).Size(148, 72);
}
