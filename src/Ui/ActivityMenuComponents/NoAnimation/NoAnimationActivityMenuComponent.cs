using System.Collections;

namespace QuarnMobile.Ui.ActivityMenuComponents.NoAnimation;

/// <summary>The menu is there at once and gone at once.</summary>
public sealed class NoAnimationActivityMenuComponent : CanvasActivityMenuComponent
{
    protected override IEnumerator ShowProcess()
    {
        yield return null;
    }

    protected override void ShowImmediately() { }

    protected override IEnumerator HideProcess()
    {
        yield return null;
    }

    protected override void HideImmediately() { }
}
