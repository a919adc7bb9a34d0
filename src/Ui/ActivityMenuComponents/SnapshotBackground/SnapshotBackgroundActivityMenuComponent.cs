/*
 * Puts a dialog on a picture of the screen taken as the dialog opens. Both ways of showing cancel
 * the pointer and take the picture before the base class shows anything, and both ways of hiding
 * give the texture back after the base class is done. Only the animated ways play a sound. The
 * texture is borrowed from a pool and kept in one field in between, so each show needs its hide
 * before the next show.
 */
using System.Collections;
using Orvex;
using QuarnMobile.SoundHolder;
using QuarnMobile.SoundManager;
using QuarnMobile.Ui.MenuSystem.DependenciesInjector;
using QuarnMobile.Ui.Snapshots;

namespace QuarnMobile.Ui.ActivityMenuComponents.SnapshotBackground;

/// <summary>For dialogs: they stand on a picture of the screen as it was when they opened, or on the screen itself if its image is off.</summary>
public sealed class SnapshotBackgroundActivityMenuComponent : AnimatedActivityMenuComponent
{
    private Image _backgroundImage;
    private BaseSoundHolder? _overrideShowingSoundHolder;
    private BaseSoundHolder? _overrideHidingSoundHolder;
    [Injection]
    private IRenderTexturesPool _renderTexturesPool = null!;
    [Injection]
    private ISnapshotFiller _snapshotFiller = null!;
    [Injection]
    private ISoundManager _soundManager = null!;
    [Injection]
    private Context _context = null!;
    private RenderTexture? _snapshotRenderTexture;

    public Image backgroundImage { get => _backgroundImage; set => _backgroundImage = value; }

    /// <summary>Sounds of the menu's own in place of those of all dialogs.</summary>
    public void SetSounds(BaseSoundHolder? showing, BaseSoundHolder? hiding)
        => (_overrideShowingSoundHolder, _overrideHidingSoundHolder) = (showing, hiding);

    /// <summary>
    /// Not an iterator: the snapshot and the sound happen at the call itself, before the returned
    /// process is first advanced.
    /// </summary>
    protected override IEnumerator ShowProcess()
    {
        engine.pointer.Cancel();
        TakeSnapshot();
        PlaySound(_overrideShowingSoundHolder, _context.defaultShowingSoundName);
        return base.ShowProcess();
    }

    protected override void ShowImmediately()
    {
        engine.pointer.Cancel();
        TakeSnapshot();
        base.ShowImmediately();
    }

    /// <summary>
    /// An iterator, so the sound starts only as the process is advanced, and the texture goes back
    /// only if it is run to its end.
    /// </summary>
    protected override IEnumerator HideProcess()
    {
        PlaySound(_overrideHidingSoundHolder, _context.defaultHidingSoundName);
        yield return base.HideProcess();
        ReturnSnapshot();
    }

    protected override void HideImmediately()
    {
        base.HideImmediately();
        ReturnSnapshot();
    }

    private void TakeSnapshot()
    {
        // With the image off nothing is borrowed, and the field stays null for ReturnSnapshot.
        if (!_backgroundImage.enabled)
            return;
        // the dialog must not be in its own picture
        canvas.enabled = false;
        var texture = _renderTexturesPool.Get();
        _snapshotFiller.Fill(ref texture, canvas);
        canvas.enabled = true;
        // Kept only after the fill, which gets the texture by ref and may put another in its
        // place.
        _snapshotRenderTexture = texture;
        _backgroundImage.sprite = texture.sprite;
    }

    private void ReturnSnapshot()
    {
        // The image lets go of the sprite first, as the pool may lend the texture out again once
        // it is back.
        _backgroundImage.sprite = null;
        if (_snapshotRenderTexture != null)
            _renderTexturesPool.Return(_snapshotRenderTexture);
        _snapshotRenderTexture = null;
    }

    private void PlaySound(BaseSoundHolder? holder, string defaultName)
        => _soundManager.PlaySoundUi(holder == null ? defaultName : holder.soundKey, 0);

    /// <summary>The sounds of all dialogs.</summary>
    public sealed record Context(string defaultShowingSoundName, string defaultHidingSoundName);
}
