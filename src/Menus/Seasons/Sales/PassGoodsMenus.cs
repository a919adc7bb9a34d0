using System.Numerics;
using Art.Theme;
using Client.Ui.Goods;
using Client.Ui.Goods.Cards;
using Client.Ui.Views.Goods;
using Common.Ui.Buttons;
using Common.Ui.Widgets.Prices;
using Orvex;
using QuarnMobile.Orvex.Utilities.Transform;
using QuarnMobile.Ui.MenuSystem;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.Seasons;

/// <summary>The pass rewards that a player has reached, with the price of having them.</summary>
public abstract class PassGoodsMenu(string titleKey, string textKey, string buyKey) : BaseSeasonMenu, IMenu<PassGoodsMenu.Context>
{
    private const float CardScale = .76f;
    private const int MostColumns = 7;

    private HeaderWidget _headerWidget;
    private ScrollView _scrollRect;
    private GridLayout _goods;
    private IapPriceWidget _iapPriceWidget;
    private UiInputClickRegistrator _closeClickRegistrator;
    private UiInputClickRegistrator _buyClickRegistrator;

    public IClickRegistrator closeClickRegistrator => _closeClickRegistrator;
    public IClickRegistrator buyClickRegistrator => _buyClickRegistrator;
    public IReadOnlyList<SummaryPanelItemContainer> containers { get; private set; } = [];

    public void Prepare(Context context)
    {
        Decorate(context.heading.look);
        _headerWidget.Fill(context.heading);
        _iapPriceWidget.SetPrice(context.iapPriceView);
        var count = context.goodViews.Length;
        // the fewer they are, the larger they are built, so that they fill the shelf
        var scale = count switch { <= 4 => 1.3f, < MostColumns => .87f, _ => CardScale };
        Original(() => new SummaryPanelItemContainer(scale), out SummaryPanelItemContainer original);
        _goods.cellSize = scale * new Vector2(GoodCardWidget.Width, GoodCardWidget.Height);
        // rows of like length, lest the last card stands alone
        var rows = 1 + (count - 1) / MostColumns;
        _goods.columns = (count + rows - 1) / rows;
        containers = _goods.rect.ResizeGrid(original, count, (card, index) => card.Fill(context.goodViews[index], false));
        _scrollRect.vertical = rows > 2;
        _scrollRect.verticalNormalizedPosition = 1;
    }

    public override void ShowExample()
    {
        base.ShowExample();
        Prepare(SeasonExamples.passGoods);
    }

    protected sealed override Node Build()
    {
        const float ShelfHeight = 2 * GoodCardWidget.Height * CardScale + 3 * Space.Cards;
        var goods = Grid(0, 0).Spacing(Space.Cards).Padding(Space.Cards).Align(Anchor.Center).As(out _goods);
        return SeasonScreen(
            Rays(.25f).At(Anchor.Center, 0, -60),
            New(static () => new(isNarrow: true), out _headerWidget).At(Anchor.TopLeft, Space.Margin, -Space.Margin),
            Column(
                    Text(titleKey, Display),
                    Text(textKey, Message).Style(Centered),
                    Scroll(RectAxis.Vertical, Stack(goods).With<LayoutElement>(element => element.minHeight = ShelfHeight), out _scrollRect).Height(ShelfHeight).Flex(),
                    BigButton(Pay, buyKey, New(static () => new IapPriceWidget(ButtonNumber), out _iapPriceWidget)).Width(520).As(out _buyClickRegistrator))
                .Spacing(Space.Small).At(Anchor.Center, 0, -50).Width(1640),
            RoundButton(OnDark, "close").Style(Closes).At(Anchor.TopRight, -Space.Margin, -Space.Padding).As(out _closeClickRegistrator));
    }

    public sealed record Context(SeasonHeading heading, BaseGoodView[] goodViews, IapPriceView iapPriceView);
}

/// <summary>After a match, while the season runs.</summary>
[Original("Prefabs/Menus/SeasonProgressMenu")]
public sealed class SeasonProgressMenu() : PassGoodsMenu("SeasonProgressTitle", "SeasonProgressText", "SeasonProgressBuy");

/// <summary>Once, when the season is over.</summary>
[Original("Prefabs/Menus/LastChanceMenu")]
public sealed class LastChanceMenu() : PassGoodsMenu("LastChanceTitle", "LastChanceText", "LastChanceBuy");

[Original("Prefabs/Menus/LastChanceLeaveApproveMenu")]
public sealed class LastChanceLeaveApproveMenu : BaseMenu, IMenu
{
    private UiInputClickRegistrator _backClickRegistrator;
    private UiInputClickRegistrator _leaveClickRegistrator;

    public IClickRegistrator backClickRegistrator => _backClickRegistrator;
    public IClickRegistrator leaveClickRegistrator => _leaveClickRegistrator;

    public void Prepare()
    {
    }

    protected override Node Build() => Notice(Palette.season.Lighter(14), "season card", "LastChanceLeaveTitle",
        Text("LastChanceLeaveText", Message),
        Buttons(Button(Quiet, "LastChanceLeave").As(out _leaveClickRegistrator), Button(Start, "LastChanceStay").Style(Closes).As(out _backClickRegistrator)));
}
