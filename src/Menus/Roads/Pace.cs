using System.Collections;
using Common.CancellationToken;
using Common.Ui.Buttons;
using Orvex;
using QuarnMobile.Ui.GuiElemetns;

namespace Client.Ui.Roads;

/// <summary>How a show runs: three times as fast once the player skips it, and no further once they leave.</summary>
public sealed class Pace(ICancellationToken skipToken, ICancellationToken backToken, Action? onEnded = null) : IDisposable
{
    public const float SkipAnimationSpeed = 3;

    public static Pace calm { get; } = new(new CancellationToken(), new CancellationToken());

    public bool isSkipped => skipToken.IsCancellationRequested();
    public bool isLeft => backToken.IsCancellationRequested();

    /// <summary>Until it is disposed, the area lies over what is shown and takes the click that skips it.</summary>
    public static Pace Start(UiInputClickRegistrator skipArea, ICancellationToken backToken)
    {
        skipArea.ResetClicked();
        skipArea.sceneObject.SetActive(true);
        return new(new Clicked(skipArea), backToken, () => skipArea.sceneObject.SetActive(false));
    }

    /// <summary>Leads a value from 0 to 1; leaving ends it where it is.</summary>
    public IEnumerator Play(float seconds, Action<float> step, Func<float, float>? ease = null)
    {
        var tween = new Tween(ease ?? Ease.InOut);
        return tween.Play(seconds, value =>
        {
            if (isSkipped)
                tween.UpdateSpeed(SkipAnimationSpeed);
            if (isLeft)
                tween.Stop();
            step(value);
        });
    }

    /// <summary>A pause that skipping or leaving ends at once.</summary>
    public IEnumerator Wait(float seconds)
    {
        var frame = Engine.current.frame;
        for (var left = seconds; left > 0 && !isSkipped && !isLeft; left -= frame.unscaledDeltaTime)
            yield return null;
    }

    public void Dispose() => onEnded?.Invoke();

    private sealed class Clicked(IClickRegistrator click) : ICancellationToken
    {
        public bool IsCancellationRequested() => click.isClicked;
    }
}
