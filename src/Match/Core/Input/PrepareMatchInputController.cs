namespace Common.Core.Input;

/// <summary>Does nothing itself: it is there to be recorded.</summary>
public sealed class PrepareMatchInputController : IPrepareMatchInputController
{
    public void Prepare(byte[] physicsStateBytes, IPrepareMatchInputController.ScreenOverrideContext screenOverrideContext) { }
}
