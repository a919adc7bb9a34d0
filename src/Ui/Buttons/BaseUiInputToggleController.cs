using Orvex;

namespace Common.Ui.Buttons;

/// <summary>One tab of a row; it has one look while it is chosen and another while it isn't.</summary>
public abstract class BaseUiInputToggleController : KelvoBehavior
{
    private SceneObject[] _onGos = [];
    private SceneObject[] _offGos = [];
    private UiInputClickRegistrator? _uiInputClickRegistrator;

    /// <summary>The latch beside it.</summary>
    public UiInputClickRegistrator uiInputClickRegistrator => _uiInputClickRegistrator ??= GetOrAdd<UiInputClickRegistrator>();

    public void SetUp(SceneObject[] onGos, SceneObject[] offGos) => (_onGos, _offGos) = (onGos, offGos);

    public void SetActivity(bool isActive)
    {
        foreach (var sceneObject in _onGos)
            sceneObject.SetActive(isActive);
        foreach (var sceneObject in _offGos)
            sceneObject.SetActive(!isActive);
    }
}
