using System.Collections;
using Orvex;
using QuarnMobile.MathHelpers;

namespace QuarnMobile.Ui.GuiElemetns;

/// <summary>A process that leads a value from 0 to 1 along a curve, in unscaled time.</summary>
public sealed class Tween(Func<float, float> evaluationFunc)
{
    private float _speed;
    private bool _isStopped;

    /// <summary>The callback gets the value at 0 at once and the value at 1 at the end.</summary>
    public IEnumerator Play(float duration, Action<float> onEvaluate, float speed = 1)
    {
        var frame = Engine.current.frame;
        _isStopped = false;
        _speed = speed;
        for (var time = 0f; ; time += frame.unscaledDeltaTime * _speed)
        {
            var share = duration > 0 ? float.Clamp(time / duration, 0, 1) : 1;
            onEvaluate(evaluationFunc(share));
            if (_isStopped || share >= 1)
                yield break;
            yield return null;
        }
    }

    /// <summary>Hurries a running tween, or slows it.</summary>
    public void UpdateSpeed(float speed)
    {
        if (speed < 0)
            throw new Exception("Tween does not support rewind at negative speed value");
        if (Floats.IsZero(speed))
            throw new Exception("Tween can't be paused at 0 speed, only stopped completely");
        _speed = speed;
    }

    /// <summary>The tween ends after one more call of its callback.</summary>
    public void Stop() => _isStopped = true;
}
