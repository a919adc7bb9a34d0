using System.Numerics;
using Art.Table.Hud;
using Art.Theme;
using SkiaSharp;

namespace Art.Table;

/// <summary>A whole match screen put together from its painters, as the game's components do it.</summary>
internal sealed class MatchScene : IDisposable
{
    public static readonly TableShape table = TableShape.club;

    private readonly MatchMoment _moment;
    private readonly TableLayout _layout;
    private readonly SKImage _surface;
    private readonly Ball[] _balls;
    private readonly BallPainter[] _painters;
    private readonly CuePainter _cue;
    private readonly BallMarks _marks = new();
    private readonly PocketGlow _glow = new(Signal.mint);
    private readonly PullSlider _slider = new(CueLook.club);
    private readonly PullGauge _gauge = new(CueLook.club);
    private readonly AimWheel _wheel = new();
    private readonly SpinBall _spin = new();
    private readonly TurnRing _ring = new();
    private readonly MatchButton _cueButton = MatchButton.Cue(CueLook.club);
    private readonly MessageMark _mark;

    public MatchScene(MatchMoment moment, TableLayout layout)
    {
        _moment = moment;
        _layout = layout;
        _surface = TableSurface.Paint(table, layout);
        _cue = new CuePainter(CueLook.club, table, layout);
        _mark = new MessageMark(moment.ballInHand ? Signal.red : Signal.honey);
        _balls =
        [
            new(0, moment.cueBall, Quaternion.Identity),
            .. moment.balls.Select(ball => new Ball(ball.number, new(ball.x, ball.y), Rolled(ball.number))),
            .. moment.returned.Select(
                (number, i) => new Ball(number, new Vector2(TableLayout.BallReturnRight, 32 * i - 409) / TableLayout.UnitsPerMetre, Rolled(number))),
        ];
        _painters = [.. _balls.Select(_ => new BallPainter())];
    }

    public void Draw(SKCanvas canvas)
    {
        canvas.DrawImage(_surface, 0, 0, SKSamplingOptions.Default);
        canvas.Save();
        canvas.SetMatrix(_layout.fromMetres);
        DrawTable(canvas);
        canvas.SetMatrix(SKMatrix.CreateScale(_layout.density, _layout.density));
        DrawInterface(canvas);
        canvas.Restore();
    }

    /// <summary>All that is drawn anew in every frame of a shot.</summary>
    public void DrawTable(SKCanvas canvas)
    {
        if (_moment.called is { } pocket)
            At(canvas, table.pockets[pocket].center, () => _glow.Draw(canvas, table.pockets[pocket].radius));
        if (_moment.ballInHand)
            At(canvas, _moment.cueBall, () => _marks.DrawBallInHand(canvas));

        foreach (var ball in _balls)
            At(canvas, ball.position, () => BallShadow.Draw(canvas, ball.position));
        for (var i = 0; i < _balls.Length; i++)
        {
            var place = _layout.fromMetres.MapPoint(_balls[i].position.X, _balls[i].position.Y);
            canvas.Save();
            canvas.Translate(_balls[i].position.X, _balls[i].position.Y);
            _painters[i].Draw(canvas, _balls[i], place, _layout.pixelsPerMetre);
            canvas.Restore();
        }

        if (_moment.ballInHand)
            At(canvas, _moment.cueBall, () => _marks.DrawHand(canvas));
        else
            DrawCue(canvas);
    }

    /// <summary>Turns every ball a little, so that all have to be shaded anew.</summary>
    public void Roll()
    {
        var turn = Quaternion.CreateFromAxisAngle(Vector3.UnitZ, 0.1f);
        for (var i = 0; i < _balls.Length; i++)
            _balls[i] = _balls[i] with { rotation = turn * _balls[i].rotation };
    }

    private void DrawCue(SKCanvas canvas)
    {
        var shot = Vector2.Normalize(_moment.contact - _moment.cueBall);
        var tip = _moment.cueBall - shot * (Ball.Radius + 0.02f + 0.18f * _moment.pull);
        foreach (var isShadow in new[] { true, false })
            At(canvas, isShadow ? tip + CuePainter.shadowOffset : tip, () =>
            {
                canvas.RotateRadians(MathF.Atan2(shot.Y, shot.X));
                if (isShadow)
                    _cue.DrawShadow(canvas, tip, shot);
                else
                    _cue.Draw(canvas, tip, shot);
            });
    }

