namespace QuarnMobile.Ui.ActivityMenuComponents.RootMenu;

/// <summary>For screens that fill the window.</summary>
public sealed class RootMenuActivityMenuComponent : AnimatedActivityMenuComponent
{
    /// <summary>A flow needs a moment to bring its next screen, and the one below would flash up in between.</summary>
    protected override void OnDisabled() => engine.HoldPicture(frames: 3);
}
