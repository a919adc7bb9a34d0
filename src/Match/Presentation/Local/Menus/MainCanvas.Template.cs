using Art.Theme;
using Orvex;
using QuarnMobile.Ui.AnimationController;
using Ui.Templates;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Core.Menus;

partial class MainCanvas
{
    private const float BackgroundAlpha = .62f;
    private const int PanelsOrder = 100;

    protected override Node Build()
    {
        var color = Palette.night.ToColor();
        var root = Box(
            Box().Fill().Name("Screens").As(out _screensRoot),
            Box(
                Clickable(Box().Fill().Name("Background")).With<Canvas>(canvas => canvas.sortOrder = 1).As(out Image background)
                    .With<PingPongAnimationController>(animation => animation.Clip(.2f)
                        .Track(alpha => background.color = color.WithAlpha(alpha), 0, BackgroundAlpha, ease: Ease.Linear)
                        .Track(alpha => background.raycastTarget = alpha > 0, 0, 1, ease: Ease.Linear))
                    .As(out _dialogsBackgroundClickRegistrator).As(out _dialogsBackgroundAnimationController))
                .Fill().Name("Dialogs").As(out _dialogsRoot),
            Box().Fill().Name("Panels").As(out _panelsRoot));
        background.color = color.WithAlpha(0);
        return root.As(out _canvas);
    }
}
