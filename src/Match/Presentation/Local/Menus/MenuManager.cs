using Client.Core.Menus;
using Orvex;

namespace Common.Core;

/// <summary>
/// The menus of a match on the device: one screen, dialogs stacked over it, and panels that stand by themselves. Screens and
/// dialogs change one after another, each once all that moves has come to rest.
/// </summary>
public sealed class MenuManager(Log log)
{
    private readonly List<string> _activeDialogsNames = [];
    private readonly HashSet<Menu> _transitionMenus = [];
    private readonly HashSet<Menu> _transitionPanels = [];
    private MainCanvas? _mainCanvas;
    private string _activeScreenName = "";
    private Menu? _topMenu;
    private string? _nextScreenName;
    private string? _nextDialogName;

    public event Action? onActiveDialogsChanged;

    public Canvas rootCanvas => canvas.canvas;
    public string activeScreenName => _activeScreenName;
    public IReadOnlyList<string> activeDialogsNames => _activeDialogsNames;

    private MainCanvas canvas => _mainCanvas ?? throw new InvalidOperationException("The match has no menus yet");

    public void ChangeMainCanvas(MainCanvas mainCanvas)
    {
        if (_mainCanvas != null)
            _mainCanvas.onBackButtonClick -= OnBackButtonClicked;
        _mainCanvas = mainCanvas;
        _mainCanvas.onBackButtonClick += OnBackButtonClicked;
        _activeScreenName = "";
        _activeDialogsNames.Clear();
        _transitionMenus.Clear();
        _transitionPanels.Clear();
    }

    /// <summary>In the next update; of several requests the last one counts.</summary>
    public void ShowScreen(string name) => _nextScreenName = name;

    /// <summary>As <see cref="ShowScreen"/>. A dialog asked for together with another screen doesn't come.</summary>
    public void ShowDialog(string name) => _nextDialogName = name;

    public void HideDialog(string name)
    {
        if (IsInTransition() || !_activeDialogsNames.Remove(name))
            return;
        StartTransition(canvas.GetDialogMenu(name)).Hide();
        UncoverTopMenu();
    }

    public void HideLastDialog()
    {
        if (_activeDialogsNames.Count > 0)
            HideDialog(_activeDialogsNames[^1]);
    }

    public void ShowPanel(string name)
    {
        var panel = canvas.GetPanelMenu(name);
        if (panel.isShown)
            return;
        panel.Show();
        _transitionPanels.Add(panel);
    }

    public void HidePanel(string name)
    {
        var panel = canvas.GetPanelMenu(name);
        if (!panel.isShown)
            return;
        panel.Hide();
        _transitionPanels.Add(panel);
    }

    public void HidePanels()
    {
        foreach (var name in canvas.panelNames)
            HidePanel(name);
    }

    /// <summary>Panels don't count.</summary>
    public bool IsInTransition() => _transitionMenus.Count > 0 || _mainCanvas is { isDialogsBackgroundInTransition: true };

    public bool IsDialogActive(string name) => _activeDialogsNames.Contains(name);

    public bool HasNextDialog() => !string.IsNullOrEmpty(_nextDialogName);

    public T GetScreenComponent<T>(string name) where T : class => Get<T>(canvas.GetScreenMenu(name));

    public T GetDialogComponent<T>(string name) where T : class => Get<T>(canvas.GetDialogMenu(name));

    public T GetPanelComponent<T>(string name) where T : class => Get<T>(canvas.GetPanelMenu(name));

    public void Update()
    {
        if (_mainCanvas == null)
            return;
        SettlePanels();
        SettleMenus();
        if (IsInTransition())
            return;

        if (!string.IsNullOrEmpty(_nextScreenName))
        {
            if (_activeDialogsNames.Count > 0)
            {
                HideAllDialogs();
                return;
            }
            ShowScreenNow(_nextScreenName);
            _nextScreenName = null;
            _nextDialogName = null;
        }
        else if (HasNextDialog())
        {
            ShowDialogNow(_nextDialogName!);
            _nextDialogName = null;
        }
    }

    private void OnBackButtonClicked()
    {
        if (_topMenu == null || IsInTransition())
            return;
        if (_topMenu.hasBackButtonOverride)
            _topMenu.InvokeBackButtonOverridenMethod();
        else if (_activeDialogsNames.Count > 0)
            HideLastDialog();
        else
            log.Error("BackButton");
    }

    private void SettlePanels()
    {
        if (_transitionPanels.Count == 0)
            return;
        foreach (var panel in _transitionPanels)
            if (!panel.isInTransition)
                panel.FinishTransitions();
        _transitionPanels.RemoveWhere(static panel => !panel.isInTransition);
    }

    /// <summary>All together, so that nothing can be touched while something still moves.</summary>
    private void SettleMenus()
    {
        if (_transitionMenus.Count == 0 || canvas.isDialogsBackgroundInTransition)
            return;
        foreach (var menu in _transitionMenus)
            if (menu.isInTransition)
                return;
        foreach (var menu in _transitionMenus)
            menu.FinishTransitions();
        _transitionMenus.Clear();
    }

    private void ShowScreenNow(string name)
    {
        if (name == _activeScreenName)
            return;
        if (_activeScreenName.Length > 0)
            StartTransition(canvas.GetScreenMenu(_activeScreenName)).Hide();
        _topMenu = StartTransition(canvas.GetScreenMenu(name));
        _topMenu.Show();
        _activeScreenName = name;
    }

    private void ShowDialogNow(string name)
    {
        if (_activeDialogsNames.Count > 0 && _activeDialogsNames[^1] == name)
            return;
        if (FindTopMenu() is { } covered)
            StartTransition(covered).Stash();
        _topMenu = StartTransition(canvas.GetDialogMenu(name));
        _topMenu.Show();
        _activeDialogsNames.Add(name);
        onActiveDialogsChanged?.Invoke();
    }

    private void HideAllDialogs()
    {
        foreach (var name in _activeDialogsNames)
            StartTransition(canvas.GetDialogMenu(name)).Hide();
        _activeDialogsNames.Clear();
        UncoverTopMenu();
    }

    private void UncoverTopMenu()
    {
        _topMenu = FindTopMenu();
        if (_topMenu != null)
            StartTransition(_topMenu).Unstash();
        onActiveDialogsChanged?.Invoke();
    }

    private Menu? FindTopMenu() =>
        _activeDialogsNames.Count > 0 ? canvas.GetDialogMenu(_activeDialogsNames[^1])
        : _activeScreenName.Length > 0 ? canvas.GetScreenMenu(_activeScreenName)
        : null;

    private Menu StartTransition(Menu menu)
    {
        _transitionMenus.Add(menu);
        return menu;
    }

    private static T Get<T>(Menu menu) where T : class =>
        menu.GetComponentInChildren<T>(true) ?? throw new InvalidOperationException($"{menu.name} has no {typeof(T).Name}");
}
