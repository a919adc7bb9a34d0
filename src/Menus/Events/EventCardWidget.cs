using Art.Theme;
using Client.Ui.Promotions;
using Client.Ui.ToolTips;
using Client.Ui.Views.Events;
using Common.Ui.Buttons;
using Orvex;
using QuarnMobile.Ui.PooledScroll;
using SkiaSharp;
using Ui.Templates;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.Events;

public sealed class EventCardWidget : PosterWidget
{
    public const float Width = 348;
    public const float Height = 620;

    private const float FlashSeconds = .5f;

    private UiInputClickRegistrator _clickRegistrator;
    private Surface _fadingGround;
    private ClipPlayer _rotation;

    public IClickRegistrator clickRegistrator => _clickRegistrator;

    /// <summary>Draws the eye to a card whose day has just begun anew. Its ground fades over the one that the next fill brings.</summary>
    public void ChangeRotation()
    {
        _fadingGround.picture = GetComponent<Surface>()!.picture;
        _rotation.Play();
    }

    protected override Poster CreateGround(SKColor color, bool rays) => new(color, .5f, .32f, rays);

    protected override Node Build()
    {
        var thing = Thing(250);
        return Clickable(Ground(
                Box().Fill().As(out _fadingGround).As(out Node fading),
                thing.At(Anchor.Top, 0, -80),
                Column(Heading(CardTitle).Style(Centered), Status(Body).Style(Centered), Countdown(RowNumber), FreeMark())
                    .Align(Anchor.Top).Spacing(Space.Snug).Fill(Space.Cards, 384, Space.Cards, Space.Cards)))
            .Size(Width, Height).As(out _clickRegistrator)
            .With<ClipPlayer>(player =>
            {
                player.playAutomatically = false;
                player.Add("rotation", FlashSeconds)
                    .Track(value => thing.Scale(value), (0, 1), (FlashSeconds / 2, 1.15f), (FlashSeconds, 1))
                    .Track(value => fading.alpha = value, 1, 0);
            }).As(out _rotation);
    }
}

/// <summary>An event's entry in the list; it has a card only while that can be seen.</summary>
public sealed class EventCardWidgetProxy(WidgetPool<EventCardWidget> pool, BaseEventCardView view) : ClickableWidgetProxy<EventCardWidget>(pool)
{
    private EventCardLook _look = EventCardLook.Of(view);

    public IClickRegistrator clickRegistrator => field ??= Follow(static card => card.clickRegistrator);

    /// <summary>Why the event can't be entered now; none when it can.</summary>
    public UntitledToolTipSetup? closedToolTipSetup => _look.closedKey is { } key ? new(placeholder.rectTransform, Direction.Down, key) : null;

    /// <summary>For the text of that tool tip.</summary>
    public int pointsToUnlock => _look.pointsToUnlock;

    public void Fill(BaseEventCardView newView)
    {
        _look = EventCardLook.Of(newView);
        widget?.Fill(_look.poster);
    }

    public void ChangeRotation() => widget?.ChangeRotation();

    protected override void FillInternal(EventCardWidget card) => card.Fill(_look.poster);
}
