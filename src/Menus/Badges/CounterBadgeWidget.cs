using Art.Theme;
using Client.Ui.Views.Badges;
using Orvex;
using Ui.Templates;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui;

/// <summary>
/// Sits on the top right corner of a thing: red for news that need the player, else green for what merely can be done.
/// </summary>
public class CounterBadgeWidget : KelvoBehavior
{
    public const int MaxBadgeCounterValue = 99;

    private Text _counterText;
    private SceneObject _redBackground;
    private SceneObject _greenBackground;

    public void SetBadge(BadgesCount count)
    {
        var isPrimary = count.primaryNotificationsCount > 0;
        var shown = Math.Min(isPrimary ? count.primaryNotificationsCount : count.secondaryNotificationsCount, MaxBadgeCounterValue);
        _redBackground.SetActive(isPrimary);
        _greenBackground.SetActive(!isPrimary && shown > 0);
        _counterText.sceneObject.SetActive(shown > 0);
        _counterText.text = isPrimary ? GetPrimaryText(shown) : $"{shown}";
    }

    protected virtual string GetPrimaryText(int count) => $"{count}";

    protected override Node Build() => Box(
            Disc(Badge.needed).As(out _redBackground),
            Disc(Badge.possible).As(out _greenBackground),
            Parts.Text("", Parts.SmallNumber with { size = 22 }).Style(Parts.Centered).Fill().As(out _counterText)
                .With<Text>(text => text.color = Palette.cream.ToColor()))
        .At(Anchor.TopRight, Space.Small, Space.Row).Size(38, 38).Style(ClickThrough);

    private static Node Disc(Badge badge) => Box().On(badge).Fill().Active(false);
}

/// <summary>Doesn't count what needs the player.</summary>
public sealed class PveBadgeWidget : CounterBadgeWidget
{
    protected override string GetPrimaryText(int count) => "!";
}
