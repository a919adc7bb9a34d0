using System.Collections;
using Art.Table;
using Art.Theme;
using Common.Core.Common.Ui.Utilities;
using Orvex;
using QuarnMobile.Ui.GuiElemetns;
using Ui.Templates;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Common.Core.Pve.UI;

/// <summary>A number that runs to its new value, and can announce the change first. A new animation cuts the running one.</summary>
public abstract class CountingWidget : KelvoBehavior
{
    private const float CounterAnimationTime = .25f;
    private const float ChangeSeconds = .55f;
    private const float PopSeconds = .22f;

    private static readonly Color _gain = Signal.mint.ToColor();
    private static readonly Color _loss = Signal.red.ToColor();

    private SimpleCounterAnimationWidget _counter;
    private Text _additionalText;
    private Procedure? _animation;

    public bool isAnimating => _animation is { isRunning: true };

    /// <summary>The one that is shown, or is about to be.</summary>
    public long currentAmount { get; private set; }

    public void SetAmount(long amount)
    {
        Stop();
        _counter.SetValue(currentAmount = amount);
    }

    public void CountTo(long amount) => Animate(Count(amount));

    protected void Animate(params IEnumerator[] steps)
    {
        Stop();
        _animation = StartProcedure(steps.GetEnumerator());
    }

    /// <summary>The amount is taken over at once, so that a cut animation loses nothing.</summary>
    protected IEnumerator Count(long amount)
    {
        var from = currentAmount;
        currentAmount = amount;
        return new Tween(Ease.Linear).Play(CounterAnimationTime, t => _counter.SetValue((long)double.Round(from + t * (double)(amount - from))));
    }

    /// <summary>The difference sinks away from the number.</summary>
    protected IEnumerator Announce(long diff, bool isGood)
    {
        _additionalText.text = $"{diff:+0;−0}";
        yield return new Tween(Ease.Out).Play(ChangeSeconds, t =>
        {
            _additionalText.color = (isGood ? _gain : _loss).WithAlpha(Math.Min(1, 4 * (1 - t)));
            _additionalText.rect.anchoredPosition = new(0, -44 - 30 * t);
        });
    }

    protected IEnumerator Pop() => new Tween(Ease.Linear).Play(PopSeconds, t => SetScale(1 + .14f * MathF.Sin(t * MathF.PI)));

    /// <param name="width">Holds the largest value.</param>
    protected Node BuildNumber(TextStyle style, float width) => Box(
        Text("", style).Style(Centered).Fill().As(out _counter),
        Nodes.Text("").With<Text>(CardNumber.ApplyTo).Style(Centered).At(Anchor.Center).Size(120, 56).As(out _additionalText)).Size(width, style.size * 1.4f);

    private void Stop()
    {
        _animation?.Stop();
        _additionalText.text = "";
        SetScale(1);
    }

    private void SetScale(float scale) => rect.localScale = new(scale, scale, 1);
}
