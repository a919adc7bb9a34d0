using Orvex;

namespace QuarnMobile.Ui.ActivityMenuComponents.RootMenu;

/// <summary>A screen comes and goes all at once, as it fills the window: what was seen before fades away over it, and over what follows.</summary>
public sealed class SoftChange : KelvoBehavior
{
    protected override void OnEnabled() => engine.renderer.FadeLastPicture();

    protected override void OnDisabled() => engine.renderer.FadeLastPicture();
}
