/*
 * Wraps the spin button so that one node serves as both the picture of the present spin and the
 * source of clicks. Others read the clicks through clickRegistrator; nothing here reacts to them.
 */
using System.Numerics;
using Common.Core.Hud;
using Common.Core.Processes.UserInputs.Api;
using Common.Ui.Buttons;
using Orvex;
using static Common.Core.Hud.HudParts;

namespace Common.Core.Ui.ControlHandlers;

/// <summary>Opens the choice of spin, and shows the present one.</summary>
public sealed class SpinButtonHandler : KelvoBehavior, ISpinView, ISpinButtonView
{
    private SpinBallPicture _aim;
    private UiInputClickRegistrator _clickRegistrator;

    public IUiInputClickRegistrator clickRegistrator => _clickRegistrator;

    public void SetSpinPosition(Vector2 spinPosition) => _aim.spin = spinPosition;

    public void SetVisible(bool visible) => sceneObject.SetActive(visible);

    protected override Node Build() => SpinButton().As(out _aim).As(out _clickRegistrator);
}
