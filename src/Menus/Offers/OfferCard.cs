using Art.Theme;
using Common.Ui.Buttons;
using Common.Ui.Widgets.Prices;
using Orvex;
using QuarnMobile.Ui.AnimationController;
using SkiaSharp;
using Ui.Templates;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.Offers;

/// <summary>An offer on a poster.</summary>
public abstract class BaseOfferCardWidget(SKColor color) : KelvoBehavior
{
    public const float Width = 1120;
    public const float Height = 660;

    private const float PictureWidth = 470;

    protected static Node InfoButton(ButtonKind kind, out UiInputClickRegistrator click) => RoundButton(kind, "info", 56).As(out click);

    protected Node Ground(float lightX, float lightY, params Node?[] content) =>
        Box(content).On(new Poster(color, lightX, lightY, rays: true, Corner.LargeCard)).Size(Width, Height);

    /// <summary>A picture at the left; beside it a slogan, what is offered, and the ways to have it.</summary>
    protected Node Showcase(Node picture, string sloganKey, Node info, Node goods, params Node?[] choices) => Ground(.21f, .46f,
        picture.At(Anchor.Left).Size(PictureWidth, Height),
        Column(
            Row(Text(sloganKey, Title).Width(0).Flex(), info).Spacing(Space.Row),
            goods.Height(0).Flex(1, 1),
            Row(choices).Spacing(Space.Row).Align(Anchor.Right))
            .Stretch().Spacing(Space.Cards).Fill(PictureWidth, Space.Margin, Space.Margin, Space.Margin));
}

/// <summary>What of an offer is bought by itself.</summary>
public interface IOfferEntry
{
    /// <summary>Empty where the whole offer is one purchase.</summary>
    string entryKey { get; }

    IClickRegistrator buyClickRegistrator { get; }
    IClickRegistrator infoClickRegistrator { get; }

    /// <summary>While its offer has the player's attention.</summary>
    void StepForward(bool isForward) { }
}

/// <summary>The card of an offer that runs out, and that advertises the gift for the first purchase.</summary>
public abstract class BaseOfferWidget(SKColor color) : BaseOfferCardWidget(color)
{
    private TimerWidget _timerWidget;
    private UiInputClickRegistrator _firstIapGiftClickRegistrator;

    public abstract IEnumerable<IOfferEntry> entries { get; }
    public IClickRegistrator firstIapGiftClickRegistrator => _firstIapGiftClickRegistrator;

    public void ShowEffects(bool needShow)
    {
        foreach (var entry in entries)
            entry.StepForward(needShow);
    }

    protected void Show(CountdownTimerContext? countdownTimerContext, bool firstPurchaseGiftLabelActive)
    {
        _timerWidget.sceneObject.parent!.SetActive(countdownTimerContext != null);
        if (countdownTimerContext != null)
            _timerWidget.Launch(countdownTimerContext);
        _firstIapGiftClickRegistrator.sceneObject.SetActive(firstPurchaseGiftLabelActive);
    }

    protected Node Countdown() => OfferParts.Countdown(out _timerWidget);

    protected Node GiftButton() => OfferParts.GiftButton(OnDark).As(out _firstIapGiftClickRegistrator);

    /// <summary>A slogan along the top, and a paper card for each entry below it.</summary>
    protected Node Shelf(string sloganKey, Node entriesRow) => Ground(.5f, .55f,
        Column(
            Row(Text(sloganKey, Title).Width(0).Flex(), GiftButton(), Countdown()).Spacing(Space.Row).Height(70),
            entriesRow.Stretch().Spacing(Space.Cards).Height(0).Flex(1, 1))
            .Stretch().Spacing(Space.Cards).Fill(Space.Padding));
}

/// <summary>What the cards with one price have in common.</summary>
public sealed record OfferTerms(CountdownTimerContext countdownTimerContext, IIapPriceTextProvider iapPriceTextProvider, bool firstPurchaseGiftLabelActive);

public abstract class SinglePriceOfferWidget(SKColor color) : BaseOfferWidget(color), IOfferEntry
{
    private IapPriceWidget _iapPriceWidget;
    private UiInputClickRegistrator _buyClickRegistrator;
    private UiInputClickRegistrator _infoClickRegistrator;

    public override IEnumerable<IOfferEntry> entries => [this];
    public string entryKey => "";
    public IClickRegistrator buyClickRegistrator => _buyClickRegistrator;
    public IClickRegistrator infoClickRegistrator => _infoClickRegistrator;

    protected void Show(OfferTerms terms)
    {
        Show(terms.countdownTimerContext, terms.firstPurchaseGiftLabelActive);
        _iapPriceWidget.SetPrice(new() { priceTextProvider = terms.iapPriceTextProvider });
    }

    protected Node Showcase(Node picture, string sloganKey, Node goods) => Showcase(
        picture.Add(Countdown().At(Anchor.Bottom, 0, 60)), sloganKey, InfoButton(OnDark, out _infoClickRegistrator), goods,
        GiftButton(),
        BigButton(Pay, "", New(static () => new IapPriceWidget(Number), out _iapPriceWidget)).Flex().As(out _buyClickRegistrator));
}

internal static class OfferParts
{
    public static Node Countdown(out TimerWidget timer) =>
        Row(New(static () => new TimerWidget(RowNumber, withRow: true), out timer)).On(new Ribbon(Palette.ink, Corner.Hollow)).Padding(Space.Cards, 0).Height(60);

    public static Node GiftButton(ButtonKind kind) => Button(kind, "OfferGift", Icon("gift", 48));

    /// <summary>One thing of a picture, moved from its middle.</summary>
    public static Node Thing(string icon, float size, float x, float y, float degrees = 0) => Icon(icon, size).At(Anchor.Center, x, y).Turn(degrees);

    /// <summary>The paper of one entry among several. Its thing grows when the entry's clip plays.</summary>
    public static Node Entry(Node field, Node thing, out PingPongAnimationController attention, params Node?[] below)
    {
        var card = Card([field.Height(0).Flex(1, 1), .. below]).Stretch().Padding(Space.Snug).Width(0).Flex().As(out attention);
        attention.Clip(.35f).Track(scale => thing.Scale(scale), .86f, 1, ease: Ease.OutBack);
        return card;
    }

    /// <summary>From where it stands, whichever way it is playing.</summary>
    public static void Lead(this PingPongAnimationController attention, bool forward)
    {
        attention.SetNormalizedTimeWithStop(attention.normalizedTime);
        attention.Play(forward);
    }
}
