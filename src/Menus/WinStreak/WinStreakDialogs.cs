using Art.Events;
using Art.Theme;
using Common.Localization;
using Common.Ui.Buttons;
using Common.Ui.Widgets.Prices;
using Orvex;
using QuarnMobile.Ui.MenuSystem;
using Ui.Templates;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.WinStreak;

/// <summary>Announces a run that the player has not seen yet.</summary>
[Original("Prefabs/Menus/Events/WinStreakStartMenu")]
public sealed class WinStreakStartMenu : BaseMenu, IMenu<EventLook>
{
    private Surface _room;
    private Image _logo;
    private Text _title;
    private UiInputClickRegistrator _playClickRegistrator;
    private UiInputClickRegistrator _closeClickRegistrator;

    public IClickRegistrator playClickRegistrator => _playClickRegistrator;
    public IClickRegistrator closeClickRegistrator => _closeClickRegistrator;

    public void Prepare(EventLook look) => (_room.picture, _logo.sprite, _title.text) = (look.room, look.logoSprite, Texts.Get("EventTitle" + look.key));

    public override void ShowExample()
    {
        Prepare(EventLook.ember);
        base.ShowExample();
    }

    protected override Node Build() => Screen(
        Column(
            Stack(Rays(.35f).At(Anchor.Center), Box().Size(400, 400).As(out _logo)),
            Text("WinStreakStartHeader", Heading),
            Text("", Display with { size = 96 }).As(out _title),
            Text("WinStreakStartText", Message).Style(Centered).Width(1100),
            Row(BigButton(Start, "ClubPlay").Width(440).As(out _playClickRegistrator)).Padding(0, Space.Padding, 0, 0)).Spacing(Space.Row).At(Anchor.Center),
        RoundButton(OnDark, "close").Style(Closes).At(Anchor.TopRight, -Space.Margin, -28).As(out _closeClickRegistrator)).As(out _room);
}

/// <summary>The rules, page by page.</summary>
[Original("Prefabs/Menus/Events/WinStreakInfoMenu")]
public sealed class WinStreakInfoMenu : BaseMenu, IMenu<WinStreakInfoMenu.Context>
{
    private const int PagesCount = 3;

    private readonly SceneObject[] _pictures = new SceneObject[PagesCount];
    private UiInputClickRegistrator _closeClickRegistrator;
    private UiInputClickRegistrator _backgroundClickRegistrator;
    private PageTurner _pageTurner;
    private Surface _field;
    private Image _logo;
    private Text _title;
    private Text _text;
    private int _maxStreakCount;

    public IClickRegistrator closeClickRegistrator => _closeClickRegistrator;
    public IClickRegistrator backgroundClickRegistrator => _backgroundClickRegistrator;
    public IClickRegistrator switchScreenClickRegistrator => _pageTurner.clickRegistrator;

    public void Prepare(Context context)
    {
        (_field.picture, _logo.sprite, _maxStreakCount) = (context.look.poster with { lightY = .5f }, context.look.logoSprite, context.maxStreakCount);
        ShowScreen(0);
    }

    public void SwitchScreen() => ShowScreen(_pageTurner.nextPage);

    public override void ShowExample()
    {
        Prepare(new(EventLook.ember, 7));
        base.ShowExample();
    }

    protected override Node Build() => Dialog(960, out _closeClickRegistrator, out _backgroundClickRegistrator,
        Stack(
            Picture(Icon("cue", 170), Box().Size(240, 240).As(out _logo), Icon("cue azure", 170)).As(out _pictures[0]),
            Picture(Icon("coins 3", 160), Sign("next", 44), Icon("lootbox bronze", 170), Sign("next", 44), Icon("gift", 200)).As(out _pictures[1]),
            Picture(Icon("heart", 160), Icon("heart", 160), Icon("heart broken", 160)).As(out _pictures[2]))
            .On(new Poster(Palette.offer)).Height(320).Flex().As(out _field),
        Text("", DialogTitle).As(out _title),
        Text("", Message).With<Text>(text => text.alignment = Anchor.TopLeft).Height(120).As(out _text),
        New(static () => new PageTurner(PagesCount), out _pageTurner).Flex());

    private static Node Picture(params Node[] things) => Row(things).Spacing(Space.Padding);

    private void ShowScreen(int index)
    {
        _pageTurner.Show(index);
        (_title.text, _text.text) = (Texts.Get($"WinStreakRule{index + 1}Title"), Texts.Get($"WinStreakRule{index + 1}Text", _maxStreakCount));
        for (var page = 0; page < PagesCount; page++)
            _pictures[page].SetActive(page == index);
    }

    public sealed record Context(EventLook look, int maxStreakCount);
}

/// <summary>Sells a life to a player who has none left.</summary>
[Original("Prefabs/Menus/Events/WinStreakApproveMatchEntryByHardMenu")]
public sealed class WinStreakApproveMatchEntryByHardMenu : ClosableMenu, IMenu<WinStreakApproveMatchEntryByHardMenu.Context>
{
    private UiInputClickRegistrator _purchaseClickRegistrator;
    private HardCurrencyPriceWidget _hardCurrencyPriceWidget;

    public IClickRegistrator purchaseClickRegistrator => _purchaseClickRegistrator;

    public void Prepare(Context context) => _hardCurrencyPriceWidget.SetPriceWithFormat(new() { amount = context.hardPrice });

    public override void ShowExample()
    {
        Prepare(new(10));
        base.ShowExample();
    }

    protected override Node Build() => PictureDialog(Rarity.Rare, Icon("heart broken", 280),
        Text("WinStreakNoLivesTitle", DialogTitle),
        Text("WinStreakNoLivesText", Message),
        Buttons(BigButton(Pay, "WinStreakBuyLife", New(out _hardCurrencyPriceWidget)).As(out _purchaseClickRegistrator)));

    public sealed record Context(long hardPrice);
}
