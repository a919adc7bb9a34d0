using Common.Ui.Buttons;
using Orvex;

namespace Common.Core.Common.Ui;

/// <summary>Opens the deck of cues, and warns when one of them has to be charged.</summary>
public sealed partial class OpenDeckWidget : KelvoBehavior
{
    private SceneObject _emptyCueChargeMark;
    private UiInputClickRegistrator _clickRegistrator;

    public IUiInputClickRegistrator clickRegistrator => _clickRegistrator;

    public void Refresh(bool needShowEmptyCueChargesEffect) => _emptyCueChargeMark.SetActive(needShowEmptyCueChargesEffect);
}