    private void DrawInterface(SKCanvas canvas)
    {
        var width = _layout.width / _layout.density;
        var down = _layout.center.Y / _layout.density - 583;
        var left = width / 2 - 960;
        var right = width - 130;

        At(canvas, new(52, 38 + down), () => MatchButton.menu.Draw(canvas));
        At(canvas, new(width - 124, 38 + down), () => MatchButton.reactions.Draw(canvas));
        At(canvas, new(46, 888 + down), () => _cueButton.Draw(canvas));
        At(canvas, new(right + 42, 930 + down), () => _spin.DrawButton(canvas, _moment.spin));
        if (_moment.isOwnTurn)
        {
            At(canvas, new(46, 176 + down), () =>
            {
                _slider.Draw(canvas, _moment.pull);
                canvas.Write($"{_moment.pull * 100:0}", new(42, 37), TextStyle.number with { size = 36 }, ForceColor.At(_moment.pull));
            });
            At(canvas, new(right, 176 + down), () => _wheel.Draw(canvas, 0.06f));
        }
        else
        {
            At(canvas, new(right + 20, 176 + down), () => _gauge.Draw(canvas, 0));
        }

        At(canvas, new(175 + left, 22 + down), () => DrawPlate(canvas, "fox", "Marlowe", 24, _moment.own, false));
        At(canvas, new(1641 + left, 22 + down), () => DrawPlate(canvas, "bear", "Ottoline", 21, _moment.other, true));
        Icons.Icons.Draw(canvas, "coin", SKRect.Create(width / 2 - 61, 50 + down, 48, 48));
        canvas.Write("200", new(width / 2 + 26, 74 + down), TextStyle.cardNumber, Palette.cream);
        if (_moment.message != "")
            DrawMessage(canvas, new(width / 2, 583 + down));
    }

    private void DrawPlate(SKCanvas canvas, string avatar, string name, int level, int[] balls, bool mirrored)
    {
        var onTurn = mirrored != _moment.isOwnTurn;
        using var fade = new SKPaint { Color = SKColors.White.Fade(onTurn ? 1 : 0.65f) };
        canvas.SaveLayer(fade);
        TurnRing.seat.Draw(canvas, SKRect.Create(TurnRing.Size, TurnRing.Size));
        _ring.Draw(canvas, onTurn ? _moment.time : 0, _moment.time < 0.3f ? Signal.red : Signal.honey);
        Avatars.Avatars.Draw(canvas, avatar, SKRect.Create(9, 9, 86, 86), TurnRing.PictureCorner);
        new BallMark(Palette.azure, $"{level}").Draw(canvas, SKRect.Create(mirrored ? -13 : 77, 73, 38, 38));
        canvas.Write(name, new(mirrored ? -82 : 186, 27), TextStyle.strong with { size = 28 }, Palette.cream);
        canvas.Translate(mirrored ? -22 - BallTray.size.Width : 126, 58);
        new BallTray().Draw(canvas, SKRect.Create(BallTray.size));
        for (var i = 0; i < balls.Length; i++)
        {
            var place = BallTray.PlaceOf(i, mirrored);
            new BallIcon(balls[i]).Draw(canvas, SKRect.Inflate(new(place.X, place.Y, place.X, place.Y), BallTray.BallRadius, BallTray.BallRadius));
        }
        canvas.Restore();
    }

    private void DrawMessage(SKCanvas canvas, SKPoint middle)
    {
        var size = MessageShade.size;
        new MessageShade().Draw(canvas, SKRect.Create(middle.X - size.Width / 2, middle.Y - size.Height / 2, size.Width, size.Height));
        At(canvas, new(middle.X, middle.Y - 48), () => _mark.Draw(canvas));
        canvas.Write(_moment.message, middle, TextStyle.display with { size = 66 }, Palette.cream);
    }

    private static void At(SKCanvas canvas, Vector2 place, Action draw)
    {
        canvas.Save();
        canvas.Translate(place.X, place.Y);
        draw();
        canvas.Restore();
    }

    /// <summary>Some rotation that leaves the number in sight, another one for each ball.</summary>
    private static Quaternion Rolled(int number)
    {
        var (sin, cos) = MathF.SinCos(number * 2.4f);
        return Quaternion.CreateFromAxisAngle(new(cos, 0, sin), 0.3f + number % 4 * 0.15f)
            * Quaternion.CreateFromAxisAngle(Vector3.UnitY, sin);
    }

    public void Dispose()
    {
        _surface.Dispose();
        foreach (var painter in _painters)
            painter.Dispose();
        _cue.Dispose();
        _marks.Dispose();
        _glow.Dispose();
        _slider.Dispose();
        _gauge.Dispose();
        _wheel.Dispose();
        _spin.Dispose();
        _ring.Dispose();
        _mark.Dispose();
    }
}
