using Common.Ui.Buttons;
using Orvex;

namespace Common.Core.Hud;

/// <summary>Hears of presses anywhere, and takes none from what is pressed.</summary>
public sealed class AnyPressRegistrator(Pointer pointer) : IUiInputClickRegistrator
{
    private int _knownPresses = pointer.pressCount;

    public bool isClicked => pointer.pressCount > _knownPresses;

    public void ResetClicked() => _knownPresses = pointer.pressCount;
}
