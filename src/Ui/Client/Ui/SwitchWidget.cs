using Common.Ui.Buttons;
using Orvex;
using QuarnMobile.Ui.GraphicColorModifier;
using Ui.Templates;

namespace Client.Ui;

/// <summary>A switch that a flow turns when it was clicked. Locked, it only looks so: what a click then does is up to the flow.</summary>
public sealed partial class SwitchWidget : KelvoBehavior
{
    private UiInputClickRegistrator _clickRegistrator;
    private GraphicColorModifier _graphicColorModifier;
    private Switch _switch;
    private SceneObject[] _onContent = [];
    private SceneObject[] _offContent = [];

    public bool isClicked => _clickRegistrator.isClicked;

    /// <summary>Parts elsewhere in a menu that are on with the switch, and those that are on without it.</summary>
    public void SetUp(SceneObject[] onContent, SceneObject[] offContent) => (_onContent, _offContent) = (onContent, offContent);

    public void Prepare(bool isOn, bool isLocked)
    {
        SetState(isOn);
        SetLocked(isLocked);
    }

    public void SetState(bool isOn)
    {
        _switch.isOn = isOn;
        foreach (var content in _onContent)
            content.SetActive(isOn);
        foreach (var content in _offContent)
            content.SetActive(!isOn);
    }

    public void SetLocked(bool isLocked) => _graphicColorModifier.SetValue(isLocked ? 1 : 0);

    public void ResetClicked() => _clickRegistrator.ResetClicked();
}
