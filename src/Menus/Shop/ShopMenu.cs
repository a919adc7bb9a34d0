using Art.Theme;
using Client.Ui.Goods;
using Client.Ui.ShopMenu.CoreParametersBoosters;
using Client.Ui.ShopMenu.Cues;
using Client.Ui.ShopMenu.Currency;
using Client.Ui.ShopMenu.LootBoxes;
using Client.Ui.ShopMenu.Offers;
using Client.Ui.Views.Badges;
using Client.Ui.Views.Shop;
using Client.Ui.Views.Shop.Currency;
using Orvex;
using QuarnMobile.Ui.MenuSystem;
using Ui.Templates;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.ShopMenu;

[Original("Prefabs/Menus/ShopMenu")]
public sealed class ShopMenu : BaseMenu, IMenu<ShopMenu.Context>
{
    private NavigationWidget _navigationWidget;
    private CurrencySectionWidget _currencySectionWidget;
    private OffersSectionWidget _offersSectionWidget;
    private CuesSectionWidget _cuesSectionWidget;
    private LootBoxesSectionWidget _lootBoxesSectionWidget;
    private CoreParametersBoostersSectionWidget _coreParametersBoostersSectionWidget;

    public NavigationWidget navigationWidget => _navigationWidget;
    public CurrencySectionWidget currencySectionWidget => _currencySectionWidget;
    public OffersSectionWidget offersSectionWidget => _offersSectionWidget;
    public CuesSectionWidget cuesSectionWidget => _cuesSectionWidget;
    public LootBoxesSectionWidget lootBoxesSectionWidget => _lootBoxesSectionWidget;
    public CoreParametersBoostersSectionWidget coreParametersBoostersSectionWidget => _coreParametersBoostersSectionWidget;

    public static SectionMode GetSectionMode(IActiveSection activeSection) => activeSection switch
    {
        CurrencySectionWidget.IActiveTabContext => SectionMode.Currency,
        OffersSectionWidget.IState => SectionMode.Offers,
        CuesSectionWidget.Context => SectionMode.Cues,
        LootBoxesSectionWidget.Context => SectionMode.LootBoxes,
        CoreParametersBoostersSectionWidget.Context => SectionMode.CoreParametersBoosters,
        _ => throw new Exception("Unhandled IActiveSectionContext type"),
    };

    public void Prepare(Context context)
    {
        RefreshActiveSections(context.activeSection);
        _navigationWidget.SetSelectedSection(GetSectionMode(context.activeSection));
        foreach (var toggle in _navigationWidget.toggleControllers)
            toggle.sceneObject.SetActive(!context.disabledSections.Contains(toggle.mode));
        RefreshNavigationBadges(context.badgesCounterView);
    }

    public void RefreshActiveSections(IActiveSection activeSection)
    {
        Show<CurrencySectionWidget.IActiveTabContext>(_currencySectionWidget, _currencySectionWidget.Prepare);
        Show<OffersSectionWidget.IState>(_offersSectionWidget, _offersSectionWidget.RefreshState);
        Show<CuesSectionWidget.Context>(_cuesSectionWidget, _cuesSectionWidget.Prepare);
        Show<LootBoxesSectionWidget.Context>(_lootBoxesSectionWidget, _lootBoxesSectionWidget.Prepare);
        Show<CoreParametersBoostersSectionWidget.Context>(_coreParametersBoostersSectionWidget, _coreParametersBoostersSectionWidget.Prepare);

        void Show<T>(KelvoBehavior section, Action<T> prepare)
        {
            section.sceneObject.SetActive(activeSection is T);
            if (activeSection is T context)
                prepare(context);
        }
    }

    public void RefreshNavigationBadges(Views.Shop.BadgesCounterView badges)
    {
        _navigationWidget.SetBadge(SectionMode.Cues, badges.cuesBadgesCount);
        _navigationWidget.SetBadge(SectionMode.Currency, badges.softCurrencyBadgesCount);
        _currencySectionWidget.navigationWidget.SetBadge(TabMode.Soft, badges.softCurrencyBadgesCount);
    }

    public override void ShowExample()
    {
        var news = new BadgesCount { primaryNotificationsCount = 1 };
        Prepare(new(new CurrencySectionWidget.HardCurrencyActiveTabContext(GoodExamples.gemPacks, true),
            new() { cuesBadgesCount = news, softCurrencyBadgesCount = news }, []));
        base.ShowExample();
    }

    protected override Node Build() => LobbyScreen(
        New(out _currencySectionWidget).Fill(),
        New(out _offersSectionWidget).Fill(0, TabsRoom),
        New(out _cuesSectionWidget).Fill(),
        New(out _lootBoxesSectionWidget).Fill(0, TabsRoom),
        New(out _coreParametersBoostersSectionWidget).Fill(0, TabsRoom),
        New(out _navigationWidget).At(Anchor.TopLeft));

    /// <summary>What one of the five sections shows.</summary>
    public interface IActiveSection;

    /// <param name="disabledSections">They have no tab.</param>
    public sealed record Context(IActiveSection activeSection, Views.Shop.BadgesCounterView badgesCounterView, SectionMode[] disabledSections);
}

public sealed class NavigationWidget : BaseNavigationWidget<SectionMode>
{
    protected override Node Build() => TabBar(
        SectionTab(SectionMode.Offers, "gift", "ShopOffersTab"),
        SectionTab(SectionMode.Currency, "gem", "ShopCurrencyTab"),
        SectionTab(SectionMode.Cues, "cue", "ShopCuesTab"),
        SectionTab(SectionMode.LootBoxes, "chest", "ShopBoxesTab"),
        SectionTab(SectionMode.CoreParametersBoosters, "glove leather", "ShopBoostersTab"));
}

internal static class ShopParts
{
    public const int ShelfLength = 3;

    /// <summary>Six cards in two rows that share all the room.</summary>
    public static Node Shelves(IEnumerable<KelvoBehavior> cards) => Column(
    [
        .. cards.Chunk(ShelfLength).Select(row =>
            Row([.. row.Select(card => new Node(card.sceneObject).Width(0).Flex())]).Stretch().Spacing(Space.Cards).Height(0).Flex(1, 1))
    ]).Stretch().Spacing(Space.Cards);

    /// <summary>Tall cards side by side.</summary>
    public static Node Stalls(params Node?[] cards) => Row(cards).Stretch().Spacing(Space.Cards);

    /// <summary>Paper with a picture that takes the room left by the words and the price below it.</summary>
    public static Node Stall(Node picture, params Node?[] below)
        => Card(picture.Height(0).Flex(1, 1), Column(below).Stretch().Spacing(Space.Small).Padding(Space.Snug, 0, Space.Snug, Space.Snug))
            .Stretch().Padding(Space.Snug).Spacing(Space.Small).Width(0).Flex();

    /// <summary>A thing on coloured ground; it grows with the ground.</summary>
    /// <param name="share">How much of the ground it takes.</param>
    public static Node Ware(float share, out Image thing, out Surface ground)
    {
        var margin = (1 - share) / 2;
        return Box(Box().Fill().Anchor(margin, margin, 1 - margin, 1 - margin).With<Image>(image => image.keepsAspect = true).As(out thing)).As(out ground);
    }

    /// <summary>Hangs over the top left of a stall.</summary>
    public static Node Flag(string key) => Ribbon(Palette.coral, key).At(Anchor.TopLeft, Space.Cards, Space.Small);
}
