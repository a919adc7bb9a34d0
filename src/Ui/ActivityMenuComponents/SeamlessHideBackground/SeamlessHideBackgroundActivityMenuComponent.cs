namespace QuarnMobile.Ui.ActivityMenuComponents.SeamlessHideBackground;

/// <summary>For menus that follow each other on one background.</summary>
public sealed class SeamlessHideBackgroundActivityMenuComponent : AnimatedActivityMenuComponent;
