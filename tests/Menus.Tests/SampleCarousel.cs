/*
 * Builds a carousel with an indicator below it and fills it with five pages made from one prefab.
 * `Build` creates the prefab and the carousel, so it has to run before `ShowExample` uses them.
 */
using Art.Theme;
using Client.Ui.Base;
using Orvex;
using QuarnMobile.Orvex.Utilities.Transform;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Menus.Tests;

public sealed class SampleCarousel : KelvoBehavior, IExample
{
    private ScrollableWidget _carousel = null!;
    private Page _pagePrefab = null!;

    public ScrollableWidget carousel => _carousel;

    public void ShowExample() => _carousel.SetScrollableWidgets(_carousel.content.ResizeGrid(_pagePrefab, 5), initialIndex: 1);

    protected override Node Build()
    {
        Original(out _pagePrefab);
        var carousel = New(static () => new ScrollableWidget(autoscrollTimeDelay: 4), out _carousel).Size(1100, 480);
        // The indicator takes the carousel from the field, so the carousel must be created first.
        return Column(carousel, New(() => new ScrollableWidgetContentIndicator(_carousel), out ScrollableWidgetContentIndicator _)).Spacing(Space.Row).Fit();
    }

    private sealed class Page : KelvoBehavior, ScrollableWidget.IScrollItem
    {
        private Node _card = null!;

        /// <summary>
        /// Fade 0 leaves the card opaque and fade 1 leaves it at alpha .4.
        /// </summary>
        public void SetFade(float fade) => _card.alpha = 1 - .6f * fade;

        protected override Node Build() => Poster(Palette.season, Icon("gift", 260)).Align(Anchor.Center).Size(420, 420).As(out _card);
    }
}
