using Art.Theme;
using Client.Ui.Offers;
using Common.Ui.Buttons;
using Orvex;
using QuarnMobile.Orvex.Utilities.Transform;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.ShopMenu.Offers;

public sealed class OffersSectionWidget : KelvoBehavior
{
    private SceneObject _noActiveOffersContent;
    private SceneObject _activeOffersContent;
    private ScrollWidget _scrollWidget;
    private RectTransform _indicatorsRoot;
    private ScrollableWidgetColoredIndicatorElement _indicatorWidgetPrefab;
    private SceneObject _scrollButtonsGo;
    private UiInputClickRegistrator _scrollLeftClickRegistrator;
    private UiInputClickRegistrator _scrollRightClickRegistrator;

    public ScrollWidget scrollWidget => _scrollWidget;
    public IClickRegistrator scrollLeftClickRegistrator => _scrollLeftClickRegistrator;
    public IClickRegistrator scrollRightClickRegistrator => _scrollRightClickRegistrator;

    /// <summary>Also brings the current offer to the middle at once.</summary>
    public void RefreshState(IState state)
    {
        _noActiveOffersContent.SetActive(state is NoOffersState);
        _activeOffersContent.SetActive(state is OffersState);
        if (state is not OffersState offers)
            return;
        _scrollWidget.Prepare();
        RefreshOffers(offers);
    }

    /// <summary>Leaves the carousel where it is, be it under the player's finger.</summary>
    public void RefreshOffers(OffersState state)
    {
        var needEnableScroll = state.count > 1;
        _scrollWidget.Fill(state.leftSlotFiller, state.currentSlotFiller, state.rightSlotFiller);
        _scrollWidget.SetScrollEnable(needEnableScroll);
        _scrollButtonsGo.SetActive(needEnableScroll);
        _indicatorsRoot.ResizeGrid(_indicatorWidgetPrefab, needEnableScroll ? state.count : 0, (indicator, i) => indicator.SetActive(i == state.selectedIndex));
    }

    protected override Node Build()
    {
        const float IndicatorsHeight = 40;
        Original(out _indicatorWidgetPrefab);
        return Box(
            Column(Icon("shop", 220), Text("ShopNoOffersTitle", Title), Text("ShopNoOffersText", Message)).Spacing(Space.Row).Fill().As(out _noActiveOffersContent),
            Box(
                New(out _scrollWidget).Fill(-Space.Margin, 0, -Space.Margin, IndicatorsHeight),
                Box(
                    RoundButton(OnDark, "back", 88).At(Anchor.Left).As(out _scrollLeftClickRegistrator),
                    RoundButton(OnDark, "next", 88).At(Anchor.Right).As(out _scrollRightClickRegistrator)).Fill(0, 0, 0, IndicatorsHeight).As(out _scrollButtonsGo),
                Row().Spacing(Space.Snug).At(Anchor.Bottom).Height(IndicatorsHeight).As(out _indicatorsRoot)).Fill().As(out _activeOffersContent));
    }

    public interface IState : ShopMenu.IActiveSection;

    public sealed record NoOffersState : IState;

    /// <summary>An offer that is alone has no neighbours; of two, the other stands on both sides.</summary>
    public sealed record OffersState(int count, int selectedIndex, ISlotFiller currentSlotFiller, ISlotFiller? leftSlotFiller, ISlotFiller? rightSlotFiller) : IState;
}
