using Art.Theme;
using Common.Ui.Buttons;
using Orvex;
using QuarnMobile.Ui.AnimationController;
using Ui.Templates;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Core.Menus;

/// <summary>Dialogs and panels over the table, on the same paper as those of all other menus.</summary>
public static class DialogParts
{
    private const float ShowingTime = .26f;
    private const float SmallestScale = .95f;

    /// <summary>With a title and a button that closes it; as high as its content.</summary>
    public static Node MatchDialog(string titleKey, float width, params Node?[] content) =>
        MatchDialog(Text(titleKey, DialogTitle), width, content);

    public static Node MatchDialog(Node header, float width, params Node?[] content) =>
        Menu(Box(Growing(Sheet(Column(header, Group(content)).Padding(Space.Margin).Spacing(Space.Cards).Align(Anchor.TopLeft), width)
            .Add(CloseButton().With<CloseDialogButtonUi>()))).Fill());

    /// <summary>Looks like a dialog, but stands by itself: whoever shows it polls its clicks and hides it.</summary>
    public static Node MatchPanel(float width, out UiInputClickRegistrator closeClick, out UiInputClickRegistrator backgroundClick, Node content) =>
        Menu(Box(
            Clickable(Box().Fill()).With<Image>(image => image.color = Palette.night.ToColor().WithAlpha(.5f)).As(out backgroundClick),
            Growing(Sheet(content, width).Add(CloseButton().Style(Closes).As(out closeClick))))
        .Fill());

    /// <summary>Any other content, which fades in and grows a little.</summary>
    public static Node Menu(Node content) => Box(content).Fill().With<Menu>(menu =>
    {
        menu.animationController = menu.GetOrAdd<PingPongAnimationController>();
        menu.animationController.Clip(ShowingTime)
            .Track(alpha => content.alpha = alpha, 0, 1, 0, ShowingTime * .6f, Ease.Linear)
            .Track(scale => content.Scale(scale), SmallestScale, 1, ease: Ease.Out);
    });

    private static Node Sheet(Node content, float width) => content.On(new Paper(), true).Width(width).Fit(false);

    private static Node CloseButton() => RoundButton(Other, "close").At(Anchor.TopRight, 28, 28);
}
