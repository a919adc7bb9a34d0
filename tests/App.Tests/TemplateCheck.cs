/*
 * Goes through the templates of the loaded assemblies in one language and gathers their faults as
 * lines of text. Run puts the texts in place and calls Check, which shows each template in one or
 * more window sizes, steps the engine and examines texts, sounds and buttons. Faults go into one
 * sorted set, so a line found in several windows is listed once. The log lines and missing keys
 * are collected on the side and emptied after each template, so that they are reported under the
 * right path.
 */
using System.Numerics;
using System.Reflection;
using Client.Core.Examples;
using Common.FlyingEffects;
using Common.Localization;
using Common.Sounds;
using Common.Ui.Buttons;
using Orvex;
using QuarnMobile.Localization;
using QuarnMobile.SoundHolder;
using QuarnMobile.Ui.MenuSystem;
using SkiaSharp;
using Ui.Templates;

namespace App.Tests;

/// Finds what is wrong with the templates in one language: at 4:3, or thoroughly in all windows and in a picture.
internal sealed class TemplateCheck(bool isThorough)
{
    private const float Tolerance = 2;

    private static readonly Vector2 _usual = new(1920, 1080);
    private static readonly Vector2 _wide = new(2400, 1080);
    private static readonly Vector2 _narrow = new(1440, 1080);
    private static readonly Vector2 _tiny = new(192, 108);

    private static readonly HashSet<string> _sounds = new SoundAssets().names.ToHashSet();

    /// <summary>
    /// Ordinal order doesn't depend on the culture of the machine.
    /// </summary>
    private readonly SortedSet<string> _faults = new(StringComparer.Ordinal);
    private readonly List<string> _missingKeys = [];

    public IEnumerable<string> Run(IModel texts)
    {
        // KeyCheck writes into the list that Check reads and clears after each template. Pop takes
        // these texts away again when the check is over.
        LocalizationContainer.Put(new KeyCheck(texts, _missingKeys), new TimePostfixes(texts));
        Check(isThorough ? [_usual, _wide, _narrow] : [_narrow]);
        LocalizationContainer.Pop();
        return _faults;
    }

    private void Check(Vector2[] windows)
    {
        var engine = new Engine();
        TextTheme.AddTo(engine.textAssets);
        var lines = new List<string>();
        // Attached before the templates are defined, so that lines logged in the process are
        // caught too.
        engine.log.onLine += line => lines.Add(line.text);
        foreach (var file in Directory.GetFiles(AppContext.BaseDirectory, "*.dll"))
            if (Assembly.LoadFrom(file) is var assembly && assembly.GetReferencedAssemblies().Any(other => other.Name == "Orvex"))
                engine.resources.DefineOriginals(assembly);
        Client.Ui.Offers.OfferLooks.Define(engine.resources);
        using var stage = new MenuStage(engine);
        foreach (var (path, original) in engine.resources.Find<KelvoBehavior>())
        {
            if (original is BaseMenu && original.GetComponent<BaseActivityMenuComponent>() == null)
                _faults.Add($"{path}: has no component that shows and hides it");
            if (isThorough && original is BaseMenu menu && BackKeyCheck.FindFault(menu) is { } fault)
                _faults.Add($"{path}: {fault}");
            // What the stage accepts stays up through all the windows and is cleared afterwards;
            // anything else gets a fresh copy for each window.
            var isStaged = stage.Show(path, original);
            foreach (var window in windows)
            {
                engine.SetScreenSize(window);
                var copy = isStaged ? null : AddCopy(original);
                // The second step lets the templates take up what the first one changed.
                engine.Step();
                engine.Step();
                foreach (var canvas in engine.canvases)
                    Check(path, canvas.sceneObject, window);
                // nothing flies yet
                if (window == _usual && original is not FlyingEffectsMenu)
                    CheckPicture(path, engine);
                copy?.Destroy();
                engine.Step();
            }
            if (isStaged)
                stage.Clear();
            // Whatever the engine logs counts as a fault.
            _faults.UnionWith(lines.Select(line => $"{path}: {line}"));
            // the gallery's own sheets are written in plain words
            if (!path.StartsWith("Gallery/"))
                _faults.UnionWith(_missingKeys.Select(key => $"{path}: there is no text \"{key}\""));
            // Cleared for the gallery as well, or its keys would be reported under the next
            // template.
            _missingKeys.Clear();
            lines.Clear();
        }
    }

