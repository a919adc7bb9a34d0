using Art.Theme;
using Common.Ui.Buttons;
using Common.Ui.TextLocalization;
using Orvex;
using QuarnMobile.Ui.MenuSystem;
using Ui.Templates;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.Seasons;

/// <summary>Announces a new season.</summary>
[Original("Prefabs/Menus/SeasonStartMenu")]
public sealed class SeasonStartMenu : BaseSeasonMenu, IMenu<SeasonHeading>
{
    private UiInputClickRegistrator _closeClickRegistrator;
    private UiInputClickRegistrator _startClickRegistrator;
    private Image _emblem;
    private Text _seasonName;
    private TextLocalization _seasonNumberText;

    public IClickRegistrator closeClickRegistrator => _closeClickRegistrator;
    public IClickRegistrator startClickRegistrator => _startClickRegistrator;

    public void Prepare(SeasonHeading heading)
    {
        Decorate(heading.look);
        (_emblem.sprite, _seasonName.text) = (heading.look.emblem, heading.localizedTitle);
        _seasonNumberText.Format(heading.seasonNumber);
    }

    public override void ShowExample()
    {
        base.ShowExample();
        Prepare(SeasonExamples.heading);
    }

    protected override Node Build() => SeasonScreen(
        Column(
                Stack(Rays(.4f).At(Anchor.Center), Box().Size(300, 300).Style(Ready).As(out _emblem)),
                Pattern("SeasonStartNumber", Heading, out _seasonNumberText),
                Text("", Display with { size = 88 }).As(out _seasonName),
                Row(Step("trophy", "SeasonStartWin"), Step("map", "SeasonStartMissions"), Step("gift", "SeasonStartRewards")).Spacing(Space.Cards).Padding(0, Space.Row),
                BigButton(Start, "SeasonStartGo").Width(420).As(out _startClickRegistrator))
            .Spacing(Space.Snug).At(Anchor.Center, 0, -Space.Padding),
        RoundButton(OnDark, "close").Style(Closes).At(Anchor.TopRight, -Space.Margin, -Space.Padding).As(out _closeClickRegistrator));

    private static Node Step(string icon, string key) =>
        Row(Icon(icon, 72), Text(key, Strong).With<Text>(text => text.wraps = true).Width(0).Flex())
            .On(new Glass(Corner.Card, .1f)).Padding(Space.Cards, 0).Spacing(Space.Row).Size(400, 120);
}
