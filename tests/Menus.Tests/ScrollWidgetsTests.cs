/*
 * Drives scrolling widgets frame by frame: a carousel moved by its arrows and then by its timer,
 * and a header that stays in view while its section scrolls past.
 */
using Client.Ui.Base;
using Orvex;
using static Orvex.Nodes;

namespace Menus.Tests;

public class ScrollWidgetsTests
{
    private readonly Engine _engine = new();

    [Fact]
    public void ACarouselFollowsItsArrowsAndThenGoesRoundByItself()
    {
        Show(New(out SampleCarousel sample));
        var (carousel, visited) = (sample.carousel, new List<int>());
        sample.ShowExample();
        Wait(.5);
        // Subscribed only after the carousel has settled on index 1, so the initial placement is
        // not recorded.
        carousel.onClosestWidgetChanged += visited.Add;

        foreach (var scroll in new Action[] { carousel.ScrollToLeft, carousel.ScrollToLeft, carousel.ScrollToRight })
        {
            scroll();
            Wait(1);
        }
        // The second scroll to the left finds the carousel already at 0 and raises no event.
        Assert.Equal([0, 1], visited);

        Wait(19);
        // 19 seconds hold four delays of 4 seconds: three lead to 2, 3 and 4, and the fourth
        // returns to 0, passing 3, 2 and 1.
        Assert.Equal([0, 1, 2, 3, 4, 3, 2, 1, 0], visited);
    }

    /// <summary>
    /// The header is 100 wide in a section of 600, so it can move 500 at most.
    /// </summary>
    [Theory]
    [InlineData(0, 0)]
    [InlineData(250, 250)]
    [InlineData(550, 500)]
    public void AHeaderStaysInViewButInsideItsSection(float scrolled, float position)
    {
        var section = Box(Box().At(Anchor.Left).Size(100, 50).As(out RectTransform header)).Size(600, 100).As(out ScrollThenFixContent fixer);
        (fixer.axis, fixer.content, fixer.contentArea) = (RectAxis.Horizontal, header, section.rect);
        Show(Scroll(RectAxis.Horizontal, Row(section, Box().Size(2000, 100)), out var view).At(Anchor.Center).Size(400, 100));
        Wait(.1);

        view.content!.anchoredPosition = view.content.anchoredPosition with { X = -scrolled };
        Wait(.1);

        Assert.Equal(position, header.worldRect.min.X - section.rect.worldRect.min.X, .5f);
    }

    private void Show(Node node)
    {
        var canvas = new SceneObject("canvas");
        canvas.AddComponent<Canvas>();
        new Node(canvas).Add(node);
    }

    private void Wait(double seconds)
    {
        for (var frame = 0; frame < seconds * 60; frame++)
            _engine.Step();
    }
}
