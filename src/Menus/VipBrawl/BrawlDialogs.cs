using Art.Events;
using Art.Theme;
using Client.Ui.Views.Goods;
using Common.Ui.Buttons;
using Common.Ui.TextLocalization;
using Common.Ui.Widgets.Prices;
using Orvex;
using QuarnMobile.Orvex.Utilities.Transform;
using QuarnMobile.Ui.MenuSystem;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.VipBrawl;

/// <summary>A crown that fills whatever it is put into.</summary>
public sealed class CrownWidget(string icon) : KelvoBehavior
{
    public static SceneObject CreatePrefab(string icon)
    {
        Original(() => new CrownWidget(icon), out var crown);
        return crown.sceneObject;
    }

    protected override Node Build() => Icon(icon, 0).With<Image>(image => image.keepsAspect = true).Fill();
}

[Original("Prefabs/Menus/Events/VipBrawlInfoMenu")]
public sealed class InfoMenu : BaseMenu, IMenu<InfoMenu.Context>
{
    private UiInputClickRegistrator _closeButton;
    private UiInputClickRegistrator _backgroundButton;
    private TextLocalization _step3Text;

    public IClickRegistrator closeButton => _closeButton;
    public IClickRegistrator backgroundButton => _backgroundButton;

    public void Prepare(Context context) => _step3Text.Format(context.maxWinnersCount);

    public override void ShowExample()
    {
        Prepare(new(10));
        base.ShowExample();
    }

    protected override Node Build() => Dialog(1240, out _closeButton, out _backgroundButton,
        Text("BrawlInfoTitle", DialogTitle),
        Row(
            Step("brawl pass", "BrawlStep1Title", Text("BrawlStep1Text", Body)),
            Step(EventLook.brawl.logo, "BrawlStep2Title", Text("BrawlStep2Text", Body)),
            Step("crown diamond", "BrawlStep3Title", Pattern("BrawlStep3Text", Body, out _step3Text))).Spacing(Space.Padding).Align(Anchor.Top).Flex());

    private static Node Step(string icon, string titleKey, Node text) =>
        Column(Stack(Icon(icon, 200)).On(new PictureField(Palette.season.Lighter(6), false, Corner.Row)).Height(280), Text(titleKey, Heading), text)
            .Spacing(Space.Snug).Stretch().Width(0).Flex();

    /// <param name="maxWinnersCount">Of the places that win a crown.</param>
    public sealed record Context(long maxWinnersCount);
}

[Original("Prefabs/Menus/Events/VipBrawlPassOfferMenu")]
public sealed class PassOfferMenu : BaseMenu, IMenu<PassOfferMenu.Context>
{
    private IapPriceWidget _price;
    private UiInputClickRegistrator _buyButton;
    private UiInputClickRegistrator _closeButton;
    private UiInputClickRegistrator _backgroundButton;

    public IClickRegistrator buyButton => _buyButton;
    public IClickRegistrator closeButton => _closeButton;
    public IClickRegistrator backgroundButton => _backgroundButton;

    public void Prepare(Context context) => _price.SetPrice(context.price);

    public override void ShowExample()
    {
        Prepare(new(new() { priceTextProvider = Goods.GoodExamples.gemPacks[1].iapPriceTextProvider }));
        base.ShowExample();
    }

    protected override Node Build() => PictureDialog(Rarity.Epic, Icon("brawl pass", 330), out _closeButton, out _backgroundButton,
        Text("BrawlPassTitle", DialogTitle),
        Perk("cue honey", "BrawlPassPerk1"),
        Perk("trophy", "BrawlPassPerk2"),
        Perk("crown diamond", "BrawlPassPerk3"),
        Buttons(BigButton(Pay, "", New(out _price)).As(out _buyButton)));

    private static Node Perk(string icon, string key) => Row(Icon(icon, 64), Text(key, Message).Width(0).Flex()).Spacing(Space.Row).Flex();

    public sealed record Context(IapPriceView price);
}

/// <summary>The player's final place, with the crown if one was won. A click anywhere closes it.</summary>
[Original("Prefabs/Menus/Events/VipBrawlEventEndMenu")]
public sealed class EventEndMenu : BaseMenu, IMenu<EventEndMenu.BaseResult>
{
    private SceneObject _topResultRoot;
    private SceneObject _regularResultRoot;
    private TextLocalization _topResultMessageText;
    private TextLocalization _regularResultMessageText;
    private RectTransform _rewardRoot;
    private RowWidget _regularResultLeaderboardRow;
    private ParticleSystem _confetti;
    private UiInputClickRegistrator _backgroundButton;

    public IClickRegistrator backgroundButton => _backgroundButton;

    public void Prepare(BaseResult result)
    {
        _topResultRoot.SetActive(result is TopResult);
        _regularResultRoot.SetActive(result is RegularResult);
        switch (result)
        {
            case TopResult top:
                _topResultMessageText.Format(top.placeNumber, top.crownAppliedGood.name);
                _rewardRoot.DestroyChildren();
                top.crownAppliedGood.iconPrefab.Instantiate(_rewardRoot);
                _confetti.Play();
                break;
            case RegularResult regular:
                _regularResultMessageText.Format(regular.placeNumber);
                _regularResultLeaderboardRow.Fill(regular.leaderboardRow);
                break;
            default:
                throw new ArgumentOutOfRangeException(nameof(result), result, null);
        }
    }

    public override void ShowExample()
    {
        Prepare(new TopResult(1, new() { iconPrefab = CrownWidget.CreatePrefab("crown diamond"), name = "Diamond crown" }));
        base.ShowExample();
    }

    protected override Node Build() => Screen(
        Column(
            Stack(Rays(.5f).At(Anchor.Center), Box().Size(420, 420).As(out _rewardRoot)),
            Text("BrawlTopResultTitle", Triumph),
            Pattern("BrawlTopResultText", Message, out _topResultMessageText).Style(Centered).Width(900))
            .Spacing(Space.Cards).At(Anchor.Center, 0, Space.Margin).As(out _topResultRoot),
        Column(
            Icon(EventLook.brawl.logo, 320),
            Text("EventOver", Display),
            Pattern("BrawlRegularResultText", Message, out _regularResultMessageText).Style(Centered).Width(900),
            New(static () => new RowWidget(TableWidget.Width), out _regularResultLeaderboardRow))
            .Spacing(Space.Cards).At(Anchor.Center, 0, Space.Margin).As(out _regularResultRoot),
        Text("ClickToContinue", Strong).At(Anchor.Bottom, 0, Space.Wide),
        Confetti(out _confetti),
        ClickArea().Style(Closes).Name("Background").As(out _backgroundButton)).On(EventLook.brawl.room);

    public abstract record BaseResult(long placeNumber);

    public sealed record TopResult(long placeNumber, VipBrawlCrownAppliedGoodView crownAppliedGood) : BaseResult(placeNumber);

    public sealed record RegularResult(long placeNumber, RowWidget.Context leaderboardRow) : BaseResult(placeNumber);
}
