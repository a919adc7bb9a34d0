namespace QuarnMobile.Ui.ActivityMenuComponents.RootMenu;

/// <summary>For screens that fill the window.</summary>
public sealed class RootMenuActivityMenuComponent : AnimatedActivityMenuComponent;
