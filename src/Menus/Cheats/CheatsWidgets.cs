/*
 * Supplies the parts of the cheat console and the small overlay that leads to it. A tab page makes
 * one button per title from a common original and returns their registrators in the order of the
 * titles, which the console relies on to pair clicks with commands or keys. The status widget
 * shows the latest result in the colour of success or failure. The overlay swaps a visible button
 * for an invisible touch area at the same place, and can show the frame rate.
 */
using Art.Theme;
using Common.Ui.Buttons;
using Orvex;
using QuarnMobile.Orvex.Utilities.Transform;
using QuarnMobile.Ui.MenuSystem;
using Ui.Templates;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.Cheats;

/// <summary>A page of buttons.</summary>
public sealed class TabWidget : KelvoBehavior
{
    /// <summary>
    /// The model from which Fill makes the page's buttons; Build has to run first to provide it.
    /// </summary>
    private CheatButtonWidget _buttonPrefab;
    private RectTransform _buttonsRoot;

    /// <summary>
    /// Registrator i belongs to titles[i].
    /// </summary>
    public IClickRegistrator[] Fill(string[] titles) =>
        Array.ConvertAll(_buttonsRoot.ResizeGrid(_buttonPrefab, titles.Length, (button, i) => button.Fill(titles[i])), button => button.clickRegistrator);

    protected override Node Build()
    {
        Original(out _buttonPrefab);
        return Scroll(RectAxis.Vertical, Grid(460, 72, columns: 3).Spacing(Space.Small).Padding(Space.Snug).Align(Anchor.Top).As(out _buttonsRoot), out _).Style(Well);
    }
}

public sealed class CheatButtonWidget : KelvoBehavior
{
    /// <summary>
    /// Shared by all buttons, as these pictures don't depend on the title.
    /// </summary>
    private static readonly Paper _plain = new(Corner.Hollow, false);
    private static readonly Ribbon _chosen = new(Palette.petrol);

    private UiInputClickRegistrator _clickRegistrator;
    private Surface _ground;
    private Text _title;

    public IClickRegistrator clickRegistrator => _clickRegistrator;

    /// <summary>
    /// Buttons on the pages leave isChosen out and stay plain; the console passes it for its tabs.
    /// </summary>
    public void Fill(string title, bool isChosen = false)
    {
        _title.text = title;
        _ground.Change(isChosen ? _chosen : _plain, isPaper: !isChosen);
    }

    protected override Node Build() =>
        Clickable(Box(Text("", Strong with { size = 22 }).With<Text>(text => (text.wraps, text.alignment) = (true, Anchor.Left))
            .Fill(Space.Row, 0, Space.Row, 0).As(out _title)))
            .Height(56).As(out _ground).As(out _clickRegistrator);
}

public sealed class ResultStatusWidget : KelvoBehavior
{
    private static readonly Color _successResultColor = Palette.fern.Darker(6).ToColor();
    private static readonly Color _failedColor = Palette.cherry.Darker(6).ToColor();

    private Text _text;

    /// <summary>
    /// Text and colour are set together, so a success after a failure doesn't keep the failure's
    /// colour.
    /// </summary>
    public void ShowSuccess(string message) => (_text.text, _text.color) = (message, _successResultColor);

    public void ShowFailed(string message) => (_text.text, _text.color) = (message, _failedColor);

    public void Clear() => _text.text = "";

    protected override Node Build() => Text("", Body).With<Text>(text => (text.showsTags, text.alignment) = (true, Anchor.Right)).As(out _text);
}

/// <summary>The way to the cheats, at the lower edge of every screen. Holding the button hides it, and holding its place brings it back.</summary>
[Original("Prefabs/Menus/CheatsOverlayMenu")]
public sealed class CheatsOverlayMenu : BaseMenu, IMenu
{
    /// <summary>
    /// The share of the gap to the latest frame time that the average closes in each frame.
    /// </summary>
    private const float Smoothing = .1f;

    /// <summary>From the middle, where the bull's-eye has its buttons.</summary>
    private const float Aside = 260;

    private LongPressButtonWidget _cheatsButton;
    private LongPressButtonWidget _hiddenButton;
    private SceneObject _fpsGO;
    private Text _fpsText;
    /// <summary>
    /// Smoothed length of a frame in seconds. It keeps its last value while the display is off.
    /// </summary>
    private float _deltaTime;

    public LongPressButtonWidget cheatsButton => _cheatsButton;
    public LongPressButtonWidget hiddenButton => _hiddenButton;

    public void Prepare()
    {
        SetButtonVisible(true);
        // The frame rate stays hidden until ShowFPS, and preparing again hides it once more.
        _fpsGO.SetActive(false);
    }

    /// <summary>
    /// Keeps exactly one of the two active, so there is always a place to hold.
    /// </summary>
    public void SetButtonVisible(bool isVisible)
    {
        _cheatsButton.sceneObject.SetActive(isVisible);
        _hiddenButton.sceneObject.SetActive(!isVisible);
    }

    public void ShowFPS() => _fpsGO.SetActive(true);

    protected override void OnUpdate()
    {
        if (!_fpsGO.activeSelf)
            return;
        // From an average of .016 s, a frame of .026 s leads to .017 s, which reads as 59.
        // Unscaled time keeps the figure honest when game time is slowed or paused.
        _deltaTime += (frame.unscaledDeltaTime - _deltaTime) * Smoothing;
        _fpsText.text = $"{MathF.Ceiling(1 / _deltaTime)}";
    }

    protected override Node Build() => Overlay(
        Pill(Text("CheatsTitle", SmallNumber)).At(Anchor.Bottom, -Aside, 2).Size(130, 36).As(out _cheatsButton),
        Box().With<TouchArea>().At(Anchor.Bottom, -Aside, 2).Size(130, 36).As(out _hiddenButton),
        Pill(Text("", SmallNumber).As(out _fpsText)).At(Anchor.Bottom, Aside, 2).Size(74, 36).As(out _fpsGO));

    private static Node Pill(Node text) => Row(text).On(new Ribbon(Palette.violet));
}
