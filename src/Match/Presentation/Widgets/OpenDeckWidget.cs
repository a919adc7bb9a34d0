using Common.Core.Hud;
using Common.Ui.Buttons;
using Orvex;
using QuarnMobile.Orvex.Utilities.Transform;
using static Orvex.Nodes;

namespace Common.Core.Common.Ui;

/// <summary>Opens the deck of cues, and warns when one of them has to be charged.</summary>
public sealed class OpenDeckWidget : KelvoBehavior
{
    private RectTransform _cueRoot;
    private SceneObject _emptyCueChargeMark;
    private UiInputClickRegistrator _clickRegistrator;

    public IUiInputClickRegistrator clickRegistrator => _clickRegistrator;

    public void SetCue(SceneObject cuePreviewTemplate)
    {
        _cueRoot.DestroyChildren();
        cuePreviewTemplate.Instantiate(_cueRoot).rect.Stretch();
    }

    public void Refresh(bool needShowEmptyCueChargesEffect) => _emptyCueChargeMark.SetActive(needShowEmptyCueChargesEffect);

    protected override Node Build() => HudParts.CueButton(Box().As(out _cueRoot), out _emptyCueChargeMark).As(out _clickRegistrator);
}
