/*
 * Explains an event in numbered pictures that appear one after another, inside a dialog shared by
 * the events. The dialog's Prepare puts the event's own info widget into its content root and
 * passes it the two numbers for the texts. That widget sets its texts and rewinds its clip, and
 * ShowInfo then plays the clip. Call Prepare before ShowInfo, since the dialog has no widget until
 * then.
 */
using System.Collections;
using Art.Theme;
using Common.CancellationToken;
using Common.Ui.Buttons;
using Common.Ui.TextLocalization;
using Orvex;
using QuarnMobile.Orvex.Utilities.Transform;
using QuarnMobile.Ui.MenuSystem;
using SkiaSharp;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.Pve.Events;

/// <summary>An event's rules in three pictures, which come in one after another.</summary>
/// <param name="textsKey">With "Title", and with "Rules1" to "Rules3" at its end.</param>
public abstract class EventInfoWidget(string textsKey, SKColor color, params string[] icons) : KelvoBehavior, IExample
{
    /// <summary>
    /// The length fits three pictures: the last starts at .4 and has grown to full size at .8. A
    /// fourth would need until 1.0, so a longer list needs a longer clip.
    /// </summary>
    private readonly Clip _presentation = new("presentation", .8f);
    /// <summary>
    /// One entry for each icon, filled by Step during Build; Prepare fails on a widget that isn't
    /// built.
    /// </summary>
    private readonly TextLocalization[] _rules = new TextLocalization[icons.Length];

    /// <summary>For rules that have room for two numbers.</summary>
    public void Prepare(long first = 0, long second = 0)
    {
        // Each rule gets both numbers, whether its text has room for them or not.
        Array.ForEach(_rules, rule => rule.Format(first, second));
        _presentation.Apply(0);
    }

    /// <summary>
    /// The token is made here and handed to nobody else, so a caller can't cancel the clip through
    /// it.
    /// </summary>
    public IEnumerator ShowInfo() => _presentation.Play(new CancellationToken());

    public void ShowExample()
    {
        Prepare(7, 60);
        _presentation.Apply(_presentation.length);
    }

    protected override Node Build() => Column(Text($"{textsKey}Title", DialogTitle), Row([.. icons.Select(Step)]).Spacing(Space.Cards).Align(Anchor.Top))
        .Stretch().Spacing(Space.Cards).Width(1220).Fit(false);

    /// <summary>
    /// Builds one picture with its rule and adds its two tracks to the shared clip. The index sets
    /// the number, the text key and the start: index 1 gives "2", a key ending in "Rules2", and a
    /// fade from .2 to .4 while the growth runs on to .6. Only the last picture gets rays.
    /// </summary>
    private Node Step(string icon, int index)
    {
        var step = Column(
                Stack(Icon(icon, 190), Ball(Palette.Ball(index + 1), 56, out var number).At(Anchor.TopLeft, Space.Snug, -Space.Snug))
                    .On(new PictureField(color, rays: index == icons.Length - 1, Corner.Row)).Height(270),
                Pattern($"{textsKey}Rules{index + 1}", Body, out _rules[index]).Style(Centered))
            .Stretch().Spacing(Space.Row).Width(0).Flex();
        number.text = $"{index + 1}";
        _presentation
            .Track(value => step.alpha = value, 0, 1, index * .2f, index * .2f + .2f)
            .Track(value => step.Scale(value), .8f, 1, index * .2f, index * .2f + .4f, Ease.OutBack);
        return step;
    }
}

/// <summary>The rules of any of the three events.</summary>
[Original("Prefabs/Menus/PveEventInfoMenu")]
public sealed class PveEventInfoMenu : BaseClosableMenu, IMenu<PveEventInfoMenu.Context>
{
    private RectTransform _contentRoot;
    private UiInputClickRegistrator _confirmClickRegistrator;
    private EventInfoWidget _infoWidget;

    public IClickRegistrator confirmClickRegistrator => _confirmClickRegistrator;

    public void Prepare(Context context)
    {
        // Keeps the widget that now stands in the root, not the prefab, because ShowInfo has to
        // play the clip of the visible one.
        _infoWidget = _contentRoot.ResizeGrid(context.infoWidgetPrefab);
        _infoWidget.Prepare(context.firstNumber, context.secondNumber);
    }

    public IEnumerator ShowInfo() => _infoWidget.ShowInfo();

    public override void ShowExample()
    {
        Prepare(new(Pitfall.PitfallInfoWidget.prefab));
        // Replaces the default zeros from Prepare with sample numbers and jumps to the end of the
        // clip, so that the pictures are visible without playing it.
        _infoWidget.ShowExample();
        base.ShowExample();
    }

    protected override Node Build() => WideDialog(
        Stack().As(out _contentRoot),
        Row(Button(Other, "PveEventInfoClose").Width(320).As(out _confirmClickRegistrator)).Flex());

    public sealed record Context(EventInfoWidget infoWidgetPrefab, long firstNumber = 0, long secondNumber = 0);
}
