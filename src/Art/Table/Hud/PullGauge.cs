/*
 * Shows the pull as an upright cue that slides down in a slot. The slot is painted first, then the
 * cue, clipped to the slot's rounded outline; its tip goes from 18 to 268 units as pull goes from
 * 0 to 1.
 */
using Art.Theme;
using SkiaSharp;

namespace Art.Table.Hud;

/// <summary>The opponent's cue in a slot, 44 × 420: information only, so it has no body.</summary>
public sealed class PullGauge(CueLook look) : IDisposable
{
    private const float Travel = 250;

    private static readonly SKRect _slot = SKRect.Create(44, 420);
    private static readonly SKSize _cue = new(450, 17);

    private readonly Picture _slotPicture = new MatchWell(22);
    private readonly Picture _cuePicture = new CuePicture(look);
    private readonly SKRoundRect _clip = new(_slot, 22);

    /// <param name="pull">From 0 to 1.</param>
    public void Draw(SKCanvas canvas, float pull)
    {
        _slotPicture.Draw(canvas, _slot);
        canvas.Save();
        canvas.ClipRoundRect(_clip, antialias: true);
        // The cue is 450 long and the slot 420, so its lower end passes the slot's bottom even at
        // rest and the clip cuts it off.
        _cuePicture.DrawUpright(canvas, _slot.MidX, 18 + Travel * pull, _cue);
        canvas.Restore();
    }

    public void Dispose() => _clip.Dispose();
}
