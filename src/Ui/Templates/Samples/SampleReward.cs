using Art.Theme;
using Common.Ui.Buttons;
using Common.Ui.Widgets;
using Orvex;
using QuarnMobile.Ui.MenuSystem;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Ui.Templates.Samples;

/// <summary>What was in a chest, for the gallery.</summary>
[Original("Samples/Reward")]
public sealed class SampleReward : BaseMenu, IMenu
{
    private UiInputClickRegistrator _skipClick;
    private ParticleSystem _confetti;
    private ProgressBar _cueBar;
    private Text _cueText;

    public bool isSkipped => _skipClick.isClicked;

    public void Prepare()
    {
        _cueBar.Set(.7f);
        _cueText.text = "14 / 20";
        _confetti.Play();
    }

    public override void ShowExample()
    {
        Prepare();
        base.ShowExample();
    }

    protected override Node Build() =>
        Screen(
            Rays(Palette.Of(Rarity.Epic).Lighter(20).Fade(.25f), 2200).At(Anchor.Center),
            Row(
                Good(Rarity.Common, Icon("coin", 130), Text("+480", CardNumber), Text("Coins", Small)).Turn(7),
                Good(Rarity.Rare, Icon("box coral", 150), Text("×3", CardNumber), Text("Power chalk", Small)).Turn(3),
                Good(Rarity.Epic, Icon("cue plum", 190), Text("Comet", CardNumber), ProgressBar(Palette.Of(Rarity.Epic), 28, out _cueBar).Width(200).Add(BarText(out _cueText)))
                    .Add(Ribbon(Palette.coral, "New cue")).Scale(1.3f),
                Good(Rarity.Rare, Icon("gem", 150), Text("+12", CardNumber), Text("Gems", Small)).Turn(-3),
                Good(Rarity.Common, Icon("ticket", 150), Text("×2", CardNumber), Text("Tickets", Small)).Turn(-7))
            .Spacing(Space.Wide).At(Anchor.Center, 0, 60),
            Text("Tap to continue", Strong).At(Anchor.Bottom, 0, Space.Margin),
            Button(OnDark, "Skip all").As(out _skipClick).At(Anchor.BottomRight, -Space.Margin, Space.Margin),
            Confetti(out _confetti))
        .Tinted(Palette.season.Darker(8));
}
