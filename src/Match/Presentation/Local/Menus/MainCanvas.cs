using Common.Core.Configuration;
using Common.Ui.Buttons;
using Orvex;
using QuarnMobile.SoundManager;
using QuarnMobile.Ui.AnimationController;

namespace Client.Core.Menus;

/// <summary>Carries all menus of a match on the device. Each is made when it is first asked for, and then kept.</summary>
public sealed partial class MainCanvas : KelvoBehavior
{
    private const string ScreensPath = "Prefabs/Menus/Screens/";
    private const string DialogsPath = "Prefabs/Menus/Dialogs/";
    private const string PanelsPath = "Prefabs/Menus/Panels/";

    private readonly Dictionary<string, Menu> _screenMenus = [];
    private readonly Dictionary<string, Menu> _dialogMenus = [];
    private readonly Dictionary<string, Menu> _panelMenus = [];

    private RectTransform _screensRoot;
    private RectTransform _dialogsRoot;
    private RectTransform _panelsRoot;
    private PingPongAnimationController _dialogsBackgroundAnimationController;
    private UiInputClickRegistrator _dialogsBackgroundClickRegistrator;
    private Canvas _canvas;
    private int _activeDialogsCount;

    /// <summary>The back key, or a tap beside a dialog.</summary>
    public event Action? onBackButtonClick;

    public Canvas canvas => _canvas;

    /// <summary>All that have been asked for so far.</summary>
    public IEnumerable<string> panelNames => _panelMenus.Keys;

    public bool isDialogsBackgroundInTransition => _dialogsBackgroundAnimationController.isPlaying;

    public bool IsScreenExist(string name) => _screenMenus.ContainsKey(name);

    public Menu GetScreenMenu(string name) => GetMenu(_screenMenus, ScreensPath, name, _screensRoot);

    public Menu GetPanelMenu(string name)
    {
        if (_panelMenus.TryGetValue(name, out var known))
            return known;
        var menu = GetMenu(_panelMenus, PanelsPath, name, _panelsRoot);
        menu.canvas.sortOrder = PanelsOrder;
        return menu;
    }

    public Menu GetDialogMenu(string name)
    {
        if (_dialogMenus.TryGetValue(name, out var known))
            return known;
        var menu = GetMenu(_dialogMenus, DialogsPath, name, _dialogsRoot);
        menu.onShow += () => OnDialogShown(menu);
        menu.onHide += OnDialogHidden;
        return menu;
    }

    protected override void OnStarted() => _dialogsBackgroundAnimationController.SetNormalizedTimeWithStop(0);

    protected override void OnUpdate()
    {
        if (engine.isBackPressed)
            onBackButtonClick?.Invoke();
        if (!_dialogsBackgroundClickRegistrator.isClicked)
            return;
        onBackButtonClick?.Invoke();
        _dialogsBackgroundClickRegistrator.ResetClicked();
    }

    private Menu GetMenu(Dictionary<string, Menu> menus, string path, string name, RectTransform root)
    {
        if (menus.TryGetValue(name, out var menu))
            return menu;
        var original = engine.resources.Load<KelvoBehavior>(path + name) ?? throw new InvalidOperationException($"No menu {path}{name}");
        var sceneObject = original.sceneObject.Instantiate(root);
        menu = sceneObject.GetComponent<Menu>() ?? throw new InvalidOperationException($"{name} is no menu");
        menus.Add(name, menu);
        return menu;
    }

    private void OnDialogShown(Menu dialog)
    {
        if (_activeDialogsCount == 0)
            PlayBackground(true);
        _activeDialogsCount++;
        dialog.transform.siblingIndex = _activeDialogsCount;
        dialog.canvas.sortOrder = _activeDialogsCount;
        PlaySound(CoreConfigurationStaticContainer.instance.soundsConfig.modalMenuShowSoundName);
    }

    private void OnDialogHidden()
    {
        _activeDialogsCount--;
        if (_activeDialogsCount == 0)
            PlayBackground(false);
        PlaySound(CoreConfigurationStaticContainer.instance.soundsConfig.modalMenuHideSoundName);
    }

    private void PlayBackground(bool forward)
    {
        _dialogsBackgroundAnimationController.SetNormalizedTimeWithStop(forward ? 0 : 1);
        _dialogsBackgroundAnimationController.Play(forward);
    }

    private static void PlaySound(string name) => SoundManagerStaticContainer.instance?.PlaySoundUi(name, 0);
}