    /// <summary>
    /// Returns the canvas and not the copy, so that destroying the result removes both.
    /// </summary>
    private static SceneObject AddCopy(KelvoBehavior original)
    {
        var canvas = new SceneObject("canvas").AddComponent<Canvas>();
        var copy = original.Instantiate(canvas.transform);
        (copy as IExample)?.ShowExample();
        return canvas.sceneObject;
    }

    private void Check(string path, SceneObject root, Vector2 window)
    {
        foreach (var text in root.GetComponentsInChildren<Text>())
        {
            // A text that is empty or faded out can't be seen, so neither its fit nor its place
            // matters.
            if (text.text.Length == 0 || IsFadedOut(text))
                continue;
            if (TextFit.FindFault(text) is { } fault)
                _faults.Add($"{path}: {fault}");
            // What lies in a scroll view may stand outside the window until it's scrolled there.
            if (!IsScrolled(text))
                CheckPlace(path, $"the text \"{text.text}\"", text.rect, window);
        }
        // A holder without a key passes here; CheckAnswer reports a button that has none.
        foreach (var holder in root.GetComponentsInChildren<BaseSoundHolder>(true))
            if (holder.soundKey != null && !_sounds.Contains(holder.soundKey))
                _faults.Add($"{path}: there is no sound \"{holder.soundKey}\"");
        foreach (var click in root.GetComponentsInChildren<IUiInputClickRegistrator>())
            if (click is Component button && !IsScrolled(button))
                CheckPlace(path, $"the button {button.name}", button.rect, window);
        foreach (var button in root.GetComponentsInChildren<UiInputClickRegistrator>(true))
            CheckAnswer(path, button);
    }

    /// <summary>
    /// Asks for a sound and a sign of being pressed. Backdrops, and buttons with no graphic that is
    /// a raycast target, are excused from both.
    /// </summary>
    private void CheckAnswer(string path, UiInputClickRegistrator button)
    {
        var graphics = button.GetComponentsInChildren<Graphic>(true);
        if (button.engine.pointer.IsBackdrop(button.sceneObject) || !graphics.Any(graphic => graphic.raycastTarget))
            return;
        var what = $"{path}: the button {button.name} in {button.sceneObject.parent?.name}";
        // The same fault covers a missing controller, a missing holder and a missing key.
        if (button.GetComponent<BaseInputSoundPlayingController>()?.soundHolder?.soundKey == null)
            _faults.Add($"{what} makes no sound");
        // A button made of touch areas alone has nothing visible that could change, so it needs no
        // PressedSize.
        if (button.GetComponent<PressedSize>() == null && graphics.Any(graphic => graphic is not TouchArea))
            _faults.Add($"{what} doesn't show that it's pressed");
    }

    /// In a tiny window, which is enough to see whether there is anything.
    private void CheckPicture(string path, Engine engine)
    {
        using var picture = new SKBitmap((int)_tiny.X, (int)_tiny.Y);
        using var canvas = new SKCanvas(picture);
        // The engine is left at this size; Check sets the next window's size before it examines
        // anything else.
        engine.SetScreenSize(_tiny);
        engine.Step();
        engine.Render(canvas, picture.Width, picture.Height);
        // A single colour over all 192 × 108 = 20736 pixels means that nothing stands out from the
        // background.
        if (picture.Pixels.Distinct().Count() == 1)
            _faults.Add($"{path}: shows nothing");
    }

    private void CheckPlace(string path, string what, RectTransform rect, Vector2 window)
    {
        var place = rect.worldRect;
        // In a window 1440 wide, a right edge at 1442 still passes and one at 1443 is a fault.
        if (place.xMin < -Tolerance || place.yMin < -Tolerance || place.xMax > window.X + Tolerance || place.yMax > window.Y + Tolerance)
            _faults.Add($"{path}: {what} stands outside a window of {window.X} × {window.Y}");
    }

    private static bool IsFadedOut(Component component)
    {
        // Climbs through the nested groups, as one with alpha 0 hides all below it. Each search
        // starts at the parent of the group's own object, or it would find the same group again
        // and never end. Only exactly 0 counts, so 0.01 is still visible.
        for (var at = component.GetComponentInParent<CanvasGroup>(); at != null; at = at.sceneObject.parent?.GetComponentInParent<CanvasGroup>())
            if (at.alpha == 0)
                return true;
        return false;
    }

    private static bool IsScrolled(Component component) => component.GetComponentInParent<ScrollView>() != null;
}
