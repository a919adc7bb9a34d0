using System.Collections;
using Common.CancellationToken;
using Common.Core.Hud;
using Common.Ui.Buttons;
using Orvex;
using QuarnMobile.AsyncOperation;
using QuarnMobile.SoundManager;

namespace Client.Core;

/// <summary>A message's widget is on only while it is shown.</summary>
public static class TableMessages
{
    /// <summary>A large one, which a click sends off.</summary>
    public static IEnumerator Show<T>(T widget, ISoundManager soundManager, string? soundName, Func<T, ICancellationToken, AsyncOperation, IEnumerator> show)
        where T : SkippableMessageWidget
    {
        if (soundName != null)
            soundManager.PlaySoundUi(soundName, 0);
        widget.sceneObject.SetActive(true);
        yield return show(widget, new SkipToken(widget.skipClickRegistrator), new AsyncOperation());
        widget.sceneObject.SetActive(false);
    }

    /// <summary>A line that comes, stays and goes.</summary>
    public static IEnumerator Show(KelvoBehavior widget, Func<IEnumerator> show, IEnumerator stay, Func<IEnumerator> hide)
    {
        widget.sceneObject.SetActive(true);
        yield return show();
        yield return stay;
        yield return hide();
        widget.sceneObject.SetActive(false);
    }
}

/// <summary>Is cancelled by the next click.</summary>
public sealed class SkipToken : ICancellationToken
{
    private readonly IUiInputClickRegistrator _click;

    public SkipToken(IUiInputClickRegistrator click) => (_click = click).ResetClicked();

    public bool IsCancellationRequested() => _click.isClicked;
}
