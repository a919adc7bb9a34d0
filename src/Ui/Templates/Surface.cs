using System.Numerics;
using Art.Theme;
using Orvex;
using SkiaSharp;

namespace Ui.Templates;

/// <summary>A picture of the theme behind the children of its object.</summary>
public sealed class Surface : Graphic, IGround
{
    private Picture? _picture;

    public Picture? picture
    {
        get => _picture;
        set
        {
            if (_picture == value)
                return;
            _picture = value;
            SetDirty();
        }
    }

    /// <summary>Takes the place of the picture where the surface lies on paper.</summary>
    public Picture? pictureOnPaper { get; set; }

    /// <summary>Texts on it are dark.</summary>
    public bool isPaper { get; set; }

    /// <summary>For all that stands on it, where neither light nor dark letters do.</summary>
    public Color? ink { get; set; }

    /// <summary>The texts and signs on it follow.</summary>
    public void Change(Picture picture, bool isPaper)
    {
        (this.picture, this.isPaper) = (picture, isPaper);
        foreach (var inked in GetComponentsInChildren<Inked>(includeInactive: true))
            inked.Refresh();
    }

    public Color Ink(bool isQuiet)
    {
        if (ink != null)
            return ink.Value;
        if (isPaper)
            return isQuiet ? Colors.SecondInk : Colors.Ink;
        return !isQuiet ? Colors.Cream : hasOwnColor ? Colors.Cream.WithAlpha(.74f) : Colors.Mist;
    }

    /// <summary>Mist belongs to the usual room; other colours let a little of themselves through.</summary>
    private bool hasOwnColor => _picture switch
    {
        Room room => room.color != Palette.room,
        Panel panel => panel.color != Palette.lift,
        _ => _picture is Poster or Glass,
    };

    protected override void OnCreated()
    {
        var below = sceneObject.parent?.GetComponentInParent<IGround>() as Surface;
        // within another hollow it would not be seen
        if (pictureOnPaper != null && below is { isPaper: true } && below._picture != pictureOnPaper)
        {
            picture = pictureOnPaper;
            isPaper = true;
        }
        // what waits in a room has the room's colour
        if (_picture is Panel panel && panel.color == Palette.lift && below?._picture is Room room && room.color != Palette.room)
            picture = panel with { color = room.color.Lighter(7) };
    }

    protected override void Draw(SKCanvas canvas, Vector2 size) => _picture?.Draw(canvas, SKRect.Create(size.X, size.Y));
}
