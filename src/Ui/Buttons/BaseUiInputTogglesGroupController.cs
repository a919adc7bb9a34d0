/*
 * Keeps one tab of a row selected. While enabled it listens to the click latch of each tab; a
 * click is taken from the latch, which is then reset, and the tab becomes the selected one.
 * Prepare sets the first choice in the same way, without a click.
 */
using Orvex;

namespace Common.Ui.Buttons;

/// <summary>A row of tabs of which one is chosen; screens look at it once a frame.</summary>
public abstract class BaseUiInputTogglesGroupController<T> : KelvoBehavior where T : BaseUiInputToggleController
{
    private T[]? _toggleControllers;
    private T? _selectedToggleController;

    /// <summary>Those below it in the tree, unless others are set.</summary>
    public T[] toggleControllers
    {
        // Looked up once and kept, so tabs added later aren't seen, and OnDisabled unsubscribes
        // from the same tabs that OnEnabled subscribed to.
        get => _toggleControllers ??= GetComponentsInChildren<T>(true);
        init => _toggleControllers = value;
    }

    public T? selectedToggleController => _selectedToggleController;

    public void Prepare(T? initialSelectedToggleController) => SetCurrentSelectedToggleController(initialSelectedToggleController);

    public void SetCurrentSelectedToggleController(T? newSelectedToggleController)
    {
        _selectedToggleController = newSelectedToggleController;
        // With the second of three tabs chosen they get off, on, off; null matches none and turns
        // them all off.
        foreach (var toggle in toggleControllers)
            toggle.SetActivity(toggle == newSelectedToggleController);
    }

    protected override void OnEnabled()
    {
        foreach (var toggle in toggleControllers)
            toggle.uiInputClickRegistrator.onClickedSet += OnClicked;
    }

    protected override void OnDisabled()
    {
        foreach (var toggle in toggleControllers)
            toggle.uiInputClickRegistrator.onClickedSet -= OnClicked;
    }

    private void OnClicked()
    {
        // The latch is set before its event is raised, so First finds a tab; a latch left set
        // would be found again at the next click.
        var clicked = toggleControllers.First(static toggle => toggle.uiInputClickRegistrator.isClicked);
        clicked.uiInputClickRegistrator.ResetClicked();
        SetCurrentSelectedToggleController(clicked);
    }
}
