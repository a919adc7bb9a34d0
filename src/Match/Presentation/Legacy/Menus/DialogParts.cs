using Art.Theme;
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
    public static Node MatchDialog(string titleKey, float width, params Node?[] content) => Menu(
        Column(Text(titleKey, DialogTitle), Group(content),
            RoundButton(Other, "close").At(Anchor.TopRight, 28, 28).With<CloseDialogButtonUi>())
        .Padding(Space.Margin).Spacing(Space.Cards).Align(Anchor.TopLeft).On(new Paper(), true).Width(width).Fit(false).At(Anchor.Center));

    /// <summary>Any other content, which fades in and grows a little.</summary>
    public static Node Menu(Node content) => Box(content).Fill().With<Menu>(menu =>
    {
        menu.animationController = menu.GetOrAdd<PingPongAnimationController>();
        menu.animationController.Clip(ShowingTime)
            .Track(alpha => content.alpha = alpha, 0, 1, 0, ShowingTime * .6f, Ease.Linear)
            .Track(scale => content.Scale(scale), SmallestScale, 1, ease: Ease.Out);
    });
}
