/*
 * Draws the pull control from back to front: body, slot, coloured fill, cue, quarter marks and
 * grip. The tip, the fill's lower end and the grip all move by Travel times pull, so they stay in
 * step. The clip, the gradient paint and the mark are made once per slider and live until Dispose,
 * after which Draw must not be called.
 */
using Art.Theme;
using SkiaSharp;

namespace Art.Table.Hud;

/// <summary>The player's cue in a slot, 84 × 650, to be pulled down by its grip. Canvas in interface units.</summary>
public sealed class PullSlider(CueLook look) : IDisposable
{
    public const float Travel = 434;

    /// <summary>Middle of the grip at rest, from the slider's top.</summary>
    public const float GripAtRest = 160;

    private static readonly SKRect _body = SKRect.Create(84, 650);
    private static readonly SKRect _slot = SKRect.Create(18, 68, 48, 564);
    private static readonly SKSize _cue = new(674, 19.6f);
    private static readonly SKSize _grip = new(60, 42);

    private readonly Picture _bodyPicture = new MatchBody(30);
    private readonly Picture _slotPicture = new MatchWell(20);
    private readonly Picture _gripPicture = new MatchGrip();
    private readonly Picture _cuePicture = new CuePicture(look);
    private readonly SKRoundRect _clip = new(_slot, 20);
    /// <summary>
    /// The gradient is fixed to the slot and ends where the tip stands at full pull, 68 + 16 + 434
    /// = 518. A longer pull uncovers more of it, and full red appears only at the end.
    /// </summary>
    private readonly SKPaint _force = new()
    {
        IsDither = true,
        Shader = SKShader.CreateLinearGradient(
            new(0, _slot.Top), new(0, _slot.Top + 16 + Travel),
            [new(0xFF2A2618), new(0xFFA57A2C), new(0xFFFFB435), Signal.red], [0, 0.27f, 0.52f, 1], SKShaderTileMode.Clamp),
    };

    private readonly Diamond _mark = new(3.6f);

    /// <param name="pull">From 0 to 1.</param>
    /// <param name="gripShift">Units that the unused grip has moved down to draw attention.</param>
    public void Draw(SKCanvas canvas, float pull, float gripShift = 0)
    {
        var tip = _slot.Top + 16 + Travel * pull;
        _bodyPicture.Draw(canvas, _body);
        _slotPicture.Draw(canvas, _slot);
        canvas.Save();
        canvas.ClipRoundRect(_clip, antialias: true);
        // At rest the tip is already 16 below the slot's top, so without this test a strip of
        // colour would show with no pull.
        if (pull > 0)
            canvas.DrawRect(_slot.Left, _slot.Top, _slot.Width, tip - _slot.Top, _force);
        _cuePicture.DrawUpright(canvas, _slot.MidX, tip, _cue);
        canvas.Restore();

        for (var quarter = 1; quarter < 4; quarter++)
        {
            // A pull of 0.5 lights quarters 1 and 2, both in the colour of the present pull.
            var color = pull > 0 && pull * 4 >= quarter ? ForceColor.At(pull) : Palette.mist.Fade(0.45f);
            var y = _slot.Top + 16 + Travel * quarter / 4;
            _mark.Draw(canvas, 9, y, color);
            _mark.Draw(canvas, _body.Right - 9, y, color);
        }

        // The grip stays 76 units below the tip, 160 against 84 at rest; gripShift moves it
        // without the cue.
        var grip = GripAtRest + Travel * pull + gripShift;
        _gripPicture.Draw(canvas, SKRect.Create(_body.MidX - _grip.Width / 2, grip - _grip.Height / 2, _grip.Width, _grip.Height));
        for (var i = 0; i < 2; i++)
            Icons.Icons.Draw(canvas, "down", SKRect.Create(_body.MidX - 10, grip - 14 + 7 * i, 20, 20), MatchGrip.ink);
    }

    public void Dispose()
    {
        _clip.Dispose();
        _force.Dispose();
        _mark.Dispose();
    }
}
