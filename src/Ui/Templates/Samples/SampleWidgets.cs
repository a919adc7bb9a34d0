using Art.Theme;
using Client.Ui;
using Common.AnimatedAvatarLoader;
using Common.AvatarProvider;
using Common.AvatarSpriteLoader;
using Common.AvatarWidget;
using Common.Core.Ui.Tutorial.Character;
using Common.Ui.Dropdown;
using Common.Ui.Graphics;
using Common.Ui.Widgets.Prices;
using Common.View.Configs;
using Orvex;
using Quarn;
using QuarnMobile.Ui.GraphicColorModifier;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Ui.Templates.Samples;

using Dropdown = Common.Ui.Dropdown.Dropdown;

/// <summary>Widgets and effects in their states, for the gallery.</summary>
[Original("Samples/Widgets")]
public sealed class SampleWidgets : KelvoBehavior, IExample
{
    private RectTransform _playButton;
    private HardCurrencyPriceWidget _hardPrice;
    private SoftCurrencyPriceWidget _softPrice;
    private UniversalPriceWidget _price;
    private SwitchWidget _on;
    private SwitchWidget _locked;
    private Dropdown _choice;
    private AvatarWidget _avatar;
    private AvatarWithBadgeWidget _outsideAvatar;
    private AvatarWidget _livingAvatar;
    private TutorialCharacterWidget _fox;
    private TutorialCharacterWidget _cat;

    public RectTransform playButton => _playButton;

    public void ShowExample()
    {
        _hardPrice.SetPriceWithFormat(new HardCurrencyPriceView { amount = 45 });
        _softPrice.SetPriceWithFormat(new SoftCurrencyPriceView { amount = 12450 });
        _price.SetPrice(new HardCurrencyPriceView { amount = 120 });
        _on.Prepare(true, false);
        _locked.Prepare(true, true);
        _choice.SetOption(["Low", "High"]);
        _choice.SetCurrentValue(2);
        var config = new AvatarsConfig();
        var avatars = new AvatarSpriteLoader(config);
        _avatar.SetAvatar(new AvatarSpriteProvider(avatars, "fox"));
        _outsideAvatar.SetAvatar(new AvatarUrlProvider(null!, avatars, null!, null));
        _livingAvatar.SetAvatar(new AnimatedAvatarProvider(new AnimatedAvatarLoader(config), "living lion"));
        _fox.ShowCharacter(TutorialCharacterWidget.AnimationType.IdlePoseOne);
        _cat.ShowCharacter(TutorialCharacterWidget.AnimationType.Wink);
    }

    protected override Node Build() => Box(
        Row(
            Column(
                Part("Prices",
                    Row(
                        Price(New(static () => new HardCurrencyPriceWidget(SmallNumber), out _hardPrice)),
                        Price(New(static () => new SoftCurrencyPriceWidget(SmallNumber), out _softPrice)),
                        Button(Pay, "", New(out _price))).Spacing(Space.Row)),
                Part("Switches, on, off and locked",
                    Row(New(out _on), New(out SwitchWidget _), New(out _locked)).Spacing(Space.Row)),
                Part("Choice", New(out _choice)),
                Part("Avatars: a picture, one from outside, a living one",
                    Row(New(out _avatar).Size(110, 110), New(out _outsideAvatar).Size(110, 110), New(out _livingAvatar).Size(110, 110)).Spacing(Space.Row)))
            .Align(Anchor.TopLeft).Spacing(Space.Cards),
            Column(
                Part("Shine, lava, gradient",
                    Row(
                        Button(Receive, "Claim").With<ShineEffect>(), Box().On(new Panel()).Size(160, 100).With<LavaEffect>(),
                        Box().On(new Paper(Corner.Card)).Size(160, 100).With<VertexGradient>(gradient => gradient.SetGradient(
                            new Gradient([new(0, Palette.violet.ToColor()), new(.5f, Palette.honey.ToColor()), new(1, Palette.coral.ToColor())]), true)))
                    .Spacing(Space.Row)),
                Part("Circles",
                    Row(Circle(0, 360), Circle(0, 250), Circle(-40, 40)).Spacing(Space.Row)),
                Part("Characters",
                    Row(New(out _fox).Size(300, 300), New(out _cat).Size(300, 300))),
                Part("What can't be used",
                    Row(Button(Start, "Play").As(out _playButton), Button(Start, "Play").With<GraphicColorModifier>(modifier => modifier.SetValue(1))).Spacing(Space.Row)))
            .Align(Anchor.TopLeft).Spacing(Space.Cards))
        .Align(Anchor.TopLeft).Spacing(Space.Margin * 2).Fill(Space.Margin)).Fill().On(new Room());

    private static Node Part(string name, params Node[] content)
        => Column(Text(name, Small), Group(content)).Align(Anchor.TopLeft).Spacing(Space.Snug);

    private static Node Circle(float from, float to) => Box().With<CircleDrawer>(circle =>
    {
        circle.anglesRange = new(from, to);
        circle.middleColor = Palette.honey.ToColor();
        circle.radiusColor = Palette.coral.ToColor();
        circle.outlineThickness = 8;
        circle.renderOutline = true;
        circle.outlineColor = Palette.cream.ToColor();
    }).Size(110, 110);
}
