using System.Numerics;
using Art.Table;
using Art.Table.Hud;
using Orvex;
using SkiaSharp;

namespace Common.Core.Hud;

/// <summary>The sign above a message, in the colour of the news.</summary>
public sealed class MessageMarkPicture : Graphic
{
    private MessageMark _mark = new(Signal.honey);
    private float _progress;

    public MessageLook look
    {
        set
        {
            _mark.Dispose();
            _mark = new MessageMark(value switch
            {
                MessageLook.Foul => Signal.red,
                MessageLook.Success => Signal.mint,
                _ => Signal.honey,
            });
            SetDirty();
        }
    }

    /// <summary>How far its line has grown, from 0 to 1.</summary>
    public float progress { set => Set(ref _progress, value); }

    protected override void Draw(SKCanvas canvas, Vector2 size) => _mark.Draw(canvas, _progress);

    protected override void OnDestroyed() => _mark.Dispose();
}
